import { type ReactNode, useRef, useState } from 'react';
import { type ScrollView, useWindowDimensions, View } from 'react-native';
import { Button } from '../controls/Button';
import { useA11y } from '../text/contexts';
import { Text } from '../text/Text';
import { COMPACT_MAX_WIDTH } from '../theme/responsive';
import { sheetOf } from '../theme/styles';
import { useStyles, useTheme } from '../theme/theme';
import { showFocused, useKeyboardTop } from './keyboard';
import { ScreenScroll } from './ScreenScroll';

/** A window as low as that of a phone on its side, whose keyboard leaves hardly two fields' height. */
const LOW = 480;

interface FormPageProps {
  children: ReactNode;
  /** What keeps the entries from being saved. */
  problem?: string | null;
  onSave: () => void;
  /** Of the button that saves. */
  testID: string;
}

/** A page of fields, with the button that saves them always in sight below it, above the keyboard. */
export function FormPage({ children, problem, onSave, testID }: FormPageProps) {
  const styles = useStyles(formStyles);
  const { styles: shared } = useTheme();
  const a11y = useA11y();
  const isLow = useWindowDimensions().height < LOW;
  const frame = useRef<View>(null);
  const fields = useRef<ScrollView>(null);
  const height = useRef(0);
  const [bottom, setBottom] = useState(0);
  const [taps, setTaps] = useState(0);
  const covered = Math.max(0, bottom - useKeyboardTop());
  const measure = () =>
    frame.current?.measureInWindow((_left, top, _width, length) => setBottom(top + length));
  return (
    <View ref={frame} style={styles.page} onLayout={measure}>
      <View style={[styles.page, { marginBottom: covered }]}>
        <ScreenScroll
          ref={fields}
          isAboveKeyboard
          onLayout={({ nativeEvent: { layout } }) => {
            if (fields.current && layout.height < height.current) showFocused(fields.current);
            height.current = layout.height;
          }}
        >
          {children}
        </ScreenScroll>
        <View style={[styles.bar, isLow && styles.lowBar]}>
          <View style={styles.row}>
            {problem && (
              // Phones say a problem again only where its text is new.
              <Text key={taps} style={[shared.error, styles.problem]} role="alert">
                {problem}
              </Text>
            )}
            <Button
              title={a11y('保存', 'Save')}
              onPress={() => {
                setTaps(taps + 1);
                onSave();
              }}
              style={[styles.save, isLow && styles.lowSave]}
              testID={testID}
            />
          </View>
        </View>
      </View>
    </View>
  );
}

const formStyles = sheetOf((c) => ({
  page: { flex: 1 },
  bar: {
    paddingVertical: 10,
    paddingHorizontal: 20,
    borderTopWidth: 1,
    borderTopColor: c.line,
    backgroundColor: c.bg,
  },
  lowBar: { paddingVertical: 4 },
  // A problem stands beside the button where both have room.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 16,
    rowGap: 8,
    width: '100%',
    maxWidth: COMPACT_MAX_WIDTH - 40,
    alignSelf: 'center',
  },
  problem: { flexGrow: 1, flexBasis: 240, marginBottom: 0 },
  save: { flexGrow: 1, flexBasis: 240 },
  lowSave: { minHeight: 44 },
}));
