// Nearly every start shows the home screen, so its code comes with the first fetch.
import '@/shell/tabs/home/HomeScreen';
import { useEffect } from 'react';
import { Image, StatusBar, useColorScheme, useWindowDimensions, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';
import { isTabKey, openTab, topPlace } from '@/core/navigation';
import { screenOf } from '@/core/screen';
import { fontStep } from '@/core/settings';
import { useApp } from '@/core/state';
import { wantsTraditional } from '@/core/texts';
import { setPageDark } from '@/platform/window/page';
import { GlossaryProvider } from '@/ui/glossary/GlossaryProvider';
import { AboveKeyboard } from '@/ui/page/AboveKeyboard';
import { LangContext, ScriptContext } from '@/ui/text/contexts';
import { isDarkPalette, type Palette, paletteFor } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import { ThemeProvider } from '@/ui/theme/theme';
import { DialogHost } from '@/ui/windows/DialogHost';
import { CoverContext, UnderCover } from '@/ui/windows/UnderCover';
import { Header } from './bars/Header';
import { TabBar } from './bars/TabBar';
import { LockCover } from './lock/LockCover';
import { startReactions } from './reactions';
import { Screens } from './stack/Screens';

/**
 * Browsers don't tell their insets in advance, and without any the first picture would wait until
 * they are measured.
 */
const UNMEASURED = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * Starts the app's reactions once, on mounting, whether or not the state is ready. What
 * startReactions returns serves React as the cleanup. The provider stands outside the content
 * because the header and the pages read their insets from it.
 */
export default function App() {
  useEffect(startReactions, []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? UNMEASURED}>
      <AppContent />
    </SafeAreaProvider>
  );
}

/**
 * Shows the splash until the state is ready. The palette is worked out above that choice, so the
 * splash, the status bar and the loaded app agree on their colours.
 */
function AppContent() {
  const ready = useApp((state) => state.ready);
  const palette = usePalette();
  const isDark = isDarkPalette(palette);
  // Runs again only when light turns to dark or back, not at each change of accent or font size.
  useEffect(() => setPageDark(isDark), [isDark]);
  return (
    <>
      <StatusBar barStyle={isDark ? 'light-content' : 'dark-content'} />
      {ready ? <LoadedApp palette={palette} /> : <Splash palette={palette} />}
    </>
  );
}

/**
 * Lays out the loaded app: header, screens and tab bar lie within UnderCover, the dialogs beside
 * it, and the cover comes last so that it is drawn over them. The contexts for script, language
 * and theme enclose all of it, the cover included.
 */
function LoadedApp({ palette }: { palette: Palette }) {
  const lang = useApp((state) => state.settings.lang);
  // Wanting traditional characters isn't enough: until traditionalReady is set, the script stays
  // 'hans'.
  const isTraditional = useApp(
    ({ settings, traditionalReady }) => traditionalReady && wantsTraditional(settings),
  );
  const isLocked = useApp((state) => state.locked);
  // The cover shows for either reason, but only a real lock is passed on as isLocked. An app that
  // is merely covered gets the cover with isLocked false.
  const isHidden = useApp((state) => state.locked || state.covered);
  // A form on top takes the tab bar's place, so the safe area must then keep the bottom edge free
  // itself.
  const isForm = useApp((state) => screenOf(topPlace(state).screen).isForm);
  // The bottom of the stack, not its top: a tab stays marked while other screens lie over it. If
  // the first screen is no tab, none is marked.
  const first = useApp((state) => state.stack[0].screen);
  const styles = appStyles(palette);
  // One element serves twice: it is drawn below and also handed down through CoverContext. Null
  // means that nothing is hidden.
  const cover = isHidden ? { drawn: <LockCover />, isLocked } : null;

  return (
    <ScriptContext value={isTraditional ? 'hant' : 'hans'}>
      <LangContext value={lang}>
        <ThemeProvider palette={palette}>
          <CoverContext value={cover}>
            <GlossaryProvider>
              <UnderCover style={styles.page}>
                <Header />
                <AboveKeyboard>
                  <SafeAreaView
                    style={styles.page}
                    edges={isForm ? ['left', 'right', 'bottom'] : ['left', 'right']}
                  >
                    <Screens />
                  </SafeAreaView>
                </AboveKeyboard>
                {!isForm && (
                  <TabBar
                    active={isTabKey(first) ? first : null}
                    onSelect={(key) => openTab(key)}
                  />
                )}
              </UnderCover>
              <DialogHost />
            </GlossaryProvider>
            {cover?.drawn}
          </CoverContext>
        </ThemeProvider>
      </LangContext>
    </ScriptContext>
  );
}

function Splash({ palette }: { palette: Palette }) {
  const styles = appStyles(palette);
  return (
    <View style={[styles.page, styles.splash]}>
      <Image source={require('../../assets/icon.png')} style={styles.splashIcon} />
    </View>
  );
}

/**
 * Joins the user's choices with the device's: its font scale goes into the step, its colour scheme
 * into the palette. A device that names no scheme counts as light. A change in any of them draws
 * the app anew.
 */
function usePalette(): Palette {
  const { scheme, fontScale, accent } = useApp((state) => state.settings);
  const scale = fontStep(fontScale, useWindowDimensions().fontScale);
  return paletteFor(scheme, useColorScheme() === 'dark', scale, accent);
}

const appStyles = sheetOf((c) => ({
  page: { flex: 1, backgroundColor: c.bg },
  splash: { alignItems: 'center', justifyContent: 'center' },
  splashIcon: { width: 84, height: 84, borderRadius: 20, opacity: 0.9 },
}));
