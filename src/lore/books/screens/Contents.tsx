import { View } from 'react-native';
import { Button } from '@/ui/Button';
import { Chip } from '@/ui/Chip';
import { Text } from '@/ui/text/Text';
import type { ScreenProps } from '@/ui/theme/screen';
import { sheetOf } from '@/ui/theme/styles';
import type { ClassicsBook } from '../library';
import { TEXTS } from './booksTexts';

interface ContentsProps extends ScreenProps {
  book: ClassicsBook;
  /** The chapter that lies open beside them. */
  chosen: number | undefined;
  onPick: (chapterIndex: number) => void;
  onBack: () => void;
}

/** What a book is, and its chapters. */
export function Contents({ lang, palette, book, chosen, onPick, onBack }: ContentsProps) {
  const t = TEXTS[lang];
  const styles = contentsStyles(palette);
  const { title, edition, license, missing, chapters } = book;
  const facts = [
    [t.edition, edition],
    [t.license, license],
    ...(missing.length > 0 ? [[t.missing, missing.join('；')]] : []),
  ];
  return (
    <View style={styles.contents}>
      <Button
        title={t.backToBooks}
        kind="quiet"
        icon="chevron-back"
        onPress={onBack}
        style={styles.back}
        testID="books-back"
      />
      <Text style={styles.title} role="heading" level={1}>
        {title}
      </Text>
      <View>
        {facts.map(([name, value]) => (
          <Text key={name} style={styles.fact}>{`${name}：${value}`}</Text>
        ))}
      </View>
      <View style={styles.chapters}>
        {chapters.map((chapter, index) => (
          <Chip
            key={chapter.title}
            title={chapter.title}
            selected={index === chosen}
            onPress={() => onPick(index)}
            testID={`books-chapter-${index}`}
          />
        ))}
      </View>
    </View>
  );
}

const contentsStyles = sheetOf((c) => ({
  contents: { gap: 12 },
  back: { alignSelf: 'flex-start' },
  title: { fontSize: 24, lineHeight: 32, fontWeight: '900', color: c.ink },
  fact: { fontSize: 13, lineHeight: 21, color: c.muted },
  chapters: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
}));
