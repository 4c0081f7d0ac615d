/*
 * Lists the saved birthdays and anniversaries with the time left until each. The records come in
 * as props, withNextDates adds the next date to them, and a card is drawn for each result. A tap
 * on a card opens its detail page by id, while adding, contacts and backup are left to other
 * modules. The list keeps no state of its own, so it follows whatever records, switch and day it
 * is given.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';
import { type DateText, pad2 } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { monthDay } from '@/base/language/shortDate';
import { open } from '@/core/navigation';
import { exportBackup } from '@/daily/birthdays/actions/backup';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { countUp } from '@/daily/birthdays/countUp';
import { type AnniversaryWithNext, withNextDates } from '@/daily/birthdays/nextAnniversary';
import { reminderState } from '@/daily/reminders/actions/reminderState';
import { importBirthdayBackup } from '@/daily/sharing/backup/actions/importBackup';
import { isPhone } from '@/platform/isPhone';
import { CardRow } from '@/ui/cards/CardRow';
import { Button } from '@/ui/controls/Button';
import { FileButtons } from '@/ui/controls/FileButtons';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { ANNIVERSARY_TEXTS, nameText } from '../anniversaryTexts';
import { contactImport } from '../contacts/screen';
import { birthDetail } from '../detail/screen';
import { openNewAnniversary } from '../form/openForm';
import { NextDate } from '../NextDate';
import { ReminderCard } from './ReminderCard';

/**
 * The cards below take some of their words from here too, by language.
 */
const TEXTS = {
  zh: {
    add: '添加',
    fromContacts: '从通讯录导入生日',
    empty: '还没有纪念日。添加农历生日后，每年的公历日期会自动推算。',
    leap: '闰月',
    next: '下次',
    reminds: '有提醒',
    backup: '备份',
    exportData: '导出',
    importData: '导入',
  },
  en: {
    add: 'Add',
    fromContacts: 'Import from contacts',
    empty: 'Nothing yet. Add a lunar birthday and its Gregorian date is worked out every year.',
    leap: 'Leap month',
    next: 'Next',
    reminds: 'Has a reminder',
    backup: 'Backup',
    exportData: 'Export',
    importData: 'Import',
  },
};

interface AnniversaryScreenProps {
  anniversaries: readonly Anniversary[];
  remindersOn: boolean;
  today: DateText;
}

/** The user's birthdays and anniversaries, the next one first. */
export function AnniversaryScreen({ anniversaries, remindersOn, today }: AnniversaryScreenProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(listStyles);
  const { styles: shared } = useTheme();
  // Worked out anew from today at each render, so the days left move on with the date. The cards
  // keep the order that comes back.
  const items = withNextDates(anniversaries, today);
  // The switch alone isn't enough: reminderState can answer something other than 'on', and then no
  // card shows a bell.
  const reminds = reminderState(remindersOn) === 'on';
  // The contacts button exists only on a phone. The backup buttons stay when the list is empty, so
  // that a backup can be read into a fresh app.
  return (
    <ScreenScroll>
      <ReminderCard remindersOn={remindersOn} />
      <Button
        title={t.add}
        icon="add"
        onPress={openNewAnniversary}
        style={styles.add}
        testID="anniversary-add"
      />
      {isPhone && (
        <Button
          title={t.fromContacts}
          kind="ghost"
          icon="people-outline"
          onPress={() => open(contactImport)}
          style={styles.add}
        />
      )}
      {items.length === 0 && <Text style={shared.hint}>{t.empty}</Text>}
      {items.map((item) => (
        <Card
          key={item.id}
          item={item}
          reminds={reminds}
          today={today}
          onPress={() => open(birthDetail, { id: item.id })}
        />
      ))}
      <SectionTitle>{t.backup}</SectionTitle>
      <FileButtons
        exportTitle={t.exportData}
        importTitle={t.importData}
        onExport={exportBackup}
        onImport={importBirthdayBackup}
        testID="anniversary"
      />
    </ScreenScroll>
  );
}

interface CardProps {
  /**
   * The record together with its next date; the card works out neither by itself.
   */
  item: AnniversaryWithNext;
  /** Whether any reminders come at all. */
  reminds: boolean;
  /**
   * Needed for the count of days since the date, not for the days left, which the item brings
   * along.
   */
  today: DateText;
  onPress: () => void;
}

/**
 * One record as a row: name, date as entered and next date on the left, days left and bell on the
 * right. The bell needs both the record's own remind and reminders that really come.
 */
function Card({ item, reminds, today, onPress }: CardProps) {
  const lang = useLang();
  const { c } = useTheme();
  const t = useTexts(ANNIVERSARY_TEXTS);
  const styles = useStyles(listStyles);
  // adjusted is empty for most purposes of the row; when set, it is the key of the text that
  // explains the shifted date.
  const { daysLeft, adjusted } = item.next;
  return (
    <CardRow onPress={onPress} testID={`anniversary-${item.id}`}>
      <View style={styles.body}>
        <Text style={styles.name}>{nameText(item, lang)}</Text>
        <Text style={styles.recorded}>{recordedText(item, today, lang)}</Text>
        <NextDate item={item} label={TEXTS[lang].next} style={styles.next} />
        {adjusted && <Text style={styles.adjusted}>{t.adjusted[adjusted]}</Text>}
      </View>
      <View style={styles.side}>
        <Text style={[styles.badge, daysLeft === 0 && styles.today]}>{t.daysLeft(daysLeft)}</Text>
        {item.remind && reminds && (
          <Ionicons
            name="notifications-outline"
            size={16}
            color={c.muted}
            aria-label={TEXTS[lang].reminds}
          />
        )}
      </View>
    </CardRow>
  );
}

/** "农历 06-05 · 闰月 · 第 300 天": the date as it was entered, and how long ago it was. */
function recordedText(item: AnniversaryWithNext, today: DateText, lang: Lang) {
  // Taken by language and not by a hook, since this is a plain function that is called during the
  // render of a card.
  const t = ANNIVERSARY_TEXTS[lang];
  const { calendar, month, day, leapMonth } = item;
  // countUp may have no result, for which the optional chaining gives undefined, and the part is
  // left out below.
  const dayN = countUp(item, today)?.dayN;
  // Month 6 and day 5 give "06-05".
  const figures = `${pad2(month)}-${pad2(day)}`;
  // Solar figures are written in the way of the language, lunar ones stay as they are. Parts that
  // don't apply are false or undefined and are filtered out before joining, so no separator is
  // left over: without a leap month, the example above becomes "农历 06-05 · 第 300 天".
  return [
    `${t[calendar]} ${calendar === 'solar' ? monthDay(lang, figures) : figures}`,
    leapMonth && TEXTS[lang].leap,
    dayN && t.countDay(dayN),
  ]
    .filter(Boolean)
    .join(' · ');
}

/**
 * The body takes the free width and may shrink below its content, so a long name wraps and doesn't
 * push the badge out. The style today is laid over badge when no days are left and changes only
 * the colour.
 */
const listStyles = sheetOf((c) => ({
  add: { marginBottom: 14 },
  body: { flex: 1, minWidth: 0, gap: 2 },
  name: { fontSize: 16, lineHeight: 22, fontWeight: '800', color: c.ink },
  recorded: { fontSize: 13, lineHeight: 18, color: c.muted },
  next: { fontSize: 13, lineHeight: 18, color: c.inkSoft },
  adjusted: { fontSize: 12, lineHeight: 17, color: c.brandSoft },
  side: { alignItems: 'flex-end', gap: 4 },
  badge: { fontSize: 14, fontWeight: '900', color: c.brand },
  today: { color: c.brandSoft },
}));
