/*
 * Draws the privacy page as one scrolling column of paragraphs, in the language that useTexts
 * picks. Most of the wording is fixed, but two parts depend on the device: what is said about the
 * phone's own backup, and whether the copy in the device's calendar is mentioned at all, with the
 * account that holds it. The component gathers these into one list between the fixed body and the
 * closing paragraph on bundled data. Below that, the licence notices sit in a fold, in one wording
 * for both languages, and the disclaimer ends the page.
 */
import { useDeviceCalendars } from '@/daily/events/actions/deviceCalendars';
import { systemCalendarSupported } from '@/daily/events/device/systemCalendar';
import { Fold } from '@/ui/cards/Fold';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { PHONE_BACKUP } from '../phoneBackup';
import { DATA_NOTICES } from './dataNotices';

const TEXTS = {
  zh: {
    body: [
      '岚书的每一步计算都在这台设备上完成：日期换算、节气、真太阳时、纪念日的下一个日期、生辰档案和干支，都不需要联网。没有账号，也不上传任何东西：姓名、生日、位置、设备标识，一样都不传。没有使用统计，也没有广告。',
      '生日与纪念日、日程、待办、记事和打卡，还有「我的记录」里你问过的事和推算的结果，都存在这台设备上。没写完的也是，比如填了一半的表单和日程页里打好的那句话；暂时读不出来的内容也一样。想全部清掉，就把岚书从设备上删除；在浏览器里，清除这个网站的数据。',
      '出生时刻、性别和出生地跟姓名、日期放在一起，只用来在本机推算时辰、真太阳时和干支；删掉这条生日，它们也就一起删掉。合婚和称骨的记录里另有一份生辰，删生日的时候，岚书会问你要不要把那些记录也删掉。',
      '导出备份会生成一个 JSON 文件，你存下的都在里面，没有加密。文件交给系统分享，存到哪里由你决定；已经导出的文件，需要你自己删除。',
      '从通讯录导入生日时，岚书会请求读取通讯录的权限，只读姓名和生日，只存下你勾选的那些。',
      '提醒都是本地通知：内容在这台设备上写好，交给系统（在浏览器里由网页自己）到点弹出，没有服务器，也不用推送证书。关掉提醒，排着的通知就清空了。',
      '导出 .ics 会把日程、备注和生日交给系统分享。打开「显示系统日历中的日程」时，岚书会请求读取日历的权限，那些日程只读不改，不写入，也不上传；关掉开关就不再读取。',
    ],
    copy: '打开「把日程同步到系统日历」后，日程会抄一份到手机日历里名为「岚书」的日历。删除岚书之前，先关掉这个开关，不然这个日历会留下来。它只存在手机上；手机不让这样存时，才放进你的其他日历账户，由那个账户的服务同步到云端。',
    // Joined straight onto the end of copy, in the same paragraph. Chinese puts no space between
    // sentences, so this one starts without any.
    cloud: (account: string) => `现在它在「${account}」账户里。`,
    data: '城市坐标、放假安排、节日、历史上的今天、古籍、签文、解梦和姓名用字，都是随应用带来的数据；你查了什么，不会发到网上。',
    disclaimer: '历法数据基于天文历算与公开历表，供日常查阅参考。',
    notices: '数据来源与许可',
  },
  en: {
    body: [
      'Lanshu does every calculation on this device: date conversion, solar terms, true solar time, the next date of an anniversary, birth profiles and the stems and branches all work without a network. There is no account, and nothing is uploaded: no names, birthdays, location or device identifiers. There are no usage statistics and no advertising.',
      'Birthdays and anniversaries, events, to-dos, notes and habits are kept on this device, and so is your History: what you asked, and what the readings said. The same goes for what you haven’t finished, such as a half-filled form or the sentence typed on the events page, and for what can’t be read at the moment. To remove all of it, delete the app; in a browser, clear this site’s data.',
      'A birth time, gender and birthplace are stored with the name and date and serve only to work out the double-hour, true solar time and pillars here; delete the birthday and they are gone with it. Records of compatibility and bone weight hold a copy of the birth: when you delete a birthday, Lanshu asks whether to delete those records, too.',
      'A backup is a JSON file with all that you have saved. It is not encrypted. It is handed to the share sheet, and you decide where it goes; a file that you have exported is yours to delete.',
      'When you import birthdays from your contacts, Lanshu asks for access to them. It reads only names and birthdays, and keeps those that you tick.',
      'Reminders are local notifications: they are written on this device and queued with the system, or in a browser shown by the page itself. There is no server and no push certificate. Turning reminders off clears the queue.',
      'An .ics export hands your events with their notes, and all birthdays, to the share sheet. When you turn on the events of your device’s calendars, Lanshu asks for access to them and shows those events read-only: it writes, changes and uploads nothing, and reads no more once you turn it off.',
    ],
    copy: 'When you turn on “Sync events to device calendar”, your events are copied to a calendar named 岚书 on the phone. Turn it off again before you delete the app, or that calendar stays behind. It is kept on the phone alone. Only if the phone doesn’t allow that does it go to another of your calendar accounts, whose service then uploads it to its cloud.',
    // The leading space belongs here: copy and this sentence are joined with nothing between them,
    // so without it the two would run together after the full stop.
    cloud: (account: string) => ` It is now in the account “${account}”.`,
    data: 'City coordinates, public holidays, festivals, the on-this-day entries, old books, lots, dreams and the characters of names all come with the app. What you look up is never sent anywhere.',
    disclaimer:
      'Calendar data follows astronomical calculation and published ephemerides, for everyday reference.',
    notices: 'Data sources and licences',
  },
};

/** How the app treats what the user enters. */
export function PrivacyScreen() {
  // Renamed because this page has no styles of its own; it takes the shared ones and adds only the
  // gap between paragraphs.
  const { styles: shared } = useTheme();
  // All of these are finished texts except cloud, which is a function that still needs the
  // account's name.
  const { body, copy, cloud, data, disclaimer, notices } = useTexts(TEXTS);
  // The platform was already chosen when the module loaded, so only the language is left to pick
  // here. An empty text adds no paragraph below.
  const backup = useTexts(PHONE_BACKUP);
  // Names the account that holds the calendar copy; when it is falsy, the sentence about the
  // account is left out.
  const account = useDeviceCalendars((device) => device.cloud);
  // A list of one paragraph or none, so that it can be spread among the others. With a backup text
  // and calendar support, the page shows 7 + 1 + 1 + 1 = 10 paragraphs; without calendar support,
  // 9. Each text is also its own key, so no two paragraphs may read the same.
  const copied = systemCalendarSupported() ? [copy + (account ? cloud(account) : '')] : [];
  return (
    <ScreenScroll>
      {[...body, ...(backup ? [backup] : []), ...copied, data].map((paragraph) => (
        <Text key={paragraph} style={[shared.paragraph, { marginBottom: 16 }]}>
          {paragraph}
        </Text>
      ))}
      <Fold title={notices}>
        {DATA_NOTICES.split('\n\n').map((paragraph) => (
          <Text key={paragraph} style={shared.footnote}>
            {paragraph.replaceAll('\n', ' ')}
          </Text>
        ))}
      </Fold>
      <Text style={shared.footnote}>{disclaimer}</Text>
    </ScreenScroll>
  );
}
