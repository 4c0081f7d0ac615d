/*
 * Holds the words of the countdown screen and its preview in Chinese and English, under the same
 * keys in both. Texts with a number in them are functions, and the limit comes from MAX_PINS, so
 * the notices follow when it changes.
 */
import { capitalized } from '@/base/language/capitalized';
import { counted } from '@/base/language/counted';
import { daysToGo, nearDay } from '@/base/language/inDays';
import { MAX_PINS } from '@/core/settings';

export const TEXTS = {
  zh: {
    preview: '正在倒数',
    auto: '自动挑选中：下一个法定假期、最近的生日纪念日，不够再补传统节日。',
    pinned: (count: number) => `已选 ${count} / ${MAX_PINS} 件`,
    noneComing: '选的这几件已经过去，或者已经删掉了。',
    reset: '改回自动挑选',
    pick: '选哪几件',
    full: `最多 ${MAX_PINS} 件，先去掉一件再选`,
    // Zero is caught first, so daysToGo isn't asked about today.
    days: (days: number) => (days === 0 ? '就是今天' : daysToGo(days, 'zh')),
    unit: ' 天',
    kinds: { holiday: '假期', anniversary: '纪念日', event: '日程', festival: '节日' },
    filterAll: '全部',
    empty: '没有可选的事情。先在「生日与纪念日」或「日程」里加一条。',
  },
  en: {
    preview: 'Counting down',
    auto: 'Picked for you: the next public holiday in China, the nearest birthdays, then traditional festivals.',
    pinned: (count: number) => `${count} / ${MAX_PINS} chosen`,
    noneComing: 'What you chose has passed or was deleted.',
    reset: 'Back to automatic',
    pick: 'Choose',
    full: `No more than ${MAX_PINS}: remove one first`,
    // A word for a near day goes before the number; `??` falls back to counting only when there is
    // none.
    days: (days: number) => capitalized(nearDay(days, 'en') ?? counted(days, 'day')),
    unit: ' days',
    kinds: { holiday: 'Holiday', anniversary: 'Anniversary', event: 'Event', festival: 'Festival' },
    filterAll: 'All',
    empty: 'Nothing to choose yet. Add a birthday or an event first.',
  },
};
