import { useEffect, useState } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { useTheme } from '@/ui/theme/theme';

/** A screen usually comes before anyone could read this. */
const PATIENCE_MS = 300;

/** Stands in for a screen whose code is on its way. */
export function Loading() {
  const { c } = useTheme();
  const [late, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setLate, PATIENCE_MS, true);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={{ flex: 1, justifyContent: 'center' }} role="progressbar">
      {late && <ActivityIndicator color={c.brand} />}
    </View>
  );
}
