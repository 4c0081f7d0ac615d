/*
 * Draws one outer palace as a pressable cell, with the marks that apply to it and the things that
 * the question looks for stamped in colour. Roles come from the reading and selection from the
 * board; the cell itself keeps no state. Sighted users get the characters in fixed places, while
 * screen readers get one sentence built from the same palace, in English or Chinese by the
 * language of the app. A frame laid over the cell shows that it matters to the question or is
 * selected.
 */
import { StyleSheet, View } from 'react-native';
import { nameIn, soundOf } from '@/daily/calendar/englishNames';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';
import { PALACES } from '../palaces';
import type { QimenPalace } from '../plate';
import type { FocusRole } from '../readings/readQimen';

interface PalaceCellProps {
  palace: QimenPalace;
  /** The star on duty stands here, or the door. */
  hasZhiFu: boolean;
  /**
   * Independent of hasZhiFu: both can be true in one palace.
   */
  hasZhiShi: boolean;
  /** What the question looks for here. */
  roles: readonly FocusRole[];
  /**
   * Takes precedence over the look of a focus: the frame turns gold and thicker, while the
   * background of the focus stays.
   */
  isSelected: boolean;
  onSelect: () => void;
}

/** One of the eight outer palaces: god, star and door, and at the right the stems of both plates. */
export function PalaceCell({
  palace,
  hasZhiFu,
  hasZhiShi,
  roles,
  isSelected,
  onSelect,
}: PalaceCellProps) {
  // Decides only the spoken label; the characters on the cell are the same in every language.
  const lang = useLang();
  const styles = useStyles(cellStyles);
  const { god, star, door, tianPan, diPan, kong, ma, ruMu, jiXing } = palace;
  // True as soon as one role of the question has its player in this palace; it sets the background
  // and the frame.
  const isFocus = roles.length > 0;
  // Stamps the things that the question looks for.
  const stamp = (name: string) => roles.some(({ player }) => player === name) && styles.stamped;
  // Stamps compare the player, not the role: if 日干 is played by 辛, the stem 辛 is stamped and 日干 is
  // written at the foot. A role that is its own player, such as 生门, is stamped only, as the filter
  // drops it from the foot. The order of styles matters: a stamp follows onDuty so that its text
  // colour wins, and oneOfTwo follows the stamp to take back its wide edges. hasZhiFu colours god
  // and star together, hasZhiShi the door.
  return (
    <Pressable
      style={[styles.cell, isFocus && styles.focus]}
      onPress={onSelect}
      accessibilityLabel={(lang === 'en' ? spokenEn : spoken)(palace, roles)}
      accessibilityState={{ selected: isSelected }}
      testID={`palace-${palace.palace}`}
    >
      <View style={styles.row}>
        <Text style={[styles.god, hasZhiFu && styles.onDuty, stamp(god)]}>{god}</Text>
        <View style={styles.flags}>
          {kong.length > 0 && <Text style={styles.flag}>空</Text>}
          {ma && <Text style={[styles.flag, stamp('马星')]}>马</Text>}
          {ruMu.length > 0 && <Text style={[styles.flag, styles.mark]}>墓</Text>}
          {jiXing.length > 0 && <Text style={[styles.flag, styles.mark]}>刑</Text>}
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.names}>
          <Text style={[styles.star, hasZhiFu && styles.onDuty, stamp(star)]}>
            {star}
            {star === '天芮' && <Text style={styles.guest}>禽</Text>}
          </Text>
          <Text style={[styles.door, hasZhiShi && styles.onDuty, stamp(door)]}>{door}</Text>
        </View>
        <View style={styles.stems}>
          <View style={styles.pair}>
            {tianPan.map((stem) => (
              <Text
                key={stem}
                style={[styles.tianPan, stamp(stem), tianPan.length > 1 && styles.oneOfTwo]}
              >
                {stem}
              </Text>
            ))}
          </View>
          <Text style={styles.diPan}>{diPan.join('')}</Text>
        </View>
      </View>
      <View style={[styles.row, styles.foot]}>
        <Text style={styles.label}>{PALACES[palace.palace].label}</Text>
        <View style={[styles.flags, styles.roles]}>
          {roles
            .filter(({ role, player }) => role !== player)
            .map(({ role }) => (
              <Text key={role} style={styles.role}>
                {role}
              </Text>
            ))}
        </View>
      </View>
      {(isFocus || isSelected) && <View style={[styles.frame, isSelected && styles.selected]} />}
    </Pressable>
  );
}

// biome-ignore format: a table of pairs
const DOORS: Readonly<Record<string, string>> = {
  休门: 'Rest', 生门: 'Life', 伤门: 'Harm', 杜门: 'Block',
  景门: 'View', 死门: 'Death', 惊门: 'Fear', 开门: 'Open',
};

/**
 * The English label gives the door by its English word and its Chinese name, and the star and god
 * by their Chinese names. The roles are summed up as "matters here" instead of being listed.
 */
function spokenEn(
  { palace, god, star, door, tianPan, diPan, kong, ma }: QimenPalace,
  roles: readonly FocusRole[],
): string {
  // Marks that don't apply are false at this point and are dropped by the filter in the last line,
  // so no stray commas are spoken.
  const marks = [kong.length > 0 && 'void', ma && 'horse', roles.length > 0 && 'matters here'];
  const { direction } = PALACES[palace];
  // The upper plate is named first, as it stands above the lower one on the cell. Either may hold
  // more than one stem, hence the joins.
  const stems = `stems ${soundOf(tianPan.join(''))} over ${soundOf(diPan.join(''))}`;
  const things = [`door ${DOORS[door]} ${door}`, `star ${star}`, `spirit ${god}`, stems, ...marks];
  return `Palace ${palace}, ${nameIn('en', direction)}: ${things.filter(Boolean).join(', ')}`;
}

/** The palace for screen readers, which don't see where on it a word stands. */
function spoken(
  { palace, god, star, door, tianPan, diPan, kong, ma, ruMu, jiXing }: QimenPalace,
  roles: readonly FocusRole[],
): string {
  // Shut-in and clashing stems get a mark each, so two of them give two phrases, where the cell
  // shows a single 墓 or 刑. The roles are listed by role, not by player, because the players are
  // already named among the contents.
  const marks = [
    kong.length > 0 && '旬空',
    ma && '马星',
    ...ruMu.map((stem) => `${stem}入墓`),
    ...jiXing.map((stem) => `${stem}击刑`),
    roles.length > 0 && `要看：${roles.map(({ role }) => role).join('、')}`,
  ];
  const stems = `天盘${tianPan.join('')}、地盘${diPan.join('')}`;
  // The palace comes first, so that a listener knows the place before its contents. As in English,
  // the filter removes the marks that are false.
  return [`${PALACES[palace].label}宫`, god, star, door, stems, ...marks]
    .filter(Boolean)
    .join('，');
}

/**
 * Several of these only work in combination, the later one in a style array overriding the
 * earlier. The frame is an absolute overlay, so selecting a cell changes no sizes and moves no
 * text, and it lets presses through to the cell. In `stamped` the margin of -3 and the padding of
 * 3 cancel out: the background grows on both sides while the characters stay where they were.
 * Change the two together.
 */
const cellStyles = sheetOf((c) => ({
  cell: {
    flexGrow: 1,
    // A hairline for two neighbours.
    marginRight: -1,
    marginBottom: -1,
    paddingTop: 6,
    paddingBottom: 5,
    paddingHorizontal: 7,
    borderWidth: 1,
    borderColor: c.lineStrong,
    backgroundColor: c.card,
  },
  focus: { backgroundColor: c.cardAlt },
  // Within the cell: its own border lies under those of its neighbours.
  frame: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1.5,
    borderColor: c.brand,
    pointerEvents: 'none',
  },
  selected: { borderWidth: 3, borderColor: c.gold },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  flags: { flexDirection: 'row', gap: 2 },
  flag: { fontSize: 12, lineHeight: 17, fontWeight: '800', color: c.danger },
  mark: { color: c.gold },
  names: { alignItems: 'flex-start' },
  god: { fontSize: 12, lineHeight: 17, fontWeight: '700', color: c.muted },
  star: { fontSize: 15, lineHeight: 22, fontWeight: '700', color: c.inkSoft },
  guest: { fontSize: 11 },
  door: { marginTop: 2, fontSize: 17, lineHeight: 24, fontWeight: '900', color: c.ink },
  onDuty: { color: c.brand },
  stems: { alignItems: 'flex-end' },
  pair: { flexDirection: 'row' },
  tianPan: { fontSize: 23, lineHeight: 27, fontWeight: '800', color: c.ink },
  // Beside another there is no room for a stamp's edge.
  oneOfTwo: { marginHorizontal: 0, paddingHorizontal: 1, fontSize: 19 },
  diPan: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: c.muted },
  stamped: {
    // As much as a stamp stands out beyond its characters.
    marginHorizontal: -3,
    paddingHorizontal: 3,
    borderRadius: 4,
    overflow: 'hidden',
    color: c.onBrand,
    backgroundColor: c.brand,
  },
  foot: { alignItems: 'center', marginTop: 3 },
  label: { flexShrink: 0, fontSize: 11, lineHeight: 16, color: c.muted },
  // Three of them don't fit beside the label on a small phone.
  roles: { flexShrink: 1, flexWrap: 'wrap', justifyContent: 'flex-end' },
  role: { fontSize: 11, lineHeight: 16, fontWeight: '800', color: c.brand },
}));
