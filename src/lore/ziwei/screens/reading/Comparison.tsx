/*
 * Lets the user pick one person from a row of chips and reads the open board against that
 * person's. Comparison keeps the choice and passes the person on to Compared, which casts the
 * second board from the saved birth and gives both boards to compareZiweiBoards. The second board
 * is built while rendering and isn't stored.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { assumedPlaceText } from '@/daily/birthdays/birth/assumed';
import { type ChartInput, dateProblem } from '@/daily/birthdays/birth/birth';
import { buildZiweiBoard, type ZiweiBoard } from '@/lore/ziwei/board';
import { compareZiweiBoards } from '@/lore/ziwei/readings/compareZiweiBoards';
import { Chip } from '@/ui/controls/Chip';
import { useCityName } from '@/ui/forms/cities/useCityName';
import { Paragraphs } from '@/ui/reading/Paragraphs';
import { useLang, useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { TEXTS } from '../ziweiTexts';

/** Somebody whose birth is saved with its hour. */
export interface Other {
  id: string;
  name: string;
  birth: ChartInput;
}

interface ComparisonProps {
  today: DateText;
  board: ZiweiBoard;
  /**
   * Null makes the comparison call this side 本盘.
   */
  name: string | null;
  others: readonly Other[];
}

/** The board beside that of somebody else. */
export function Comparison({ others, ...props }: ComparisonProps) {
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // Holds the id and not the person, so a changed birth is picked up on the next render, and
  // somebody who is gone from others leaves chosen undefined and the comparison closed. Tapping
  // the chosen chip again sets it back to null.
  const [chosenId, setChosenId] = useState<string | null>(null);
  const chosen = others.find(({ id }) => id === chosenId);
  return (
    <View style={shared.card}>
      <Text style={shared.cardTitle}>{t.compare}</Text>
      <Text style={shared.hint}>{others.length > 0 ? t.compareHint : t.compareEmpty}</Text>
      <View style={[shared.chipRow, { marginTop: 10 }]}>
        {others.map(({ id, name }) => (
          <Chip
            key={id}
            title={name}
            selected={id === chosenId}
            onPress={() => setChosenId(id === chosenId ? null : id)}
            testID={`compare-${id}`}
          />
        ))}
      </View>
      {chosen && <Compared {...props} other={chosen} />}
    </View>
  );
}

interface ComparedProps extends Omit<ComparisonProps, 'others'> {
  other: Other;
}

function Compared({ today, board, name, other }: ComparedProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const cityName = useCityName();
  const { styles: shared } = useTheme();
  // A problem with the date skips the cast and leaves null, which becomes a message with the
  // person's name. The school comes from the open board, so that both are cast by the same one.
  // The hooks stay above the early return, because React needs them in the same order on every
  // render.
  const theirs = dateProblem(other.birth)
    ? null
    : buildZiweiBoard(other.birth, today, board.school);
  if (!theirs) return <Text style={shared.hint}>{t.noSuchDateOf(other.name)}</Text>;
  const names = { nameA: name ?? '本盘', nameB: other.name };
  const { summary, paragraphs, disclaimer } = compareZiweiBoards(board, theirs, names);
  // The name from cityName goes only into the copy made for the note on the place; the board above
  // was cast from the birth as saved.
  const placeName = cityName(other.birth.placeName ?? '');
  const assumedPlace = assumedPlaceText({ ...other.birth, placeName }, lang);
  return (
    <>
      {assumedPlace && <Text style={shared.fieldHint}>{`${other.name} · ${assumedPlace}`}</Text>}
      <InChinese />
      <Text style={[shared.paragraph, { marginBottom: 12, fontWeight: '700' }]}>{summary}</Text>
      <Paragraphs paragraphs={paragraphs} />
      <Text style={shared.footnote}>{disclaimer}</Text>
    </>
  );
}
