import { useEffect } from 'react';
import { Image, StatusBar, useColorScheme, useWindowDimensions, View } from 'react-native';
import {
  initialWindowMetrics,
  SafeAreaProvider,
  SafeAreaView,
} from 'react-native-safe-area-context';
import { goTab } from '@/app/navigation';
import { useRoot } from '@/app/state';
import { fontStep } from '@/settings/settings';
import { AboveKeyboard } from '@/ui/AboveKeyboard';
import { GlossaryProvider } from '@/ui/glossary/GlossaryProvider';
import { LangContext, ScriptContext } from '@/ui/text/contexts';
import { isDarkPalette, type Palette, paletteFor } from '@/ui/theme/palette';
import { sheetOf } from '@/ui/theme/styles';
import { ThemeProvider } from '@/ui/theme/theme';
import { DialogHost } from '@/ui/windows/DialogHost';
import { CoverContext } from '@/ui/windows/Modal';
import { Header } from './bars/Header';
import { TabBar } from './bars/TabBar';
import { scriptOf, topScreen } from './derived';
import { LockCover } from './lock/LockCover';
import { startReactions } from './reactions';
import { isTabKey } from './screenKeys';
import { Screens } from './screens/Screens';
import { SCREENS } from './screens/table';

/** Browsers tell no insets ahead, and without any the first picture would wait for their measure. */
const UNMEASURED = {
  frame: { x: 0, y: 0, width: 0, height: 0 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export default function App() {
  useEffect(startReactions, []);
  return (
    <SafeAreaProvider initialMetrics={initialWindowMetrics ?? UNMEASURED}>
      <AppContent />
    </SafeAreaProvider>
  );
}

function AppContent() {
  const ready = useRoot((state) => state.ready);
  const palette = usePalette();
  return (
    <>
      <StatusBar barStyle={isDarkPalette(palette) ? 'light-content' : 'dark-content'} />
      {ready ? <LoadedApp palette={palette} /> : <Splash palette={palette} />}
    </>
  );
}

function LoadedApp({ palette }: { palette: Palette }) {
  const lang = useRoot((state) => state.settings.lang);
  const script = useRoot(scriptOf);
  const hidden = useRoot((state) => state.locked || state.covered);
  const top = useRoot(topScreen);
  const first = useRoot((state) => state.stack[0]);
  const styles = appStyles(palette);
  const { isForm } = SCREENS[top];
  const cover = hidden ? <LockCover palette={palette} /> : null;

  return (
    <ScriptContext value={script}>
      <LangContext value={lang}>
        <ThemeProvider palette={palette}>
          <CoverContext value={cover}>
            <GlossaryProvider palette={palette}>
              <View
                style={styles.page}
                aria-hidden={hidden}
                importantForAccessibility={hidden ? 'no-hide-descendants' : 'auto'}
              >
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
                    lang={lang}
                    palette={palette}
                    active={isTabKey(first) ? first : null}
                    onSelect={goTab}
                  />
                )}
              </View>
              <DialogHost palette={palette} />
            </GlossaryProvider>
            {cover}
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

function usePalette(): Palette {
  const { scheme, fontScale, accent } = useRoot((state) => state.settings);
  const scale = fontStep(fontScale, useWindowDimensions().fontScale);
  return paletteFor(scheme, useColorScheme() === 'dark', scale, accent);
}

const appStyles = sheetOf((c) => ({
  page: { flex: 1, backgroundColor: c.bg },
  splash: { alignItems: 'center', justifyContent: 'center' },
  splashIcon: { width: 84, height: 84, borderRadius: 20, opacity: 0.9 },
}));
