/*
 * Holds the words of the contact import in Chinese and English, under the same keys in both. The
 * functions only put finished counts and dates into a sentence; the screen decides which text is
 * shown.
 */
import { counted } from '@/base/language/counted';
import type { ContactBirthday } from '@/daily/birthdays/contacts';

export const TEXTS = {
  zh: {
    intro:
      '把通讯录里记了生日的联系人导入「生日与纪念日」。只读姓名和生日，不保存其他信息，也不上传。',
    read: '读取通讯录',
    denied: '没有通讯录权限。可以到 系统设置 → 岚书 → 通讯录 里打开。',
    unavailable: '这台设备读不了通讯录。',
    none: '通讯录里没有记生日的联系人。',
    found: (count: number) => `找到 ${count} 位记了生日的联系人`,
    duplicate: '已在列表中',
    leap: '通讯录不提供闰月信息，闰月生日请导入后自己改一下。',
    import: (count: number) => `导入 ${count} 条`,
    // Gets the number of candidates chosen, not the number found.
    done: (count: number) => `已导入 ${count} 条，提醒默认关着，可以在每条生日里打开。`,
    all: '全选',
    noneChosen: '全不选',
    // Month 8, day 15 and year 1990 give “农历8月15日（1990 年）”; without a year the brackets are left
    // out.
    lunar: ({ month, day, startYear }: ContactBirthday) =>
      `农历${month}月${day}日${startYear ? `（${startYear} 年）` : ''}`,
  },
  en: {
    intro:
      'Import contacts that have a birthday. Only names and birthdays are read; nothing is uploaded.',
    read: 'Read contacts',
    denied: 'No contacts permission. Enable it in Settings → 岚书 → Contacts.',
    unavailable: 'Contacts are not available on this device.',
    none: 'No contacts with a birthday.',
    // Leaves the form of the noun to `counted`, which the Chinese text has no need of.
    found: (count: number) => `${counted(count, 'contact')} with a birthday`,
    duplicate: 'Already added',
    leap: 'Contacts do not carry leap-month info; check lunar leap-month birthdays after importing.',
    import: (count: number) => `Import ${count}`,
    done: (count: number) => `Imported ${count}. Reminders are off by default.`,
    all: 'All',
    noneChosen: 'None',
    lunar: ({ month, day, startYear }: ContactBirthday) =>
      `Lunar month ${month}, day ${day}${startYear ? ` (${startYear})` : ''}`,
  },
};
