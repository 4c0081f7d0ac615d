import { View } from 'react-native';
import { dateText, timeText } from '@/base/dates';
import { open, openAlmanac, openTab } from '@/core/navigation';
import type { Settings } from '@/core/settings';
import { type Anniversary, labelOf, ownBirthday } from '@/daily/birthdays/anniversary';
import { type AnniversaryWithNext, withNextDates } from '@/daily/birthdays/nextAnniversary';
import { AnniversaryRow } from '@/daily/birthdays/screens/AnniversaryRow';
import { editAnniversary, openNewAnniversary } from '@/daily/birthdays/screens/form/openForm';
import { birthdays } from '@/daily/birthdays/screens/list/tool';
import { OwnBirthHint } from '@/daily/birthdays/screens/OwnBirthHint';
import { clockAt } from '@/daily/calendar/hours/standardTime';
import { OnThisDayCard } from '@/daily/calendar/screens/OnThisDayCard';
import { todayCard } from '@/daily/calendar/today';
import { SYNC_TEXTS, useDeviceCalendars } from '@/daily/events/actions/deviceCalendars';
import { agendaAhead } from '@/daily/events/agenda';
import type { Event } from '@/daily/events/event';
import { OccurrenceRow } from '@/daily/events/screens/OccurrenceRow';
import { privacy } from '@/shell/privacy/screen';
import { SearchEntry } from '@/shell/search/SearchEntry';
import { EmptyCard } from '@/ui/cards/EmptyCard';
import { Pressable } from '@/ui/controls/Pressable';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useResponsive } from '@/ui/theme/responsive';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { AlmanacSummary } from './AlmanacSummary';
import { BackupBanner } from './BackupBanner';
import { PersonalCard } from './PersonalCard';
import { TodayCard } from './TodayCard';

/** How many of the coming anniversaries are shown. */
const UPCOMING = 3;

const TEXTS = {
  zh: {
    todayEvents: '今天的日程',
    upcoming: '近期纪念日',
    upcomingEmpty: '还没有添加纪念日',
    forYou: '这里就会每天出现与你有关的内容。',
    addYear: (name: string) => `给「${name}」补上出生年份，`,
    privacy: '无需账号，数据只存在本机 · 隐私说明',
  },
  en: {
    todayEvents: 'Today',
    upcoming: 'Coming up',
    upcomingEmpty: 'No anniversaries yet',
    forYou: 'to see daily notes about you here.',
    addYear: (name: string) => `Add the birth year of “${name}” `,
    privacy: 'No account — everything stays on this device · Privacy',
  },
};

interface HomeScreenProps {
  now: Date;
  settings: Settings;
  events: readonly Event[];
  anniversaries: readonly Anniversary[];
  /** Set while the user is to be asked for a backup, with the days since the last one. */
  backup: { daysSince: number | null } | null;
}

/** Today at a glance, in both calendars, and what comes next. */
export function HomeScreen(props: HomeScreenProps) {
  const { styles: shared } = useTheme();
  const { wide } = useResponsive();
  const t = useTexts(TEXTS);
  const { sections, top } = useStyles(homeStyles);
  const today = dateText(props.now);
  const upcoming = withNextDates(props.anniversaries, today, UPCOMING);
  // On a phone, it would push the day's events below the edge of the screen.
  const backup = props.backup && <BackupBanner {...props.backup} />;
  return (
    <ScreenScroll wide>
      <View style={top}>
        <SearchEntry />
        {wide && backup}
      </View>
      <View style={wide ? shared.twoPane : sections}>
        <View style={[shared.cards, wide && shared.paneLeft]}>
          <Today {...props} upcoming={upcoming} />
          {!wide && <TodaysEvents {...props} />}
          {!wide && backup}
          <ForToday {...props} />
        </View>
        <View style={[sections, wide && shared.paneRight]}>
          {wide && <TodaysEvents {...props} />}
          <OnThisDayCard date={today} />
          <Upcoming upcoming={upcoming} />
        </View>
      </View>
      <Pressable onPress={() => open(privacy)} testID="home-privacy">
        <Text style={shared.privacy}>{t.privacy}</Text>
      </Pressable>
    </ScreenScroll>
  );
}

/** The card's facts are those of this minute; the sun's time is that of the user's place. */
function Today({ now, settings, upcoming }: HomeScreenProps & UpcomingProps) {
  const lang = useLang();
  const card = todayCard({
    ...settings,
    date: dateText(now),
    time: timeText(now),
    placeClock: clockAt(now, settings),
  });
  const todays = upcoming.filter(({ next }) => next.daysLeft === 0);
  // Who is saved by both calendars has both birthdays on one day every 19 years.
  const own = new Set(todays.map((item) => labelOf(item, lang)));
  return <TodayCard card={card} own={[...own]} placeName={settings.placeName} />;
}

/** They follow the date on a phone, and stand beside it where there is room. */
function TodaysEvents({ now, events }: HomeScreenProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(homeStyles);
  const sync = useTexts(SYNC_TEXTS);
  const { styles: shared } = useTheme();
  const others = useDeviceCalendars((device) => device.occurrences);
  const unread = useDeviceCalendars((device) => device.unread);
  const [today] = agendaAhead(events, others, now);
  if (!today && unread?.length === 0) return null;
  return (
    <View style={styles.rows}>
      <SectionTitle first>{t.todayEvents}</SectionTitle>
      {today?.occurrences.map((item) => (
        <OccurrenceRow
          key={`${item.event.id}:${item.event.start}`}
          item={item}
          onPress={() => openTab('events')}
        />
      ))}
      {unread?.length !== 0 && (
        <Text style={[shared.hint, styles.unread]}>{sync.unread(unread)}</Text>
      )}
    </View>
  );
}

/** What tradition says of the day: to the user, and to everybody. */
function ForToday(props: HomeScreenProps) {
  return (
    <>
      <Personal {...props} />
      {props.settings.showAlmanac && (
        <AlmanacSummary date={dateText(props.now)} onMore={openAlmanac} />
      )}
    </>
  );
}

/** What the day means to the user, or a hint at what the app needs to tell that. */
function Personal({ now, settings, anniversaries }: HomeScreenProps) {
  const t = useTexts(TEXTS);
  const self = ownBirthday(anniversaries, settings.selfId);
  if (!self) {
    return <OwnBirthHint anniversaries={anniversaries} reward={t.forYou} testID="home-setup" />;
  }
  if (self.startYear) {
    return <PersonalCard birthday={self} settings={settings} today={dateText(now)} />;
  }
  return (
    <EmptyCard
      text={t.addYear(self.name) + t.forYou}
      onPress={() => editAnniversary(self.id)}
      testID="home-setup"
    />
  );
}

interface UpcomingProps {
  /** The next birthdays and anniversaries. The clock leaves them as they are until the day is over. */
  upcoming: readonly AnniversaryWithNext[];
}

function Upcoming({ upcoming }: UpcomingProps) {
  const t = useTexts(TEXTS);
  const styles = useStyles(homeStyles);
  return (
    <View style={upcoming.length > 0 && styles.rows}>
      <SectionTitle first>{t.upcoming}</SectionTitle>
      {upcoming.map((item) => (
        <AnniversaryRow key={item.id} item={item} onPress={() => open(birthdays)} />
      ))}
      {upcoming.length === 0 && (
        <EmptyCard text={t.upcomingEmpty} onPress={openNewAnniversary} testID="home-add" />
      )}
    </View>
  );
}

const homeStyles = sheetOf(() => ({
  top: { gap: 16, marginBottom: 16 },
  sections: { gap: 24 },
  // The last row brings its own distance.
  rows: { marginBottom: -8 },
  unread: { marginBottom: 8 },
}));
