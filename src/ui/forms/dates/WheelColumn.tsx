import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Platform, ScrollView, View } from 'react-native';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useShown } from '@/ui/text/useShown';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

export const ROW_HEIGHT = 44;
/** Rows above the middle one, and below it. */
const ROWS_AROUND = 2;
export const WHEEL_HEIGHT = ROW_HEIGHT * (2 * ROWS_AROUND + 1);
/** How long the wheel has to stand still before its row counts as chosen. */
const REST_MS = 120;
/** Rows drawn on either side of the middle, enough for a fast turn. */
const ROWS_DRAWN = 24;

interface WheelColumnProps {
  /** Names what the wheel chooses, such as "Year". */
  name: string;
  labels: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
  flex?: number;
  /** Lets a turn run on for longer, for wheels of many rows. */
  long?: boolean;
  /** Gets a function that chooses the row in the middle at once, also while the wheel turns. */
  ref?: Ref<() => void>;
}

/**
 * A wheel of labels with the chosen one in the middle. A row is chosen once the wheel has come to
 * rest, whether a finger, the mouse wheel, a tap or an arrow key turned it: browsers don't tell
 * when a drag ends.
 */
export function WheelColumn({
  name,
  labels,
  selected,
  onSelect,
  flex = 1,
  long = false,
  ref,
}: WheelColumnProps) {
  const styles = useStyles(wheelStyles);
  const lang = useLang();
  const shown = useShown();
  const scroll = useRef<ScrollView>(null);
  const offset = useRef(0);
  const held = useRef(false);
  /** The row to which the wheel turns by itself; null when a hand turns it, and at rest. */
  const goal = useRef<number | null>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const last = labels.length - 1;
  const chosen = Math.min(Math.max(selected, 0), last);
  const [middle, setMiddle] = useState(chosen);

  const rowAt = (y: number) => Math.min(Math.max(Math.round(y / ROW_HEIGHT), 0), last);
  const turnTo = (row: number, animated: boolean) => {
    const y = row * ROW_HEIGHT;
    goal.current = Math.abs(offset.current - y) > 1 ? row : null;
    scroll.current?.scrollTo({ y, animated });
  };
  const choose = (index: number) => {
    clearTimeout(timer.current);
    const row = Math.min(Math.max(index, 0), last);
    setMiddle(row);
    turnTo(row, true);
    if (row !== chosen) onSelect(row);
  };
  // Nobody has chosen the rows that pass while the wheel turns by itself.
  const rowShown = () => goal.current ?? rowAt(offset.current);
  const rest = () => choose(rowShown());
  const settle = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      if (!held.current) rest();
    }, REST_MS);
  };
  const takeInHand = () => {
    held.current = true;
    goal.current = null;
  };
  const letGo = () => {
    held.current = false;
    settle();
  };
  useImperativeHandle(ref, () => rest);

  // A value that changed from outside, or a month that grew shorter, turns the wheel.
  const follow = useEffectEvent((row: number) => {
    if (held.current || goal.current === row) return;
    setMiddle(row);
    turnTo(row, false);
  });
  useEffect(() => follow(chosen), [chosen]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const first = Math.max(0, middle - ROWS_DRAWN);
  const drawn = labels.slice(first, middle + ROWS_DRAWN + 1);
  return (
    <View
      style={{ flex, height: WHEEL_HEIGHT, borderRadius: 12 }}
      {...spinButton({
        name: shown(name),
        label: shown(labels[middle] ?? ''),
        index: middle,
        last,
        // From the chosen row: another may be in the middle while the wheel still turns.
        turn: (rows) => choose(chosen + rows),
        actions: ACTIONS.slice(0, long ? 4 : 2).map((action) => ({
          name: action.name,
          label: shown(action[lang]),
        })),
      })}
    >
      <ScrollView
        ref={scroll}
        showsVerticalScrollIndicator={false}
        bounces={false}
        nestedScrollEnabled
        snapToInterval={ROW_HEIGHT}
        decelerationRate={long ? 'normal' : 'fast'}
        scrollEventThrottle={16}
        tabIndex={-1}
        aria-hidden
        // What scrolls doesn't tell Android of the former, which would turn the wheel to read its rows.
        importantForAccessibility="no-hide-descendants"
        onLayout={() => turnTo(chosen, false)}
        onScrollBeginDrag={takeInHand}
        onScrollEndDrag={letGo}
        {...(Platform.OS === 'web' && {
          // Browsers don't report a drag, only touches and the mouse wheel.
          onTouchMove: takeInHand,
          onTouchEnd: letGo,
          onTouchCancel: letGo,
          onWheel: () => {
            goal.current = null;
          },
        })}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
          setMiddle(rowShown());
          settle();
        }}
      >
        <View
          style={{
            height: (labels.length + 2 * ROWS_AROUND) * ROW_HEIGHT,
            paddingTop: (first + ROWS_AROUND) * ROW_HEIGHT,
          }}
        >
          {drawn.map((label, index) => (
            <Pressable
              key={label}
              style={styles.row}
              partOf={scroll}
              onPress={() => choose(first + index)}
              tabIndex={-1}
            >
              <Text numberOfLines={1} style={rowStyle(styles, Math.abs(first + index - middle))}>
                {label}
              </Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

interface Spin {
  name: string;
  label: string;
  index: number;
  last: number;
  turn: (rows: number) => void;
  actions: readonly { name: string; label: string }[];
}

const KEYS: Record<string, number> = { ArrowUp: -1, ArrowDown: 1, PageUp: -5, PageDown: 5 };

/** What phones' screen readers can do with a wheel; the last two only with a long one. */
const ACTIONS = [
  { name: 'increment', rows: 1, zh: '加一', en: 'One on' },
  { name: 'decrement', rows: -1, zh: '减一', en: 'One back' },
  { name: 'tenOn', rows: 10, zh: '加十', en: 'Ten on' },
  { name: 'tenBack', rows: -10, zh: '减十', en: 'Ten back' },
];

/**
 * Makes the wheel a single control for keyboards and screen readers, instead of two hundred rows.
 */
function spinButton({ name, label, index, last, turn, actions }: Spin): object {
  return {
    // An iPhone's screen reader turns only what is called adjustable.
    ...(Platform.OS === 'web' ? { role: 'spinbutton' } : { accessibilityRole: 'adjustable' }),
    tabIndex: 0,
    accessible: true,
    'aria-label': name,
    'aria-valuetext': label,
    'aria-valuenow': index,
    'aria-valuemin': 0,
    'aria-valuemax': last,
    accessibilityActions: actions,
    onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
      turn(ACTIONS.find(({ name }) => name === nativeEvent.actionName)?.rows ?? 0),
    onKeyDown: (event: { key: string; preventDefault: () => void }) => {
      const rows = KEYS[event.key];
      if (rows === undefined) return;
      event.preventDefault();
      turn(rows);
    },
  };
}

function rowStyle(styles: ReturnType<typeof wheelStyles>, distance: number) {
  if (distance === 0) return styles.chosen;
  return distance === 1 ? styles.near : styles.far;
}

const wheelStyles = sheetOf((c) => ({
  row: { height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  chosen: { fontSize: 18, fontWeight: '800', color: c.brand },
  near: { fontSize: 15, fontWeight: '500', color: c.inkSoft, opacity: 0.72 },
  far: { fontSize: 13, color: c.faint, opacity: 0.45 },
}));
