/*
 * Lists the kept readings under sticky day headings, with a filter by kind above and a button to
 * clear them below. The picked kind is the only state here: it narrows the records, which are then
 * grouped by day and drawn as rows. The filter chips and the clear button go by the full list
 * instead, so they stay in place when the picked kind has no records.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { addDays, type DateText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { openTab } from '@/core/navigation';
import { clearHistory } from '@/lore/history/actions/deleting';
import { groupByDate } from '@/lore/history/historyList';
import { kindOf } from '@/lore/history/kinds';
import { type HistoryRecord, KINDS, type KindKey } from '@/lore/history/record';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { Button } from '@/ui/controls/Button';
import { Chip } from '@/ui/controls/Chip';
import { SectionList } from '@/ui/page/longLists';
import { useLang, useTexts } from '@/ui/text/contexts';
import { InChinese } from '@/ui/text/InChinese';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { HistoryRow } from './HistoryRow';
import { TEXTS } from './historyTexts';

/** Headings and rows that fill any window. In a browser the others come only with scrolling. */
const DRAWN_AT_FIRST = 30;

interface HistoryScreenProps {
  today: DateText;
  /** The latest first. */
  records: readonly HistoryRecord[];
}

/** What was asked before, day by day. */
export function HistoryScreen({ today, records }: HistoryScreenProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // Null stands for all kinds, and the screen starts with it.
  const [shownKind, setShownKind] = useState<KindKey | null>(null);
  // Filtering keeps the order, so the records still reach groupByDate with the latest first. The
  // numbers in the day headings count this narrowed list.
  const shown = shownKind ? records.filter(({ kind }) => kind === shownKind) : records;
  // Two cases leave the list empty: with no records at all, the card leads to the tools; with none
  // of the picked kind, it only says so, and the filters above offer the way back.
  return (
    <SectionList
      sections={groupByDate(shown).map(({ date, records: data }) => ({ key: date, date, data }))}
      keyExtractor={({ id }) => id}
      contentContainerStyle={shared.content}
      stickySectionHeadersEnabled
      initialNumToRender={DRAWN_AT_FIRST}
      ListHeaderComponent={
        <>
          <Filters records={records} shownKind={shownKind} onPick={setShownKind} />
          {shown.length > 0 && <InChinese what="Results are kept" />}
        </>
      }
      ListEmptyComponent={
        records.length === 0 ? (
          <EmptyCard text={t.empty} onPress={() => openTab('tools')} testID="history-empty" />
        ) : (
          <EmptyCard text={t.emptyKind} />
        )
      }
      renderSectionHeader={({ section: { date, data } }) => (
        <Text style={shared.dayHeading} role="heading">
          {[dayName(date, today, lang), date, t.count(data.length)].filter(Boolean).join(' · ')}
        </Text>
      )}
      renderItem={({ item }) => <HistoryRow record={item} />}
      ListFooterComponent={
        <View style={{ marginTop: 24 }}>
          {records.length > 0 && (
            <Button title={t.clear} kind="delete" onPress={clearHistory} testID="history-clear" />
          )}
          <Text style={shared.footnote}>{t.footnote}</Text>
        </View>
      }
    />
  );
}

interface FiltersProps {
  /**
   * The full list, not the filtered one, because each chip needs the count of its own kind.
   */
  records: readonly HistoryRecord[];
  /** Null shows all of them. */
  shownKind: KindKey | null;
  onPick: (kind: KindKey | null) => void;
}

function Filters({ records, shownKind, onPick }: FiltersProps) {
  const lang = useLang();
  const { styles: shared } = useTheme();
  // The chips follow the order of KINDS, not that in which tools were declared. A kind without a
  // declaration has no label and gets no chip; its records still appear and count under the first
  // choice.
  const kinds = KINDS.map(kindOf).filter((kind) => kind !== undefined);
  const choices = [
    { key: null, label: TEXTS[lang].all },
    ...kinds.map(({ key, label }) => ({ key, label: label[lang] })),
  ];
  return (
    <View style={shared.chipRow}>
      {choices.map(({ key, label }) => {
        // With three records of one kind and two of another, the chips say 5, 3 and 2, whichever
        // is picked. A zero is left out, and the label stands alone.
        const count = records.filter(({ kind }) => key === null || kind === key).length;
        return (
          <Chip
            key={key}
            title={count > 0 ? `${label} ${count}` : label}
            selected={key === shownKind}
            onPress={() => onPick(key)}
            testID={`history-${key ?? 'all'}`}
          />
        );
      })}
    </View>
  );
}

/** "今天" and "昨天"; nothing for other days. */
function dayName(date: DateText, today: DateText, lang: Lang): string | false {
  if (date === today) return TEXTS[lang].today;
  // Gives false for an older day, which the heading filters out before joining, so no stray
  // separator comes before the date.
  return date === addDays(today, -1) && TEXTS[lang].yesterday;
}
