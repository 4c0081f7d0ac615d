/*
 * Shows the card of one day, lets the user step to other days, and shares the day as a picture or
 * as text. The card registers its view through holdCard when it is mounted, and cardPicture later
 * draws that same view, so a picture can only be made while the card is on the screen. If making
 * or sharing the picture throws, the day is shared as text instead. One state, `drawing`, sets the
 * button's label, holds off a second press and shows the failure.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { addDays, type DateText } from '@/base/dates';
import { shortDate } from '@/base/language/shortDate';
import type { Page } from '@/core/screen';
import { shareDate } from '@/daily/sharing/text/actions/shareDate';
import { savesPictures, shareFile } from '@/platform/documents/files';
import { Button } from '@/ui/controls/Button';
import { StepBar } from '@/ui/controls/StepBar';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { useCurrent } from '@/ui/timing/useCurrent';
import { cardPicture, holdCard } from '../actions/cardPicture';
import { dayCardContent } from '../dayCardContent';
import { DayCard } from './DayCard';

const TEXTS = {
  zh: {
    shareImage: '分享图片',
    busy: '正在生成图片…',
    shareText: '分享文字',
    failed: '这台设备生成不了图片，已改为分享文字。',
    hint: '在分享面板里选「存储图像」可以存到相册。',
  },
  en: {
    shareImage: 'Share image',
    busy: 'Rendering…',
    shareText: 'Share Chinese text',
    failed: 'Could not render an image here; shared Chinese text instead.',
    hint: 'Choose “Save Image” in the share sheet to keep it.',
  },
};

interface DayCardScreenProps {
  today: DateText;
  /**
   * The date is optional; without one, only `today` is there to decide which day is shown.
   */
  page: Page<{ date?: DateText }>;
}

/** A day to send to somebody, as a picture or as text. */
export function DayCardScreen({ today, page }: DayCardScreenProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const styles = useStyles(screenStyles);
  const { wide } = useResponsive();
  const [date, setDate] = useCurrent(today, page.at.date);
  // Null means idle. 'failed' keeps its message on the screen until the picture button is pressed
  // again.
  const [drawing, setDrawing] = useState<'busy' | 'failed' | null>(null);
  const shareImage = async () => {
    // Set before the first await, so that the label changes at once and a second press does
    // nothing while the picture is being made.
    setDrawing('busy');
    try {
      const uri = await cardPicture();
      // The day makes the name distinct, as in lanshu-2025-10-06.png.
      const name = `lanshu-${date}.png`;
      await shareFile({ uri, name, type: 'image/png', title: t.shareImage });
      setDrawing(null);
    } catch {
      // Set before the text is shared: the reason is then already on the screen, and the button is
      // free again even if shareDate fails too.
      setDrawing('failed');
      await shareDate(date);
    }
  };
  // On a wide screen the card and the buttons are two columns; otherwise the same views stack. The
  // date in the bar follows the user's language, while the card itself is Chinese.
  return (
    <ScreenScroll>
      <View style={wide ? styles.wide : styles.narrow}>
        <View style={wide && styles.wideCard}>
          <StepBar period="day" onStep={(by) => setDate(addDays(date, by))}>
            {shortDate(lang, date)}
          </StepBar>
          <DayCard ref={holdCard} content={dayCardContent(date)} />
        </View>
        <View style={wide && styles.wideSide}>
          <View style={[styles.ways, wide && styles.wideWays]}>
            <Button
              title={drawing === 'busy' ? t.busy : t.shareImage}
              icon="image-outline"
              onPress={() => drawing === 'busy' || shareImage()}
              style={styles.way}
              testID="share-image"
            />
            <Button
              title={t.shareText}
              kind="ghost"
              icon="share-outline"
              onPress={() => shareDate(date)}
              style={styles.way}
              testID="share-text"
            />
          </View>
          {drawing === 'failed' && (
            <Text style={[shared.error, styles.failure]} role="alert">
              {t.failed}
            </Text>
          )}
          {savesPictures && <Text style={shared.footnote}>{t.hint}</Text>}
        </View>
      </View>
    </ScreenScroll>
  );
}

/**
 * The upper limit of the column on narrow screens and the fixed width of the card on wide ones, so
 * it grows no wider on either.
 */
const WIDEST_CARD = 420;

/**
 * Styles such as wideWays are laid over their base and undo parts of it: the buttons go from a
 * wrapping row to a column. In the row, flexGrow lets them share the free width.
 */
const screenStyles = sheetOf(() => ({
  narrow: { gap: 14, alignSelf: 'center', width: '100%', maxWidth: WIDEST_CARD },
  // The buttons stand beside the card, so that they are seen together with it.
  wide: { gap: 32, alignSelf: 'center', flexDirection: 'row', alignItems: 'center' },
  wideCard: { width: WIDEST_CARD },
  wideSide: { width: 200, flexShrink: 1 },
  ways: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  wideWays: { flexDirection: 'column', flexWrap: 'nowrap' },
  way: { flexGrow: 1 },
  failure: { marginTop: 14, marginBottom: 0 },
}));
