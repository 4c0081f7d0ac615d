/*
 * Draws one kept reading as a card with two separate touch targets: the large part opens the tool
 * that made the record, and the cross hands the record's id to removeHistory. The record's kind
 * links the row to its tool: kindOf supplies the screen to open and the label put before the
 * title. The subtitle loses the moment of saving, since the time already stands in its own column.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { View } from 'react-native';
import { dateText, timeText } from '@/base/dates';
import type { Lang } from '@/base/language/lang';
import { quoted } from '@/base/language/quoted';
import { open } from '@/core/navigation';
import { removeHistory } from '@/lore/history/actions/deleting';
import { kindOf } from '@/lore/history/kinds';
import type { HistoryRecord } from '@/lore/history/record';
import { Pressable } from '@/ui/controls/Pressable';
import { TintedPressable } from '@/ui/controls/TintedPressable';
import { useLang } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TEXTS } from './historyTexts';

interface HistoryRowProps {
  record: HistoryRecord;
}

export function HistoryRow({ record }: HistoryRowProps) {
  const lang = useLang();
  const { c, styles: shared } = useTheme();
  const styles = useStyles(rowStyles);
  // Without a question, the result takes the bold style of one, so that each card has a leading
  // line, and the label of the delete button names the title instead.
  const { id, question } = record;
  // Undefined when no tool has declared this kind. The row then has no press handler and shows the
  // stored title without a label, but it can still be deleted.
  const kind = kindOf(record.kind);
  const kept = new Date(record.createdAt);
  const time = timeText(kept);
  // The day and time of saving are shown elsewhere. Another moment, for which the reading was cast, stays.
  const subtitle = record.subtitle.replace(`${dateText(kept)} ${time}`, '').replace(/^ · /, '');
  return (
    <View style={shared.rowCard}>
      <TintedPressable
        style={styles.main}
        onPress={kind && (() => open(kind.screen, { record }))}
        testID={`history-${id}`}
      >
        <Text style={styles.time}>{time}</Text>
        <View style={styles.body}>
          {question && (
            <Text style={styles.question} numberOfLines={2}>
              {quoted(lang, question)}
            </Text>
          )}
          <Text style={question ? styles.answer : styles.question} numberOfLines={2}>
            {resultText(record, lang)}
          </Text>
          {subtitle !== '' && (
            <Text style={styles.subtitle} numberOfLines={2}>
              {subtitle}
            </Text>
          )}
        </View>
      </TintedPressable>
      <Pressable
        style={[shared.ringInside, styles.remove]}
        onPress={() => removeHistory(id)}
        accessibilityLabel={TEXTS[lang].remove(question ?? record.title)}
        testID={`history-${id}-delete`}
      >
        <Ionicons name="close" size={18} color={c.muted} aria-hidden />
      </Pressable>
    </View>
  );
}

/**
 * Puts the kind before the title, in the language of the screen. Most stored titles begin with the Chinese
 * name.
 */
function resultText({ kind, title }: HistoryRecord, lang: Lang): string {
  const label = kindOf(kind)?.label;
  // With the English label Qimen, a stored "奇门 · X" becomes "Qimen · X": the Chinese name is cut
  // before the label goes in front, or the kind would be told twice. A title without that prefix
  // stays whole.
  return label ? `${label[lang]} · ${title.replace(`${label.zh} · `, '')}` : title;
}

/**
 * The time column widens with the font scale, 44 at 1 and 66 at 1.5, so that the time still fits
 * and the texts beside it line up from row to row.
 */
const rowStyles = sheetOf((c) => ({
  main: {
    flex: 1,
    flexDirection: 'row',
    gap: 12,
    minWidth: 0,
    paddingVertical: 12,
    paddingLeft: 16,
  },
  time: {
    width: 44 * c.fontScale,
    fontSize: 13,
    lineHeight: 20,
    fontWeight: '700',
    fontVariant: ['tabular-nums'],
    color: c.muted,
  },
  body: { flex: 1, minWidth: 0, gap: 2 },
  question: { fontSize: 15, lineHeight: 21, fontWeight: '800', color: c.ink },
  answer: { fontSize: 14, lineHeight: 20, color: c.inkSoft },
  subtitle: { fontSize: 12, lineHeight: 18, color: c.muted },
  remove: { width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
}));
