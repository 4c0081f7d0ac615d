import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { capitalized } from '@/base/language/capitalized';
import { inDays, nearDay } from '@/base/language/inDays';
import { lateModule } from '@/base/lateModule';
import { open } from '@/core/navigation';
import type { Settings } from '@/core/settings';
import type { Anniversary } from '@/daily/birthdays/anniversary';
import { nextAnniversary } from '@/daily/birthdays/nextAnniversary';
import { birthDetail } from '@/daily/birthdays/screens/detail/screen';
import { dayInfo } from '@/daily/calendar/dayInfo';
import { nameIn } from '@/daily/calendar/englishNames';
import { zodiacOf } from '@/daily/calendar/zodiac';
import type { PersonalDay } from '@/lore/pillars/personalDay';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useModule } from '@/ui/timing/useModule';

const TEXTS = {
  zh: {
    title: (name: string) => `今天与你 · ${name}`,
    today: (pillar: string, god: string) => `今日 ${pillar} 日，日干对你的日主是「${god}」`,
    // An empty list joins to an empty string, which is falsy, so the words after || stand in when
    // there are no offences. The English text relies on the same.
    year: (pillar: string, offences: readonly string[]) =>
      `今年是农历${pillar}年，你的生肖${offences.join('、') || '不犯太岁'}`,
    // 0 is answered first, with a greeting. nearDay then gives a word for days close by; where it
    // has none, the number is spelled out, so 40 days would read 离下次生日还有 40 天.
    birthday: (days: number) => {
      if (days === 0) return '今天是你的生日，生日快乐！';
      const near = nearDay(days, 'zh');
      return near ? `${near}是你的生日` : `离下次生日还有 ${days} 天`;
    },
    score: (score: number) => `今日综合 ${score}`,
    theme: (theme: string) => `${theme}。`,
    note: '传统的说法，不是预测。',
    open: '看我的命盘与解读 ›',
  },
  en: {
    title: (name: string) => `Today and you · ${name}`,
    // The Chinese term follows its English name in brackets, so that it can be matched with the
    // chart.
    today: (pillar: string, god: string) =>
      `Today is ${pillar}: the term for it in your chart is “${nameIn('en', god)}” (${god})`,
    year: (pillar: string, offences: readonly string[]) =>
      `The lunar year is ${pillar}: ${offences.map((name) => nameIn('en', name)).join(', and ') || 'no clash with your sign'}`,
    birthday: (days: number) =>
      days === 0 ? 'Happy birthday!' : `Your birthday is ${inDays(days, 'en')}`,
    score: (score: number) => `Today’s score ${score}`,
    theme: (theme: string) => `${capitalized(theme)}.`,
    note: 'What tradition says, not a prediction.',
    open: 'Open my chart ›',
  },
};

/** The code for charts is big, so it comes after the first picture. */
const PERSONAL_DAY = lateModule(() => import('@/lore/pillars/personalDay'));

/** Until the chart is there, an invisible text of the usual length keeps its room. */
const USUAL: PersonalDay = {
  shiShen: '正官',
  theme: '规则与名分，适合晋升、考试、签约',
  score: 60,
  offences: [],
};

interface PersonalCardProps {
  birthday: Anniversary;
  settings: Settings;
  today: DateText;
}

/** What today is to the user, by the chart of their birth. */
export function PersonalCard({ birthday, settings, today }: PersonalCardProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(personalStyles);
  // charts is empty until the module has loaded. missing is what to render in its stead; it is
  // null or undefined while there is nothing to report, which is why ?? below goes on to the chart
  // lines.
  const [charts, missing] = useModule(PERSONAL_DAY);
  // USUAL keeps found filled while loading, so the card can vanish on the next line only once the
  // module has answered that it has nothing for this birthday. The hooks stand above that return,
  // as their order must not change between renders.
  const found = charts ? charts.personalDay(birthday, settings, today, lang) : USUAL;
  if (!found) return null;
  const { ganZhi } = dayInfo(today);
  const next = nextAnniversary(birthday, today);
  const { shiShen, theme, offences } = found;
  // Without a known birth hour no score is shown, and no room is kept for one. null marks this,
  // and the check below compares with null, so a score of 0 would still appear. While loading with
  // a known hour, the 60 of USUAL is laid out here, unseen.
  const score = birthday.hourKnown && !missing ? found.score : null;
  const late = { style: !charts && styles.unseen, 'aria-hidden': !charts };
  return (
    <Pressable
      style={shared.card}
      onPress={() => open(birthDetail, { id: birthday.id })}
      testID="personal-card"
    >
      <Text style={shared.cardTitle}>{t.title(birthday.name)}</Text>
      {missing ?? (
        <View {...late}>
          <Text style={styles.line}>{t.today(ganZhi.day, shiShen)}</Text>
          <Text style={styles.line}>{t.year(zodiacOf(today).ganZhiYear, offences)}</Text>
        </View>
      )}
      {next && <Text style={styles.line}>{t.birthday(next.daysLeft)}</Text>}
      {score !== null && (
        <View style={styles.fortune}>
          <View {...late}>
            <Text style={styles.score}>{t.score(score)}</Text>
            <Text style={styles.line}>{t.theme(theme)}</Text>
          </View>
        </View>
      )}
      <View style={styles.foot}>
        <Text style={styles.note}>{t.note}</Text>
        <Text style={[shared.quickLink, styles.open]}>{t.open}</Text>
      </View>
    </Pressable>
  );
}

const personalStyles = sheetOf((c) => ({
  unseen: { opacity: 0 },
  line: { fontSize: 14, lineHeight: 22, color: c.inkSoft },
  fortune: { marginTop: 10, paddingTop: 10, borderTopWidth: 1, borderTopColor: c.lineSoft },
  score: { fontSize: 15, lineHeight: 22, fontWeight: '900', color: c.gold },
  foot: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: 12,
    marginTop: 10,
  },
  // At the right also where it takes a line of its own.
  open: { marginLeft: 'auto' },
  note: { fontSize: 12, lineHeight: 18, color: c.muted },
}));
