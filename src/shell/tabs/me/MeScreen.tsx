/*
 * Draws the personal page from its props and the language and theme contexts: a card for the
 * user's own birthday on top, tiles that open other screens below it, and a version line at the
 * foot. The card needs an own entry among the anniversaries and that entry's next date counted
 * from today; without them a hint takes its place. Each tap goes through open with a screen's
 * declaration, and the birthday card adds the entry's id. The page holds no state of its own, so
 * it changes only when its props or contexts do.
 */
import { View } from 'react-native';
import type { DateText } from '@/base/dates';
import { open } from '@/core/navigation';
import { isScreen } from '@/core/screen';
import { type Anniversary, ownBirthday } from '@/daily/birthdays/anniversary';
import { withNextDates } from '@/daily/birthdays/nextAnniversary';
import { ANNIVERSARY_TEXTS } from '@/daily/birthdays/screens/anniversaryTexts';
import { birthDetail } from '@/daily/birthdays/screens/detail/screen';
import { birthdays } from '@/daily/birthdays/screens/list/tool';
import { OwnBirthHint } from '@/daily/birthdays/screens/OwnBirthHint';
import { countdown } from '@/daily/countdown/screens/screen';
import { widgetGuide } from '@/daily/widgets/screens/screen';
import { historyScreen } from '@/lore/history/screens/screen';
import { privacy } from '@/shell/privacy/screen';
import { settingsScreen } from '@/shell/settings/screen';
import { Tile } from '@/ui/cards/Tile';
import { Pressable } from '@/ui/controls/Pressable';
import { ScreenScroll } from '@/ui/page/ScreenScroll';
import { SectionTitle } from '@/ui/page/SectionTitle';
import { useLang, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';
import { version } from '../../../../package.json';

/**
 * Both languages carry the same keys, since the component reads t by key whichever language it
 * got. The about lines are put together once, when the module loads, with the version taken from
 * package.json.
 */
const TEXTS = {
  zh: {
    self: '我的生辰',
    selfNone: '就能看自己的档案。',
    selfOpen: '看我的档案 ›',
    birthdays: '生日与纪念日',
    birthdaysText: (count: number) => `${count} 条`,
    history: '我的记录',
    historyText: (count: number) => `起卦、奇门、灵签、称骨、合婚 · ${count} 条`,
    widgets: '桌面小组件',
    widgetsText: '主屏幕与锁屏小组件：怎么添加、长什么样',
    countdown: '倒数日',
    countdownText: '挑几件事，看还有几天',
    settings: '设置',
    settingsText: '城市、外观、周起始日、提醒、备份',
    privacy: '隐私说明',
    privacyText: '无需账号，数据只存在本机',
    about: `岚书 ${version} · 免费、离线、无账号`,
  },
  en: {
    self: 'My birth profile',
    selfNone: 'to see your own profile.',
    selfOpen: 'Open my profile ›',
    birthdays: 'Birthdays & anniversaries',
    // The bare number is enough because the tile's title already names what is counted: three
    // entries give "3", where the Chinese adds a measure word, "3 条".
    birthdaysText: (count: number) => `${count}`,
    history: 'History',
    historyText: (count: number) => `Casts, lots, bone weight, compatibility · ${count}`,
    widgets: 'Widgets',
    widgetsText: 'Home and Lock Screen widgets: how to add them',
    countdown: 'Countdown',
    countdownText: 'The days until what matters to you',
    settings: 'Settings',
    settingsText: 'City, appearance, week start, alerts, backup',
    privacy: 'Privacy',
    privacyText: 'No account — everything stays on this device',
    about: `Lanshu ${version} · free, offline, no account`,
  },
};

interface MeScreenProps {
  /**
   * The days left are worked out from this day, so they are as current as this prop.
   */
  today: DateText;
  /**
   * Handed to ownBirthday as it is, null included; if no entry comes back, the hint is drawn.
   */
  selfId: string | null;
  /**
   * The whole list and not just the own entry: its length is the count on the birthdays tile, and
   * the hint receives it too.
   */
  anniversaries: readonly Anniversary[];
  historyCount: number;
}

/** The user's own birthday, their lists, and what the app can be told. */
export function MeScreen({ today, selfId, anniversaries, historyCount }: MeScreenProps) {
  // Needed beside t because ANNIVERSARY_TEXTS is indexed by the language directly.
  const lang = useLang();
  const t = useTexts(TEXTS);
  const styles = useStyles(meStyles);
  const { styles: shared } = useTheme();
  const own = ownBirthday(anniversaries, selfId);
  // withNextDates works on lists, so the one birthday is wrapped on the way in and taken out again
  // as the first result. Without an own birthday the list is empty, self is undefined and the hint
  // is chosen below.
  const [self] = withNextDates(own ? [own] : [], today);
  return (
    <ScreenScroll>
      <SectionTitle first>{t.self}</SectionTitle>
      {self ? (
        <Pressable
          style={styles.self}
          onPress={() => open(birthDetail, { id: self.id })}
          testID="me-self"
        >
          <Text style={styles.name}>{self.name}</Text>
          <Text style={styles.days}>{ANNIVERSARY_TEXTS[lang].daysLeft(self.next.daysLeft)}</Text>
          <Text style={styles.link}>{t.selfOpen}</Text>
        </Pressable>
      ) : (
        <OwnBirthHint anniversaries={anniversaries} reward={t.selfNone} testID="me-setup" />
      )}
      <View style={styles.tiles}>
        <Tile
          icon="gift-outline"
          title={t.birthdays}
          text={t.birthdaysText(anniversaries.length)}
          onPress={() => open(birthdays)}
          testID="me-anniversary"
        />
        <Tile
          icon="time-outline"
          title={t.history}
          text={t.historyText(historyCount)}
          onPress={() => open(historyScreen)}
          testID="me-history"
        />
        {isScreen(widgetGuide.key) && (
          <Tile
            icon="apps-outline"
            title={t.widgets}
            text={t.widgetsText}
            onPress={() => open(widgetGuide)}
            testID="me-widget"
          />
        )}
        <Tile
          icon="hourglass-outline"
          title={t.countdown}
          text={t.countdownText}
          onPress={() => open(countdown)}
          testID="me-countdown"
        />
        <Tile
          icon="settings-outline"
          title={t.settings}
          text={t.settingsText}
          onPress={() => open(settingsScreen)}
          testID="me-settings"
        />
        <Tile
          icon="shield-checkmark-outline"
          title={t.privacy}
          text={t.privacyText}
          onPress={() => open(privacy)}
          testID="me-privacy"
        />
      </View>
      <Text style={shared.privacy}>{t.about}</Text>
    </ScreenScroll>
  );
}

/**
 * Colours come from the palette passed in as c, so the card follows the theme. In the card, the
 * gap of 4 and the link's top margin of 6 add up to 10 between the days left and the link.
 */
const meStyles = sheetOf((c) => ({
  self: {
    gap: 4,
    padding: 16,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: c.line,
    backgroundColor: c.card,
  },
  name: { fontSize: 17, fontWeight: '800', color: c.ink },
  days: { fontSize: 13, color: c.muted },
  link: { marginTop: 6, fontSize: 13, fontWeight: '800', color: c.brand },
  tiles: { gap: 10, marginTop: 24 },
}));
