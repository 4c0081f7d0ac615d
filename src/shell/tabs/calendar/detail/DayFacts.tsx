/*
 * Lists what is known and noted of a day, and leads on to its festivals, its memos, its picture
 * and its sharing. DayFacts gathers everything from the date and from the notes and anniversaries
 * it is handed, and leaves out each row that has nothing to say, so a plain day is down to the
 * title and the links. FaithRows is a component of its own, so its lookup runs only when showFaith
 * is set. Only the memo link goes by selected; the rest goes by date.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';
import { type DateText, dateText } from '@/base/dates';
import { shortened } from '@/base/language/characters';
import { ZHAI_KEYS } from '@/core/fastDays';
import { open } from '@/core/navigation';
import { app } from '@/core/state';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { anniversaryMarks } from '@/daily/birthdays/anniversaryMarks';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import { faithOfDay, ZHAI_KINDS } from '@/daily/calendar/festivals/faithDays';
import { festivalsOnDate } from '@/daily/calendar/festivals/festivals';
import { festival } from '@/daily/calendar/screens/festival/screen';
import { memosOn } from '@/daily/notes/memos';
import type { Notes } from '@/daily/notes/notes';
import { notesScreen } from '@/daily/notes/screens/tool';
import { todosDue } from '@/daily/notes/todos';
import { dayCard } from '@/daily/sharing/dayCard/screens/screen';
import { shareDate } from '@/daily/sharing/text/actions/shareDate';
import { DetailRow } from '@/ui/cards/DetailRow';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';

/**
 * The entry listed is what stands between names that share a row: two names A and B become “A、B”
 * in Chinese and “A, B” in English.
 */
const TEXTS = {
  zh: {
    title: '当日详情',
    term: '节气',
    buddhist: '佛教',
    taoist: '道教',
    fast: '斋日',
    listed: '、',
    festival: (name: string) => `${name} 的来历与习俗 ›`,
    anniversaries: '生日与纪念日',
    todos: '到期待办',
    memo: '记事',
    addMemo: '写记事 ›',
    dayCard: '把这一天做成图片 ›',
    share: '分享这一天',
  },
  en: {
    title: 'Day detail',
    term: 'Solar term',
    buddhist: 'Buddhist',
    taoist: 'Taoist',
    fast: 'Fast day',
    listed: ', ',
    // Only the words of the link are translated; the screen it opens and its testID get the name
    // as festivalsOnDate gives it.
    festival: (name: string) => `About ${nameIn('en', name)} ›`,
    anniversaries: 'Birthdays',
    todos: 'Due',
    memo: 'Notes',
    addMemo: 'Write a note ›',
    dayCard: 'Make an image in Chinese ›',
    share: 'Share this day in Chinese',
  },
};

/** The marks 休 and 班 in the calendar, in words for readers of English. */
const DAYS_OFF = { holiday: 'Day off', workday: 'Workday' };

/**
 * Applied before the white space is folded: the memo is shortened first, then each run of spaces
 * and line breaks becomes one space. A memo with many breaks can therefore come out shorter than
 * this.
 */
const MEMO_LENGTH = 40;

/**
 * DayDetail builds its own props on these, so a prop added here has to be handed through there
 * too.
 */
export interface DayFactsProps {
  date: DateText;
  showFaith: boolean;
  anniversaries: readonly Anniversary[];
  notes: Notes;
}

/** What the day is known for, what the user has noted for it, and what can be made of it. */
export function DayFacts(props: DayFactsProps & { selected: DateText }) {
  const lang = useLang();
  const { date, selected, showFaith, anniversaries, notes } = props;
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(factsStyles);
  const { jieQi, dayOff } = dayInfo(date);
  const festivals = festivalsOnDate(date);
  const todos = todosDue(notes.todos, date).map(({ title, done }) => `${done ? '✓ ' : ''}${title}`);
  // The range is this one day, so only its own entry is read from the marks. Without an entry
  // labels is undefined, and that is what leaves the row out.
  const labels = anniversaryMarks(anniversaries, date, date, lang)[date]?.map(({ label }) => label);
  // The row for days off is drawn in English only, which is why its label is written here and has
  // no Chinese counterpart in TEXTS. Festivals are keyed by name and memos by id.
  return (
    <View style={shared.card}>
      <Text style={shared.cardTitle} role="heading">
        {t.title}
      </Text>
      {lang === 'en' && dayOff && <DetailRow label="In China" value={DAYS_OFF[dayOff.type]} />}
      {jieQi && <DetailRow label={t.term} value={nameIn(lang, jieQi)} />}
      {showFaith && <FaithRows date={date} />}
      {labels && <DetailRow label={t.anniversaries} value={labels.join(t.listed)} />}
      {todos.length > 0 && <DetailRow label={t.todos} value={todos.join('\n')} />}
      {memosOn(notes.memos, date).map(({ id, text }) => (
        <DetailRow
          key={id}
          label={t.memo}
          value={shortened(text, MEMO_LENGTH).replace(/\s+/g, ' ')}
        />
      ))}
      {festivals.map((name) => (
        <Pressable
          key={name}
          style={styles.link}
          onPress={() => open(festival, { name })}
          testID={`festival-${name}`}
        >
          <Text style={styles.linkText}>{t.festival(name)}</Text>
        </Pressable>
      ))}
      <Pressable
        style={styles.link}
        onPress={() => {
          // Without a date, the memo page shows today, and goes on to the next day at midnight. The day that is
          // drawn may already be over.
          const isToday = selected === dateText(app().now);
          // The clock is read at the press and not while drawing, so a page left open over
          // midnight still decides rightly. With 6 October selected, a press on that day sends no
          // date; a press just after midnight sends 6 October.
          open(notesScreen, { tab: 'memo', date: isToday ? undefined : selected });
        }}
        testID="add-memo"
      >
        <Text style={styles.linkText}>{t.addMemo}</Text>
      </Pressable>
      <View style={styles.ways}>
        <Pressable
          style={styles.way}
          onPress={() => open(dayCard, { date })}
          testID="day-card-link"
        >
          <Text style={styles.linkText}>{t.dayCard}</Text>
        </Pressable>
        <Pressable style={styles.way} onPress={() => shareDate(date)} testID="day-share">
          <Ionicons name="share-outline" size={16} color={c.brand} aria-hidden />
          <Text style={styles.linkText}>{t.share}</Text>
        </Pressable>
      </View>
    </View>
  );
}

/** Every custom that keeps the day is named, not only the one that the user follows. */
function FaithRows({ date }: { date: DateText }) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  // The three lists are independent of each other, and each gets a row only when it holds
  // something. The Buddhist and Taoist names are shown in either language as faithOfDay gives
  // them.
  const { buddhist, taoist, zhai } = faithOfDay(date);
  // Goes through ZHAI_KEYS and not through the result, so the customs are named in that fixed
  // order; ZHAI_KINDS then gives each its name in the current language.
  const fasts = ZHAI_KEYS.filter((key) => zhai[key]).map((key) => ZHAI_KINDS[key][lang]);
  return (
    <>
      {buddhist.length > 0 && <DetailRow label={t.buddhist} value={buddhist.join(t.listed)} />}
      {taoist.length > 0 && <DetailRow label={t.taoist} value={taoist.join(t.listed)} />}
      {fasts.length > 0 && <DetailRow label={t.fast} value={fasts.join(t.listed)} />}
    </>
  );
}

/**
 * Each link, and the pair at the end, draws the line above itself, so that any number of festivals
 * is parted by single lines. The pair has one line for both, which is why it does not use the
 * style of a link.
 */
const factsStyles = sheetOf((c) => ({
  link: {
    justifyContent: 'center',
    minHeight: 44,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  // Side by side where both have room.
  ways: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 16,
    marginBottom: -10,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
  },
  way: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  linkText: { fontSize: 14, fontWeight: '800', color: c.brand },
}));
