/*
 * Draws the whole settings page, from the city and the language down to the backup. Values are
 * read from the app state and each control writes back through changeSettings or an action of its
 * own, so the page holds no copy that could go stale. Sections that depend on the device, such as
 * its calendars and the app lock, are left out where they are not supported. A page opened at a
 * certain part hands its scroll view to the StartHere around that part.
 */
import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import { changeSettings } from '@/core/changeSettings';
import { toggleAppLock } from '@/core/lock';
import { open } from '@/core/navigation';
import type { Page } from '@/core/screen';
import { FONT_SCALES, type Settings } from '@/core/settings';
import { useApp } from '@/core/state';
import { ZHAI_KINDS } from '@/daily/calendar/festivals/faithDays';
import { solarTime } from '@/daily/calendar/screens/solartime/tool';
import {
  SYNC_TEXTS,
  toggleSync,
  toggleSystemEvents,
  useDeviceCalendars,
} from '@/daily/events/actions/deviceCalendars';
import { systemCalendarSupported } from '@/daily/events/device/systemCalendar';
import { appLockSupported } from '@/platform/authentication';
import { Pressable } from '@/ui/controls/Pressable';
import { useCityName } from '@/ui/forms/cities/useCityName';
import { Segment } from '@/ui/forms/Segment';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { StartHere } from '@/ui/page/StartHere';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useShown } from '@/ui/text/useShown';
import { ACCENTS, isDarkPalette, paletteFor } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { BackupSettings } from './BackupSettings';
import { Note, Switch } from './controls';
import { ReminderSettings } from './ReminderSettings';
import { TEXTS } from './texts';

interface SettingsScreenProps {
  remindersOn: boolean;
  /**
   * The part to begin at. The same four names are listed in the declaration of this screen, and
   * both lists have to change together.
   */
  page: Page<{ part?: 'reminders' | 'calendars' | 'lock' | 'backup' }>;
}

/** The preferences. Each press changes the one field that it names. */
export function SettingsScreen({ remindersOn, page }: SettingsScreenProps) {
  const lang = useLang();
  const t = useTexts(TEXTS);
  // Gives a function that turns the stored place name into the one to show. An empty result is
  // drawn as a dash.
  const cityName = useCityName();
  const styles = useStyles(settingsStyles);
  const settings = useApp((state) => state.settings);
  // Shared by the StartHere wrappers below, which need the scroll view that they sit in.
  const scroll = useRef<ScrollView>(null);
  // Without a part, no wrapper is chosen. The same happens for 'calendars' or 'lock' on a device
  // where that section is not drawn.
  const { part } = page.at;
  // Joins two settings into the one key that the control knows: lang 'zh' with script 'hant' gives
  // 'zh-hant'. English has no script, so the stored one is passed over.
  const language = settings.lang === 'en' ? 'en' : (`zh-${settings.script}` as const);
  return (
    <ScreenScroll ref={scroll}>
      <Pressable style={styles.city} onPress={() => open(solarTime)} testID="settings-city">
        <Text style={styles.cityLabel}>{t.city}</Text>
        <Text style={styles.cityName}>{`${cityName(settings.placeName) || '—'} ›`}</Text>
      </Pressable>
      <Note>{t.cityNote}</Note>
      <Segment
        label={t.language}
        value={language}
        options={[
          ['zh-hans', '简体中文'],
          ['zh-hant', '繁體中文'],
          ['en', 'English'],
        ]}
        onChange={(key) => changeSettings(LANGUAGES[key])}
        testID="settings-language"
      />
      <Segment
        label={t.appearance}
        value={settings.scheme}
        options={[
          ['system', t.appearanceSystem],
          ['light', t.appearanceLight],
          ['dark', t.appearanceDark],
        ]}
        onChange={(scheme) => changeSettings({ scheme })}
        testID="settings-scheme"
      />
      <Accents />
      <Segment
        label={t.font}
        value={settings.fontScale}
        options={FONT_SCALES.map((scale, index) => [scale, t.fontScales[index] ?? ''])}
        onChange={(fontScale) => changeSettings({ fontScale })}
        testID="settings-font"
      />
      <Note>{t.fontNote}</Note>
      <Segment
        label={t.weekStart}
        value={settings.weekStart}
        options={[
          [0, t.weekStartSunday],
          [1, t.weekStartMonday],
        ]}
        onChange={(weekStart) => changeSettings({ weekStart })}
        testID="settings-week-start"
      />
      <Shown field="showWeekNumbers" label={t.weekNumbers} />
      <Shown field="showFaith" label={t.faith} />
      <Note>{t.faithNote(ZHAI_KINDS[settings.zhaiKind][lang])}</Note>
      <StartHere scroll={scroll} when={part === 'reminders'}>
        <ReminderSettings remindersOn={remindersOn} />
      </StartHere>
      {systemCalendarSupported() && (
        <StartHere scroll={scroll} when={part === 'calendars'}>
          <DeviceCalendars />
        </StartHere>
      )}
      {appLockSupported() && (
        <StartHere scroll={scroll} when={part === 'lock'}>
          <Switch label={t.lock} on={settings.appLock} onToggle={toggleAppLock} />
          <Note>{t.lockNote}</Note>
        </StartHere>
      )}
      <StartHere scroll={scroll} when={part === 'backup'}>
        <BackupSettings />
      </StartHere>
    </ScreenScroll>
  );
}

/**
 * The way back from a key of the control to the settings. English leaves the script alone: whoever
 * goes from 'zh-hant' to 'en' still has 'hant' stored. A new language needs an entry here, an
 * option in the control and a case in the key that is built from the settings.
 */
const LANGUAGES: Record<'zh-hans' | 'zh-hant' | 'en', Partial<Settings>> = {
  'zh-hans': { lang: 'zh', script: 'hans' },
  'zh-hant': { lang: 'zh', script: 'hant' },
  en: { lang: 'en' },
};

/**
 * Two switches that each need the device's consent. The handlers are passed on directly, and the
 * switches follow the settings, so a press that changes no setting leaves them where they were.
 */
function DeviceCalendars() {
  const t = useTexts(TEXTS);
  const sync = useTexts(SYNC_TEXTS);
  const { syncToSystem, showSystemEvents } = useApp((state) => state.settings);
  // An empty status gives way to the general note about copying.
  const status = useDeviceCalendars((device) => device.syncStatus);
  // Tells which of the two requests was refused: 'copy' belongs to the first switch and 'events'
  // to the second, so a refusal is explained only under the switch that it concerns.
  const denied = useDeviceCalendars((device) => device.denied);
  // Only null counts, not another empty value. It comes before a refusal: if both hold, the note
  // says that the calendars are unread.
  const isUnread = useDeviceCalendars((device) => device.unread === null);
  return (
    <>
      <Switch label={t.sync} on={syncToSystem} onToggle={toggleSync} />
      <Note>{denied === 'copy' ? sync.denied : status || t.syncNote}</Note>
      <Switch label={t.system} on={showSystemEvents} onToggle={toggleSystemEvents} />
      {(denied === 'events' || isUnread) && (
        <Note>{isUnread ? sync.unread(null) : sync.denied}</Note>
      )}
    </>
  );
}

/**
 * A choice between off and on for one setting. The control hands over the value that was picked,
 * so it is stored directly and not worked out by reversing the old one.
 */
function Shown({ field, label }: { field: 'showWeekNumbers' | 'showFaith'; label: string }) {
  const t = useTexts(TEXTS);
  const value = useApp((state) => state.settings[field]);
  return (
    <Segment
      label={label}
      value={value}
      options={[
        [false, t.off],
        [true, t.on],
      ]}
      onChange={(shown) => changeSettings({ [field]: shown })}
    />
  );
}

/**
 * A row of colours of which one is chosen. It is built from plain buttons, so the roles and the
 * checked state are set by hand for screen readers.
 */
function Accents() {
  const lang = useLang();
  // The group's label is a plain attribute and not drawn by Text, so it is put through this
  // function here.
  const shown = useShown();
  const { c, styles: shared } = useTheme();
  const styles = useStyles(settingsStyles);
  const chosen = useApp((state) => state.settings.accent);
  // Read from the colours in use and not from the setting, because the setting may be 'system',
  // which doesn't say whether the page is light or dark now.
  const scheme = isDarkPalette(c) ? 'dark' : 'light';
  return (
    <View style={shared.field}>
      <Text style={shared.label}>{TEXTS[lang].accent}</Text>
      <View style={styles.accents} role="radiogroup" aria-label={shown(TEXTS[lang].accent)}>
        {ACCENTS.map((accent) => {
          // Compared with the stored id, so the mark moves only once the setting has changed.
          const checked = accent.id === chosen;
          // Builds the palette that this accent would give and takes its brand colour. Each dot so
          // shows its own accent in the present scheme, not the colour that is chosen.
          const { brand } = paletteFor(scheme, false, 1, accent.id);
          return (
            <Pressable
              key={accent.id}
              role="radio"
              accessibilityState={{ checked }}
              style={[styles.accent, checked && styles.accentChosen]}
              onPress={() => changeSettings({ accent: accent.id })}
              testID={`accent-${accent.id}`}
            >
              <View style={[styles.dot, { backgroundColor: brand }]} />
              <Text style={[styles.accentName, checked && styles.accentNameChosen]}>
                {accent[lang]}
              </Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The border of an accent is 2 wide whether it is chosen or not, and only its colour changes, so
 * the row doesn't shift at a press. Heights are minimums, which leaves room for larger text. The
 * dot's radius is half its width of 18, which makes it a circle.
 */
const settingsStyles = sheetOf((c) => ({
  city: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    marginBottom: 14,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  cityLabel: { flexShrink: 1, fontSize: 15, fontWeight: '800', color: c.ink },
  // Stays in one piece beside a long label.
  cityName: { flexShrink: 0, maxWidth: '60%', fontSize: 15, fontWeight: '700', color: c.brand },
  accents: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  accent: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 14,
    borderRadius: 22,
    borderWidth: 2,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  accentChosen: { borderColor: c.brand },
  dot: { width: 18, height: 18, borderRadius: 9 },
  accentName: { fontSize: 14, fontWeight: '700', color: c.inkSoft },
  accentNameChosen: { color: c.brand },
}));
