/*
 * Draws the card with the almanac of one day. almanacOf makes a single record from the date, and
 * AlmanacPanel spreads it over labelled rows. TEXTS holds the labels together with the functions
 * that put fields of the record into words, so the panel itself does not ask for the language.
 * Spirits draws the two lists that can be empty, and HourLuck gets the date and the hour for
 * itself.
 */
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { almanacOf, type DayAlmanac } from '@/daily/calendar/almanac/dayAlmanac';
import { nameIn } from '@/daily/calendar/englishNames';
import { YiJi } from '@/daily/calendar/screens/YiJi';
import { DetailRow } from '@/ui/cards/DetailRow';
import { GlossaryList } from '@/ui/glossary';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { HourLuck } from './HourLuck';

/**
 * Both languages need the same keys, and functions that take the same arguments, because the panel
 * calls them without knowing which it has.
 */
const TEXTS = {
  zh: {
    clash: '冲煞',
    clashText: ({ chong, sha }: DayAlmanac) => `${chong} 煞${sha}`,
    god: '值神',
    godText: ({ tianShen, tianShenType, tianShenLuck }: DayAlmanac) =>
      `${tianShen} · ${tianShenType}（${tianShenLuck}）`,
    officer: '建除',
    // Returns the name unchanged; it is a function only because the English text needs one. The
    // same goes for elementText.
    officerText: (name: string) => name,
    mansion: '星宿',
    naYin: '纳音',
    elementText: (name: string) => name,
    nineStar: '九星',
    taiShen: '胎神',
    stipend: '日禄',
    void: '旬空',
    directions: '方位',
    directionsText: ({ xi, cai, fu }: DayAlmanac['positions']) => `喜${xi} 财${cai} 福${fu}`,
    goodSpirits: '吉神',
    badSpirits: '凶煞',
    note: '黄历的宜忌按干支和建除十二神排出来，彭祖百忌另成一套，偶尔对不上；都是传统民俗，不是预测。',
  },
  en: {
    clash: 'Clash',
    // Only the last character of chong is looked up: of a text that ends in 鼠, just 鼠 is
    // translated and the rest is left out.
    clashText: ({ chong, sha }: DayAlmanac) =>
      `${nameIn('en', chong.slice(-1))} · Sha, the unlucky side: ${nameIn('en', sha)}`,
    god: 'Spirit on duty',
    // Leaves out tianShenLuck, which the Chinese text puts in brackets, and keeps the name of the
    // spirit in Chinese.
    godText: ({ tianShen, tianShenType }: DayAlmanac) =>
      `${tianShen} · ${nameIn('en', tianShenType)}`,
    officer: 'Day officer',
    // The name must be a key of OFFICERS: 建 becomes “Establish 建”.
    officerText: (name: string) => `${OFFICERS[name]} ${name}`,
    mansion: 'Lunar mansion',
    naYin: 'Nayin, the element',
    // Serves both the nayin and the flying star, and counts on the element being the last
    // character: for 海中金 it looks up 金 and then adds the whole name.
    elementText: (name: string) => `${nameIn('en', name.slice(-1))} ${name}`,
    nineStar: 'Flying star',
    taiShen: 'Spirit of the unborn',
    stipend: 'Stipend of the day',
    void: 'Void ',
    directions: 'Directions',
    // Each of the three sides is looked up by itself.
    directionsText: ({ xi, cai, fu }: DayAlmanac['positions']) =>
      `Joy ${nameIn('en', xi)}, wealth ${nameIn('en', cai)}, fortune ${nameIn('en', fu)}`,
    goodSpirits: 'Lucky spirits',
    badSpirits: 'Unlucky spirits',
    note: 'The almanac is folk tradition, reckoned from the cycle of sixty days. It is for reading, not a prediction.',
  },
};

/** What English calls the twelve officers. */
// biome-ignore format: a table of pairs
const OFFICERS: Readonly<Record<string, string>> = {
  建: 'Establish', 除: 'Remove', 满: 'Full', 平: 'Balance', 定: 'Settle', 执: 'Hold',
  破: 'Break', 危: 'Danger', 成: 'Succeed', 收: 'Gather', 开: 'Open', 闭: 'Close',
};

/** The words of the panel that the glossary explains; the day's own officer joins them. */
const TERMS = [
  '宜忌',
  '冲煞',
  '值神',
  '黄道',
  '黑道',
  '建除十二神',
  '二十八宿',
  '纳音',
  '九星',
  '胎神',
  '彭祖百忌',
  '吉神',
  '凶煞',
  '旬空',
];

interface AlmanacPanelProps {
  date: DateText;
  /** Null on another day than today. */
  nowHour: number | null;
}

/** The page that a paper almanac has for the day. */
export function AlmanacPanel({ date, nowHour }: AlmanacPanelProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(almanacStyles);
  // The whole record goes to YiJi and to most of the text functions, so a field that is renamed in
  // it has to be followed up in TEXTS as well.
  const almanac = almanacOf(date);
  const { positions, jiShen, xiongSha } = almanac;
  // The void has no row of its own but follows the stipend, after a dot. Its label is set directly
  // against the value, which is why the English one ends in a space. The last glossary term
  // changes with the day: the officer 建 adds 建日 to the fixed TERMS.
  return (
    <View style={shared.card} testID="almanac">
      <View style={styles.yiJi}>
        <YiJi luck={almanac} />
      </View>
      <DetailRow label={t.clash} value={t.clashText(almanac)} />
      <DetailRow label={t.god} value={t.godText(almanac)} />
      <DetailRow label={t.officer} value={t.officerText(almanac.zhiXing)} />
      <DetailRow
        label={t.mansion}
        value={`${almanac.xiu}${almanac.gong}${almanac.shou}${almanac.xiuAnimal}`}
      />
      <DetailRow label={t.naYin} value={t.elementText(almanac.naYin)} />
      <DetailRow label={t.nineStar} value={t.elementText(almanac.nineStar.name)} />
      <DetailRow label={t.taiShen} value={almanac.taiShen} />
      <DetailRow label={t.stipend} value={`${almanac.dayLu} · ${t.void}${almanac.xunKong}`} />
      <DetailRow label={t.directions} value={t.directionsText(positions)} />
      <Spirits label={t.goodSpirits} names={jiShen} />
      <Spirits label={t.badSpirits} names={xiongSha} />
      <Text style={styles.pengZu}>{almanac.pengZu.join('  ·  ')}</Text>
      <HourLuck date={date} nowHour={nowHour} />
      <GlossaryList terms={[...TERMS, `${almanac.zhiXing}日`]} />
      <Text style={styles.note}>{t.note}</Text>
    </View>
  );
}

/**
 * Builds its row by hand, in the shared styles of a detail row, because Words lays out the names
 * one by one. With no names the row is left out, label and all. The hook stands before that
 * return, so that it runs on every render even when a list turns empty.
 */
function Spirits({ label, names }: { label: string; names: readonly string[] }) {
  const { styles: shared } = useTheme();
  if (names.length === 0) return null;
  return (
    <View style={shared.detailRow}>
      <Text style={shared.detailLabel}>{label}</Text>
      <View style={shared.detailValues}>
        <Words words={names} style={shared.detailValue} />
      </View>
    </View>
  );
}

/**
 * pengZu brings the line above itself, which parts it from the rows before.
 */
const almanacStyles = sheetOf((c) => ({
  yiJi: { marginBottom: 14 },
  pengZu: {
    paddingVertical: 10,
    borderTopWidth: 1,
    borderTopColor: c.lineSoft,
    fontSize: 12,
    lineHeight: 19,
    color: c.muted,
  },
  note: { marginTop: 14, fontSize: 11, lineHeight: 17, color: c.muted },
}));
