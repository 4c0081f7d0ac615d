import { useState } from 'react';
import { View } from 'react-native';
import { dreamBook } from '@/lore/lots/dreams/book';
import { Button } from '@/ui/controls/Button';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { useResponsive } from '@/ui/theme/responsive';
import { useTheme } from '@/ui/theme/theme';
import { useDeferred } from '@/ui/timing/useDeferred';
import { ChapterChips } from './ChapterChips';
import { ChapterLines } from './ChapterLines';
import { TEXTS } from './dreamTexts';
import { FoundLines } from './FoundLines';

interface DreamPageProps {
  /** The book's Traditional text is shown, not its Simplified copy. */
  original: boolean;
  /** What was dreamt, if the page is opened at a search. */
  at: string | undefined;
  /** A chapter opens in place of the long list of them. */
  onChapter: () => void;
}

/** What the old book says of a dream, found by a search or by its chapters. */
export function DreamPage({ original, at = '', onChapter }: DreamPageProps) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const { wide } = useResponsive();
  const [query, setQuery] = useState(at);
  const [chapter, setChapter] = useState<string>();
  // What is typed stands there at once, its answer a picture later.
  const sought = useDeferred(query.trim()) ?? at;
  // Where there is room beside the chapters, one of them always lies open.
  const openChapter = chapter ?? (wide ? dreamBook.categories[0]?.name : undefined);
  const shown = { original };
  return (
    <View>
      <View style={wide && shared.twoPane}>
        <View style={wide && shared.paneLeft}>
          <TextInput
            style={[shared.input, shared.field]}
            value={query}
            onChangeText={setQuery}
            placeholder={t.placeholder}
            placeholderTextColor={c.muted}
            accessibilityLabel={t.search}
            autoCorrect={false}
            testID="dream-search"
          />
          {(wide || !(sought || chapter)) && (
            <ChapterChips
              {...shown}
              chosen={sought ? undefined : openChapter}
              onPick={(name) => {
                setChapter(name);
                setQuery('');
                onChapter();
              }}
            />
          )}
          {!wide && !sought && chapter && (
            <View style={shared.chipRow}>
              <Button
                title={t.back}
                kind="quiet"
                icon="chevron-back"
                onPress={() => setChapter(undefined)}
                testID="dream-chapters"
              />
            </View>
          )}
        </View>
        <View style={wide && shared.paneRight}>
          {sought ? (
            <FoundLines {...shown} query={sought} />
          ) : (
            openChapter && <ChapterLines {...shown} name={openChapter} />
          )}
        </View>
      </View>
      <Text style={shared.footnote}>{t.source}</Text>
    </View>
  );
}
