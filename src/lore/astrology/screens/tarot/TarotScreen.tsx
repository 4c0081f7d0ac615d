/*
 * Puts drawing and browsing under two tabs of one scrolling page. The id of the open English text
 * lives here and goes to both pages, so at most one id is open across them, and changing the tab
 * leaves it as it is. DrawPage also gets a way to scroll to a part of itself, measured against the
 * view that wraps the whole content.
 */
import { useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { TAROT } from '@/lore/astrology/tarot/deck';
import { wantsStillness } from '@/platform/stillness';
import { openWebPage } from '@/platform/window/webPage';
import { TextLink } from '@/ui/controls/TextLink';
import { Segment } from '@/ui/forms/Segment';
import { Kept } from '@/ui/page/Kept';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { BrowsePage } from './BrowsePage';
import { DrawPage } from './DrawPage';
import { TEXTS } from './tarotTexts';

/** Cards to draw, and what all of them mean. */
export function TarotScreen() {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  const [tab, setTab] = useState<'draw' | 'browse'>('draw');
  const [openId, setOpenId] = useState<string | null>(null);
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  // Spread into both pages, so that they read and set the same id.
  const given = { english: { openId, onOpen: setOpenId } };
  const show = (part: View) => {
    // The ref is null while the view isn't mounted, and then there is nothing to measure against.
    if (!content.current) return;
    // Measured from the top of the content and not of the window, so the result doesn't depend on
    // how far the page is scrolled already.
    part.measureLayout(content.current, (_left, top) =>
      scroll.current?.scrollTo({ y: top, animated: !wantsStillness() }),
    );
  };
  return (
    <ScreenScroll ref={scroll} testID="screen-tarot">
      <View ref={content}>
        <View style={shared.field}>
          <Segment
            label={t.tabs}
            bare
            value={tab}
            options={[
              ['draw', t.tabDraw],
              ['browse', t.tabBrowse],
            ]}
            onChange={setTab}
            testID="tarot-tab"
          />
        </View>
        <Text style={shared.fieldHint}>{t.oldBook}</Text>
        <Kept shown={tab === 'draw'}>
          <DrawPage {...given} onShow={show} />
        </Kept>
        <Kept shown={tab === 'browse'}>
          <BrowsePage {...given} />
        </Kept>
        <Text style={shared.footnote}>{t.note}</Text>
        <TextLink title={t.openSource} onPress={() => openWebPage(TAROT.source.url)} />
      </View>
    </ScreenScroll>
  );
}
