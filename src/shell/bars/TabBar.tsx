/*
 * Draws the row of tabs and marks the one that is open. It keeps no state of its own: the parent
 * passes in the active key, a press hands the pressed key to onSelect, and the mark moves only
 * when the parent passes a new key. TAB_KEYS gives the order of the tabs, while TABS gives each
 * its words and icons.
 */
import type Ionicons from '@expo/vector-icons/Ionicons';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TAB_KEYS, type TabKey } from '@/core/navigation';
import { Pressable } from '@/ui/controls/Pressable';
import { useLang } from '@/ui/text/contexts';
import { Icon } from '@/ui/text/Icon';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';

type IconName = ComponentProps<typeof Ionicons>['name'];

/**
 * Record makes the compiler refuse a tab without an entry. The words lie under the codes that
 * useLang returns, so TABS[key][lang] finds them without a switch.
 */
const TABS: Record<TabKey, { zh: string; en: string; icon: IconName; outline: IconName }> = {
  home: { zh: '今日', en: 'Today', icon: 'today', outline: 'today-outline' },
  calendar: { zh: '万年历', en: 'Calendar', icon: 'calendar', outline: 'calendar-outline' },
  events: { zh: '日程', en: 'Events', icon: 'list', outline: 'list-outline' },
  tools: { zh: '工具', en: 'Tools', icon: 'apps', outline: 'apps-outline' },
  me: { zh: '我的', en: 'Me', icon: 'person-circle', outline: 'person-circle-outline' },
};

interface TabBarProps {
  /**
   * With null no key matches, so each tab is drawn muted and with its outline icon.
   */
  active: TabKey | null;
  onSelect: (key: TabKey) => void;
}

export function TabBar({ active, onSelect }: TabBarProps) {
  const lang = useLang();
  const { c, styles: shared } = useTheme();
  const styles = useStyles(tabStyles, 1.15);
  // The inset replaces the padding of 6 and isn't added to it: an inset of 34 gives 34, one of 0
  // gives 6.
  const { bottom } = useSafeAreaInsets();
  return (
    <View role="navigation">
      <View style={[styles.bar, { paddingBottom: Math.max(bottom, 6) }]} role="tablist">
        {TAB_KEYS.map((key) => {
          const selected = key === active;
          // Icon and label share this colour.
          const color = selected ? c.brand : c.muted;
          return (
            <Pressable
              key={key}
              style={[shared.ringInside, styles.item]}
              role="tab"
              accessibilityState={{ selected }}
              hitSlop={{ top: 6, bottom: 6 }}
              onPress={() => onSelect(key)}
              testID={`tab-${key}`}
            >
              <Icon name={selected ? TABS[key].icon : TABS[key].outline} size={22} color={color} />
              <Text style={[styles.label, { color }]}>{TABS[key][lang]}</Text>
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

const tabStyles = sheetOf((c) => ({
  bar: {
    flexDirection: 'row',
    paddingTop: 6,
    backgroundColor: c.bgRaised,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: c.line,
  },
  item: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center', gap: 2 },
  label: { fontSize: 11, fontWeight: '700' },
}));
