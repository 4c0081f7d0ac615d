import { Component, type ReactNode, useEffect, useState } from 'react';
import { View } from 'react-native';
import { NOT_LOADED, NotLoaded } from '@/base/lateModule';
import { givenTo } from '@/core/given';
import { closePlace, editPlace } from '@/core/navigation';
import { loadRecord } from '@/core/records';
import { screenOf } from '@/core/screen';
import { type Place, useApp } from '@/core/state';
import { Button } from '@/ui/controls/Button';
import { Kept } from '@/ui/page/Kept';
import { useA11y, useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { useTheme } from '@/ui/theme/theme';
import { useQuietModule } from '@/ui/timing/useModule';
import { useOpeningFocus, useReturnFocus } from '@/ui/windows/returnFocus';
import { PAGE_TITLE } from '../bars/Header';
import { Loading } from './Loading';
import { RecordTrouble } from './RecordTrouble';

/**
 * Draws the screen on top. Those below it are kept out of sight and at rest, so that the way back
 * leads to the place in a long list that was left.
 */
export function Screens() {
  const stack = useApp((state) => state.stack);
  return stack.map((place, depth) => (
    <Kept key={place.id} shown={depth === stack.length - 1}>
      <PlaceView place={place} isOpened={depth > 0} />
    </Kept>
  ));
}

function PlaceView({ place, isOpened }: { place: Place; isOpened: boolean }) {
  // The way back also leads to the row or tile that was pressed.
  useReturnFocus(isOpened);
  return (
    <View style={PAGE} role="main" aria-labelledby={PAGE_TITLE}>
      <Guard>
        <Screen place={place} />
      </Guard>
    </View>
  );
}

const PAGE = { flex: 1 };

/** Draws a screen with what it is given; again when the app has something else to give. */
function Screen({ place }: { place: Place }) {
  const now = useApp((state) => state.now);
  const settings = useApp((state) => state.settings);
  const records = useApp((state) => state.records);
  const [failure, setFailure] = useState<Error>();
  const Drawn = useQuietModule(screenOf(place.screen).component, setFailure);
  const { given, reads } = givenTo(place, { now, settings, records });
  const missing = reads.filter(({ key }) => !records[key]);
  useEffect(() => {
    for (const record of missing) void loadRecord(record);
  });
  const isLoading = !Drawn || missing.length > 0;
  useOpeningFocus(!isLoading);
  if (failure) throw failure;
  if (isLoading) return <Loading />;
  const { id, at } = place;
  const page = {
    at,
    edit: (changed: object) => editPlace(id, changed),
    close: () => closePlace(id),
  };
  return (
    <>
      <RecordTrouble troubles={reads.map(({ key }) => records[key]?.trouble)} />
      <Drawn {...given} page={page} />
    </>
  );
}

/** Keeps the bars in reach when a screen can't be drawn, as when its code can't be fetched. */
class Guard extends Component<{ children: ReactNode }, { failure: Error | null }> {
  state = { failure: null };

  static getDerivedStateFromError(failure: Error) {
    return { failure };
  }

  render() {
    const { failure } = this.state;
    if (!failure) return this.props.children;
    return <Failed failure={failure} onRetry={() => this.setState({ failure: null })} />;
  }
}

function Failed({ failure, onRetry }: { failure: Error; onRetry: () => void }) {
  const notLoaded = useTexts(NOT_LOADED);
  const { styles: shared } = useTheme();
  const a11y = useA11y();
  return (
    <View style={[shared.content, { gap: 16 }]}>
      <Text style={shared.paragraph}>
        {failure instanceof NotLoaded
          ? notLoaded.message
          : a11y(
              '这一页没能打开。你的数据都还在，再试一次就好。',
              'This page could not be opened. Your data is safe; please try again.',
            )}
      </Text>
      <Button title={a11y('再试一次', 'Try again')} onPress={onRetry} />
    </View>
  );
}
