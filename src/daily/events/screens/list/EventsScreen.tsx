/*
 * Shows the coming events day by day, beside or below the controls for entering more.
 * `EventsScreen` chooses between two layouts: in a wide window `Controls` has a pane of its own,
 * otherwise it is the header of the list in `Agenda`. The sentence being typed, the event saved
 * last and the state of the device's calendars are read through hooks by the component that shows
 * them, not handed down as props. So a typed letter draws `Controls` again, but not the long list.
 * Entering a sentence saves nothing here: it opens the form.
 */
import { memo, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { type DateText, localMoment } from '@/base/dates';
import { useApp } from '@/core/state';
import {
  SYNC_TEXTS,
  toggleSystemEvents,
  useDeviceCalendars,
} from '@/daily/events/actions/deviceCalendars';
import { exportIcs, importIcs } from '@/daily/events/actions/icsFiles';
import { setSavedLast, useSavedLast } from '@/daily/events/actions/savedLast';
import { useWritten, writeSentence } from '@/daily/events/actions/writing';
import { AGENDA_DAYS, type AnyOccurrence, agendaAhead, agendaLater } from '@/daily/events/agenda';
import { systemCalendarSupported } from '@/daily/events/device/systemCalendar';
import type { Event } from '@/daily/events/event';
import { usualRemind } from '@/daily/events/eventDraft';
import { parseQuickEvent } from '@/daily/events/sentence/quickEntry';
import { Button } from '@/ui/controls/Button';
import { FileButtons } from '@/ui/controls/FileButtons';
import { TintedPressable } from '@/ui/controls/TintedPressable';
import { Toggle } from '@/ui/controls/Toggle';
import { SectionList } from '@/ui/page/longLists';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { openEvent, openNewEvent, openQuickEvent } from '../form/openForm';
import { OccurrenceRow } from '../OccurrenceRow';
import { headingOf, TEXTS } from './eventsTexts';
import { QuickEntry } from './QuickEntry';
import { SavedLine } from './SavedLine';

/** Enough headings and rows to fill any window. A browser draws the others only while scrolling. */
const DRAWN_AT_FIRST = 40;

/**
 * Has the same fields as the object that `given` returns in this folder's `screen.ts`, so the two
 * must change together.
 */
interface EventsScreenProps {
  today: DateText;
  events: Event[];
  /** Whether to show the events of the device's other calendars, too. */
  systemOn: boolean;
}

/** What comes in the next weeks, day by day, and the ways to enter more. */
export function EventsScreen(props: EventsScreenProps) {
  const { wide } = useResponsive();
  const { styles: shared } = useTheme();
  const styles = useStyles(eventsStyles);
  // When the user comes back later, the line about the event saved last is gone.
  useEffect(() => () => setSavedLast(null), []);
  // As the header, the controls scroll away with the list. The two layouts have different trees,
  // so when the window changes from one to the other, `Controls` starts afresh and its fold is
  // closed again.
  if (!wide) return <Agenda {...props} header={<Controls {...props} />} />;
  return (
    <View style={styles.panes}>
      <ScrollView
        style={styles.left}
        contentContainerStyle={shared.content}
        keyboardShouldPersistTaps="handled"
      >
        <Controls {...props} />
      </ScrollView>
      <View style={styles.right}>
        <Agenda {...props} />
      </View>
    </View>
  );
}

interface AgendaProps extends EventsScreenProps {
  /**
   * Absent when the controls stand in the pane beside; the list then takes the `alone` padding at
   * its top.
   */
  header?: React.ReactElement;
}

function Agenda({ today, events, header }: AgendaProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(eventsStyles);
  const { styles: shared } = useTheme();
  const sync = useTexts(SYNC_TEXTS);
  const systemOccurrences = useDeviceCalendars((device) => device.occurrences);
  const unread = useDeviceCalendars((device) => device.unread);
  // True for null as well as for a list with entries, because `null?.length` is undefined and so
  // not 0. Only an empty list means that nothing is left unread. Until then a hint stands above
  // the list, and the text for an empty list is held back, since there may be events that aren't
  // known yet.
  const isUnread = unread?.length !== 0;
  const now = useApp((state) => state.now);
  // The near days come first, then what lies beyond them. Each date becomes the key of its
  // section, so the two parts must not name the same date.
  const days = [
    ...agendaAhead(events, systemOccurrences, now, AGENDA_DAYS),
    ...agendaLater(events, today),
  ];
  // An id alone can't be the key of a row: a repeating event has the same id on each of its days.
  // The date and the start are therefore added to it.
  return (
    <SectionList
      sections={days.map(({ date, occurrences }) => ({ key: date, date, data: occurrences }))}
      keyExtractor={({ event, date }) => `${event.id}:${date}:${event.start}`}
      contentContainerStyle={[shared.content, !header && styles.alone]}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      stickySectionHeadersEnabled
      initialNumToRender={DRAWN_AT_FIRST}
      windowSize={7}
      ListHeaderComponent={
        <>
          {header}
          {isUnread && <Text style={[shared.hint, styles.unread]}>{sync.unread(unread)}</Text>}
        </>
      }
      ListEmptyComponent={isUnread ? null : <Text style={styles.empty}>{t.empty}</Text>}
      renderSectionHeader={({ section: { date } }) => (
        <Text style={[shared.dayHeading, date === today && styles.today]} role="heading">
          {headingOf(date, today, lang)}
        </Text>
      )}
      renderItem={({ item }) => <Row {...item} />}
    />
  );
}

/** Drawn again only when something of its occurrence has changed. */
const Row = memo(function Row(item: AnyOccurrence) {
  // Occurrences from the device's calendars carry `system` and can't be opened here. For the
  // others the date goes along with the id, because the id doesn't tell which day of a series was
  // tapped.
  const onPress = 'system' in item ? undefined : () => openEvent(item.event.id, item.date);
  // The list spreads the occurrence into props, so `memo` compares its fields one by one. A new
  // object around the same fields doesn't draw the row again, although `Agenda` builds its days
  // anew each time.
  return <OccurrenceRow item={item} onPress={onPress} />;
});

/** On a phone, what is seldom needed is folded, so that the list below begins in sight. */
function Controls({ today, events, systemOn }: EventsScreenProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(eventsStyles);
  const { wide } = useResponsive();
  const [isOpen, setOpen] = useState(false);
  const written = useWritten();
  const savedId = useSavedLast();
  // Undefined if nothing was saved last, or if that event has since left the list; the line about
  // it is then not shown.
  const saved = events.find(({ id }) => id === savedId);
  const now = useApp((state) => state.now);
  const moment = localMoment(now);
  // The form opens with what is shown here, and so both count from the same minute.
  const read = written?.text.trim() ? parseQuickEvent(written.text, moment, written.typed) : null;
  // A reminder named in the sentence wins, even one of 0 minutes, since `??` only passes over null
  // and undefined. Without one, `neverRings` gives null, and otherwise the usual reminder is
  // filled in. The preview and the form both get this result.
  const event = read && {
    ...read,
    remind: read.remind ?? (read.neverRings ? null : usualRemind(read, now)),
  };
  // Shared by the button and the Enter key. Without a readable sentence the button opens an empty
  // form, while Enter does nothing, because `QuickEntry` passes `onEnter` on only when there is an
  // event.
  const add = () => {
    if (event && written) openQuickEvent(event, written.id, event.dayUnknown);
    else openNewEvent();
  };
  return (
    <View style={styles.controls}>
      <QuickEntry
        now={moment}
        text={written?.text ?? ''}
        event={event}
        isNew={events.length === 0}
        saved={saved && <SavedLine event={saved} today={today} />}
        onWrite={writeSentence}
        onEnter={add}
      />
      <Button title={event ? t.addWritten : t.add} icon="add" onPress={add} testID="events-add" />
      {!wide && (
        <View style={styles.more}>
          <Toggle
            title={systemCalendarSupported() ? t.otherCalendars : t.files}
            open={isOpen}
            onToggle={setOpen}
            testID="events-more"
          />
        </View>
      )}
      {(wide || isOpen) && <OtherCalendars systemOn={systemOn} />}
    </View>
  );
}

/** The ways in and out: calendar files, and the calendars of the device. */
function OtherCalendars({ systemOn }: Pick<EventsScreenProps, 'systemOn'>) {
  const t = useTexts(TEXTS);
  const styles = useStyles(eventsStyles);
  const { styles: shared } = useTheme();
  const denied = useDeviceCalendars((device) => device.denied === 'events');
  // Narrower than `isUnread` in `Agenda`: only null counts. Once there is a list, even one with
  // entries, the switch says that events are shown, and the hint above the agenda tells of the
  // rest.
  const isUnread = useDeviceCalendars((device) => device.unread === null);
  return (
    <>
      <FileButtons
        exportTitle={t.exportIcs}
        importTitle={t.importIcs}
        onExport={exportIcs}
        onImport={importIcs}
        testID="events"
      />
      {systemCalendarSupported() && (
        <TintedPressable
          role="switch"
          accessibilityState={{ checked: systemOn }}
          style={styles.system}
          onPress={toggleSystemEvents}
          testID="events-system"
        >
          <Text style={styles.systemTitle}>
            {systemOn && '✓ '}
            {systemOn && !isUnread ? t.systemOn : t.systemOff}
          </Text>
          <Text style={styles.systemHint}>{denied ? t.systemDenied : t.systemHint}</Text>
        </TintedPressable>
      )}
      <Text style={[shared.footnote, styles.footnote]}>{t.footnote}</Text>
    </>
  );
}

/**
 * The panes share the width as 1 to 1.15: at the full 1120 that is about 521 for the controls and
 * 599 for the agenda. The margin of -12 in `more` cancels the gap of 12 in `controls` on both
 * sides, so these two numbers belong together.
 */
const eventsStyles = sheetOf((c) => ({
  panes: { flex: 1, flexDirection: 'row', width: '100%', maxWidth: 1120, alignSelf: 'center' },
  left: { flex: 1 },
  right: { flex: 1.15 },
  // The first day's heading begins level with the pane beside it.
  alone: { paddingTop: 6 },
  // The day's heading below has a background: without this room it would cover the ring of the focus.
  controls: { gap: 12, paddingBottom: 4 },
  // The line's own height is distance enough.
  more: { marginVertical: -12 },
  footnote: { marginTop: 0 },
  system: {
    gap: 3,
    padding: 14,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  systemTitle: { fontSize: 14, fontWeight: '800', color: c.ink },
  systemHint: { fontSize: 12, lineHeight: 18, color: c.muted },
  unread: { marginTop: 12 },
  today: { color: c.brand },
  empty: { marginTop: 24, textAlign: 'center', fontSize: 14, color: c.muted },
}));
