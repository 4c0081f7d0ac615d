import { Activity, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';
import { TAROT } from '@/lore/astrology/tarot/deck';
import { wantsStillness } from '@/platform/stillness';
import { openWebPage } from '@/platform/webPage';
import { Segment } from '@/ui/forms/Segment';
import { ScreenScroll } from '@/ui/ScreenScroll';
import { TextLink } from '@/ui/TextLink';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { useTheme } from '@/ui/theme/theme';
import { BrowsePage } from './BrowsePage';
import { DrawPage } from './DrawPage';
import { TEXTS } from './tarotTexts';

/** Cards to draw, and what all of them mean. */
export function TarotScreen({ lang, palette }: ScreenProps) {
  const t = TEXTS[lang];
  const { styles } = useTheme();
  const [tab, setTab] = useState<'draw' | 'browse'>('draw');
  const [openId, setOpenId] = useState<string | null>(null);
  const scroll = useRef<ScrollView>(null);
  const content = useRef<View>(null);
  const shared = { lang, palette, english: { openId, onOpen: setOpenId } };
  const show = (part: View) => {
    if (!content.current) return;
    part.measureLayout(content.current, (_left, top) =>
      scroll.current?.scrollTo({ y: top, animated: !wantsStillness() }),
    );
  };
  return (
    <ScreenScroll ref={scroll} testID="screen-tarot">
      <View ref={content}>
        <View style={styles.field}>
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
        <Activity mode={tab === 'draw' ? 'visible' : 'hidden'}>
          <DrawPage {...shared} onShow={show} />
        </Activity>
        <Activity mode={tab === 'browse' ? 'visible' : 'hidden'}>
          <BrowsePage {...shared} />
        </Activity>
        <Text style={styles.footnote}>{t.note}</Text>
        <TextLink title={t.openSource} onPress={() => openWebPage(TAROT.source.url)} />
      </View>
    </ScreenScroll>
  );
}
