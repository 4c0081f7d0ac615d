import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { changeSettings } from '@/core/changeSettings';
import { titleOf } from '@/core/given';
import { goBack, openTab, topPlace } from '@/core/navigation';
import { useApp } from '@/core/state';
import { setPageTitle } from '@/platform/window/page';
import { Pressable } from '@/ui/controls/Pressable';
import { pageHeading } from '@/ui/page/pageHeading';
import { useA11y, useLang } from '@/ui/text/contexts';
import { LiveContext } from '@/ui/text/Live';
import { Text } from '@/ui/text/Text';
import { useShown } from '@/ui/text/useShown';
import { clausesOf, joined, Words } from '@/ui/text/Words';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles, useTheme } from '@/ui/theme/theme';

const TEXTS = {
  zh: { app: '岚书', subtitle: '真太阳时 · 节气农历 · 干支纪时', language: 'EN' },
  en: {
    app: 'Lanshu',
    subtitle: 'True solar time · Solar terms · Lunar calendar',
    language: '中文',
  },
};

/** The screen's main part is named by it. */
export const PAGE_TITLE = 'page-title';

const SIDES = 20;
/** What is left above and below a title of two lines. */
const ENDS = 9;

/** The bar on top: the brand at home, else the screen's title; and the other language. */
export function Header() {
  const lang = useLang();
  const styles = useStyles(headerStyles);
  const a11y = useA11y();
  const { top, right, left } = useSafeAreaInsets();
  // The bar's colour also lies behind the clock and the notch.
  const insets = {
    minHeight: 72 + top,
    paddingTop: ENDS + top,
    paddingBottom: ENDS,
    paddingLeft: SIDES + left,
    paddingRight: SIDES + right,
  };
  return (
    <View style={[styles.header, insets]} role="banner">
      <View style={styles.place}>
        <Place />
      </View>
      <Pressable
        style={styles.language}
        hitSlop={6}
        onPress={() => changeSettings({ lang: lang === 'zh' ? 'en' : 'zh' })}
        accessibilityLabel={a11y('EN，切换到英文', '中文: switch to Chinese')}
        testID="language"
      >
        <Text style={styles.languageText}>{TEXTS[lang].language}</Text>
      </Pressable>
    </View>
  );
}

/** Where the user is, and the way back. */
function Place() {
  const { c } = useTheme();
  const styles = useStyles(headerStyles);
  const a11y = useA11y();
  const lang = useLang();
  const title = useApp((state) => titleOf(topPlace(state), state));
  const isRoot = useApp((state) => state.stack.length === 1);
  const shown = useShown();
  const { app } = TEXTS[lang];
  const pageTitle = shown(title === undefined ? app : `${title} · ${app}`);
  useEffect(() => setPageTitle(pageTitle), [pageTitle]);

  if (title === undefined) {
    return (
      <Pressable style={styles.brand} onPress={() => openTab('home')}>
        <Image source={require('../../../assets/icon.png')} style={styles.brandIcon} />
        <View style={styles.brandTexts}>
          <Text style={styles.brandTitle} id={PAGE_TITLE}>
            {app}
          </Text>
          <View style={styles.brandSubtitle}>
            <Words words={clausesOf(TEXTS[lang].subtitle)} style={styles.brandClause} />
          </View>
        </View>
      </Pressable>
    );
  }
  // A title of several names breaks between them; in one text, Chinese breaks within a name.
  const names = title.split(' · ');
  const heading =
    names.length > 1 ? (
      <View style={[styles.names, isRoot && styles.rootTitle]} id={PAGE_TITLE} {...pageHeading}>
        <Words words={joined(names, '·')} style={styles.title} />
      </View>
    ) : (
      <Text
        style={[styles.title, isRoot && styles.rootTitle]}
        numberOfLines={2}
        role="heading"
        level={1}
        id={PAGE_TITLE}
      >
        {title}
      </Text>
    );
  // So phones say which screen has opened; in browsers its main part takes the focus.
  const told = <LiveContext value={true}>{heading}</LiveContext>;
  if (isRoot) return told;
  return (
    <View style={styles.back}>
      <Ionicons name="chevron-back" size={24} color={c.brand} aria-hidden />
      {told}
      {/* The button lies over both: screen readers find no heading within a button. */}
      <Pressable
        style={StyleSheet.absoluteFill}
        onPress={goBack}
        hitSlop={8}
        accessibilityLabel={a11y('返回', 'Back')}
        testID="back"
      />
    </View>
  );
}

const headerStyles = sheetOf((c) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    backgroundColor: c.bgRaised,
    borderBottomWidth: 1,
    borderBottomColor: c.line,
  },
  place: { flexShrink: 1 },
  brand: { flexDirection: 'row', alignItems: 'center', gap: 10, flexShrink: 1 },
  brandIcon: { width: 38, height: 38, borderRadius: 10 },
  brandTexts: { flexShrink: 1 },
  brandTitle: { fontSize: 20, lineHeight: 24, fontWeight: '700', color: c.ink },
  // The bar has room for two lines.
  brandSubtitle: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    maxHeight: 2 * Math.round(14 * c.fontScale),
    overflow: 'hidden',
  },
  brandClause: { fontSize: 11, lineHeight: 14, color: c.muted },
  back: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1, minHeight: 44 },
  title: {
    flexShrink: 1,
    fontSize: 20,
    // Browsers cut each line off at its height: a smaller one would lose the foot of a g.
    lineHeight: 26,
    fontWeight: '800',
    color: c.ink,
  },
  rootTitle: { marginLeft: 4 },
  names: {
    flexShrink: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    maxHeight: 2 * Math.round(26 * c.fontScale),
    overflow: 'hidden',
  },
  language: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 7,
    borderRadius: 999,
    borderWidth: 1,
    borderColor: c.lineStrong,
  },
  languageText: { fontSize: 14, fontWeight: '700', color: c.brand },
}));
