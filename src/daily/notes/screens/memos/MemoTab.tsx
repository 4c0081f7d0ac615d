import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactElement, useState } from 'react';
import { View } from 'react-native';
import { addDays, type DateText } from '@/base/dates';
import { firstCharacters } from '@/base/language/characters';
import { deleteMemo } from '@/daily/notes/actions/deleting';
import { changeDrafts, heldDrafts } from '@/daily/notes/actions/drafting';
import { addMemo } from '@/daily/notes/actions/memos';
import { excerptOf, lastMemoDate, memosOn, searchMemos } from '@/daily/notes/memos';
import { MAX_MEMO, type Memo } from '@/daily/notes/notes';
import { Button } from '@/ui/controls/Button';
import { Pressable } from '@/ui/controls/Pressable';
import { StepBar } from '@/ui/controls/StepBar';
import { TextLink } from '@/ui/controls/TextLink';
import { TextField } from '@/ui/forms/TextField';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { TabPage } from '../TabPage';
import { useDraft } from '../useDraft';
import { WrittenField } from '../WrittenField';
import { TEXTS } from './memoTexts';

interface MemoTabProps {
  today: DateText;
  memos: readonly Memo[];
  /** The day at which the page is opened; without one, it shows today. */
  openedAt?: DateText;
  foot: ReactElement;
}

/** The memos of one day, or all that match a search. */
export function MemoTab(props: MemoTabProps) {
  const styles = useStyles(memoStyles);
  const { today, memos, openedAt, foot } = props;
  const t = useTexts(TEXTS);
  const { styles: shared } = useTheme();
  // The day of the memo that is being written. It doesn't change at midnight, nor when the page is left.
  const [written, setWritten] = useState(() => heldDrafts().memoDate);
  // The day that the user has picked; none for today, so that the page goes on to the new day at midnight.
  const [picked, setPicked] = useState(() => (heldDrafts().memoPicked ? written : openedAt));
  const date = written ?? picked ?? today;
  // The day of a memo that was begun before midnight and saved after it, which stays in sight until the next one.
  const [kept, setKept] = useState<{ day: DateText; on: DateText } | null>(null);
  const pick = (day: DateText) => {
    const isOther = day !== today;
    setKept(null);
    setChangedId(null);
    setPicked(isOther ? day : undefined);
    setWritten((now) => now && day);
    changeDrafts(() => ({ memoDate: day, memoPicked: isOther }));
  };
  const [query, setQuery] = useState('');
  const [changedId, setChangedId] = useState<string | null>(null);
  // Its day stays, too: midnight would take it away in the middle of a word.
  const changed = memos.find(({ id }) => id === changedId);
  const keptDay = kept?.on === today ? kept.day : date;
  const days = [...new Set([keptDay, changed?.date ?? date, date])].sort();
  const shown = query.trim()
    ? searchMemos(memos, query, changedId)
    : days.flatMap((day) => memosOn(memos, day));
  const isEmpty = shown.length === 0 && !query.trim() && !written;
  const last = isEmpty && lastMemoDate(memos, date);
  return (
    <TabPage
      entry={
        <>
          <StepBar period="day" onStep={(by) => pick(addDays(date, by))}>
            {t.day(date, date === today)}
          </StepBar>
          <MemoEntry
            date={date}
            isPicked={date === picked}
            onWrite={(isWriting) => setWritten((now) => (isWriting ? (now ?? date) : null))}
            onSave={() => setKept(date === today ? null : { day: date, on: today })}
          />
        </>
      }
      head={
        <View style={styles.head}>
          <TextField
            label={t.search}
            placeholder={t.search}
            value={query}
            onChange={(words) => {
              setQuery(words);
              setChangedId(null);
            }}
            bare
            testID="memo-search"
          />
          {shown.length === 0 && (
            <View>
              <Text style={shared.hint}>{query.trim() ? t.notFound : t.empty}</Text>
              {last && (
                <TextLink title={t.last(last)} onPress={() => pick(last)} testID="memo-last" />
              )}
            </View>
          )}
        </View>
      }
      rows={shown.map((memo) => (
        <MemoCard
          key={memo.id}
          memo={memo}
          query={query}
          isChanged={memo.id === changedId}
          onChange={(isChanged) => setChangedId(isChanged ? memo.id : null)}
        />
      ))}
      foot={foot}
    />
  );
}

interface MemoEntryProps {
  date: DateText;
  isPicked: boolean;
  /** Called with true once there is a text, and with false when none is left. */
  onWrite: (isWriting: boolean) => void;
  onSave: () => void;
}

function MemoEntry({ date, isPicked, onWrite, onSave }: MemoEntryProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(memoStyles);
  const { text, write, add } = useDraft({
    kind: 'memo',
    chosen: { memoDate: date, memoPicked: isPicked },
    max: MAX_MEMO,
    onEmpty: () => onWrite(false),
    onAdd: async (written) => {
      onSave();
      const isStored = await addMemo(date, written);
      // The text comes back into the field, so its day must, too.
      if (!isStored) onWrite(true);
      return isStored;
    },
  });
  return (
    <View style={styles.entry}>
      <TextField
        label={t.placeholder}
        placeholder={t.placeholder}
        value={text}
        onChange={(changed) => {
          write(changed);
          if (changed) onWrite(true);
        }}
        multiline
        bare
        testID="memo-new"
      />
      <FullHint text={text} />
      {text.trim() !== '' && <Button title={t.save} onPress={add} testID="memo-save" />}
    </View>
  );
}

/** Says that the text has reached its full length, because the end of what was pasted may be cut off. */
function FullHint({ text }: Pick<Memo, 'text'>) {
  const t = useTexts(TEXTS);
  const styles = useStyles(memoStyles);
  if (firstCharacters(text, MAX_MEMO - 1) === text) return null;
  return (
    <Text style={styles.full} role="alert">
      {t.full}
    </Text>
  );
}

interface MemoCardProps {
  memo: Memo;
  /** The words by which it was found. */
  query: string;
  /** It is open for changes. */
  isChanged: boolean;
  onChange: (isChanged: boolean) => void;
}

/** A memo; a long one opens with a tap. */
function MemoCard({ memo, query, isChanged, onChange }: MemoCardProps) {
  const t = useTexts(TEXTS);
  const { c, styles: shared } = useTheme();
  const styles = useStyles(memoStyles);
  const [isOpen, setIsOpen] = useState(false);
  const { date, text } = memo;
  const excerpt = excerptOf(text, query);
  return (
    <View style={[shared.card, styles.card]}>
      <View style={styles.about}>
        <Text style={styles.date}>{date}</Text>
        <Pressable
          style={styles.control}
          onPress={() => onChange(!isChanged)}
          accessibilityLabel={isChanged ? t.finish : t.change}
          testID={`memo-${memo.id}-change`}
        >
          <Ionicons
            name={isChanged ? 'checkmark' : 'create-outline'}
            size={18}
            color={isChanged ? c.brand : c.muted}
            aria-hidden
          />
        </Pressable>
        <Pressable
          style={[styles.control, styles.remove]}
          onPress={() => deleteMemo(memo)}
          accessibilityLabel={t.remove}
          testID={`memo-${memo.id}-delete`}
        >
          <Ionicons name="close" size={18} color={c.muted} aria-hidden />
        </Pressable>
      </View>
      {isChanged ? (
        <>
          <WrittenField
            label={t.change}
            entry={{ kind: 'memos', id: memo.id, date }}
            text={text}
            max={MAX_MEMO}
            multiline
            autoFocus
            bare
            testID="memo-text"
          />
          <FullHint text={text} />
        </>
      ) : (
        <Text style={styles.text} selectable>
          {isOpen ? text : excerpt}
        </Text>
      )}
      {excerpt !== text && !isChanged && (
        <Pressable
          style={styles.more}
          onPress={() => setIsOpen(!isOpen)}
          accessibilityState={{ expanded: isOpen }}
          testID={`memo-${memo.id}-more`}
        >
          <Text style={shared.quickLink}>{isOpen ? t.less : t.more}</Text>
        </Pressable>
      )}
    </View>
  );
}

const memoStyles = sheetOf((c) => ({
  entry: { gap: 10, marginTop: 8 },
  head: { gap: 12, marginBottom: 12 },
  full: { fontSize: 13, color: c.gold },
  card: { marginBottom: 10, paddingTop: 4 },
  about: { flexDirection: 'row', alignItems: 'center' },
  date: { flex: 1, fontSize: 13, fontWeight: '800', fontVariant: ['tabular-nums'], color: c.muted },
  control: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  remove: { marginRight: -14 },
  text: { fontSize: 16, lineHeight: 26, color: c.ink },
  more: { alignSelf: 'flex-start', justifyContent: 'center', minHeight: 44, marginBottom: -12 },
}));
