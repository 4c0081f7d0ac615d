import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { almanacOf } from '@/daily/calendar/almanac/dayAlmanac';
import { YiJi } from '@/daily/calendar/screens/YiJi';
import { DetailRow } from '@/ui/cards/DetailRow';
import { GlossaryList } from '@/ui/glossary';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { HourLuck } from './HourLuck';

const TEXTS = {
  zh: {
    clash: '冲煞',
    sha: '煞',
    god: '值神',
    officer: '建除',
    mansion: '星宿',
    naYin: '纳音',
    nineStar: '九星',
    taiShen: '胎神',
    stipend: '日禄',
    void: '旬空',
    directions: '方位',
    joy: '喜',
    wealth: '财',
    fortune: '福',
    goodSpirits: '吉神',
    badSpirits: '凶煞',
    note: '黄历宜忌属传统民俗，按干支与建除十二神推排，供查阅参考。',
  },
  en: {
    clash: 'Clash',
    sha: 'Sha ',
    god: 'Day officer',
    officer: 'Twelve-day cycle',
    mansion: 'Lunar mansion',
    naYin: 'Nayin element',
    nineStar: 'Nine stars',
    taiShen: 'Fetus spirit',
    stipend: 'Day stipend',
    void: 'Void',
    directions: 'Directions',
    joy: 'Joy ',
    wealth: 'Wealth ',
    fortune: 'Fortune ',
    goodSpirits: 'Auspicious',
    badSpirits: 'Inauspicious',
    note: 'The almanac is traditional folk reference derived from the sexagenary cycle — for reading, not prediction.',
  },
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
  const almanac = almanacOf(date);
  const { positions, jiShen, xiongSha } = almanac;
  const god = `${almanac.tianShen} · ${almanac.tianShenType}（${almanac.tianShenLuck}）`;
  const directions = `${t.joy}${positions.xi} ${t.wealth}${positions.cai} ${t.fortune}${positions.fu}`;
  return (
    <View style={shared.card} testID="almanac">
      <View style={styles.yiJi}>
        <YiJi luck={almanac} />
      </View>
      <DetailRow label={t.clash} value={`${almanac.chong} ${t.sha}${almanac.sha}`} />
      <DetailRow label={t.god} value={god} />
      <DetailRow label={t.officer} value={almanac.zhiXing} />
      <DetailRow
        label={t.mansion}
        value={`${almanac.xiu}${almanac.gong}${almanac.shou}${almanac.xiuAnimal}`}
      />
      <DetailRow label={t.naYin} value={almanac.naYin} />
      <DetailRow label={t.nineStar} value={almanac.nineStar.name} />
      <DetailRow label={t.taiShen} value={almanac.taiShen} />
      <DetailRow label={t.stipend} value={`${almanac.dayLu} · ${t.void}${almanac.xunKong}`} />
      <DetailRow label={t.directions} value={directions} />
      <Spirits label={t.goodSpirits} names={jiShen} />
      <Spirits label={t.badSpirits} names={xiongSha} />
      <Text style={styles.pengZu}>{almanac.pengZu.join('  ·  ')}</Text>
      <HourLuck date={date} nowHour={nowHour} />
      <GlossaryList terms={[...TERMS, `${almanac.zhiXing}日`]} />
      <Text style={styles.note}>{t.note}</Text>
    </View>
  );
}

function Spirits({ label, names }: { label: string; names: readonly string[] }) {
  const { styles: shared } = useTheme();
  const styles = useStyles(almanacStyles);
  if (names.length === 0) return null;
  return (
    <View style={shared.detailRow}>
      <Text style={shared.detailLabel}>{label}</Text>
      <View style={styles.spirits}>
        <Words words={names} style={shared.detailValue} />
      </View>
    </View>
  );
}

const almanacStyles = sheetOf((c) => ({
  yiJi: { marginBottom: 14 },
  spirits: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: 10,
    rowGap: 4,
  },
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
