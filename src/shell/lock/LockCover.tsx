import { useEffect } from 'react';
import { Image, Keyboard, View } from 'react-native';
import { LOCK_TEXTS, liftLock } from '@/core/lock';
import { useApp } from '@/core/state';
import { Button } from '@/ui/controls/Button';
import { useTexts } from '@/ui/text/contexts';
import { Text } from '@/ui/text/Text';
import { sheetOf } from '@/ui/theme/styles';
import { useStyles } from '@/ui/theme/theme';

/** Lies over the whole window while the app is locked or out of sight. */
export function LockCover() {
  const styles = useStyles(coverStyles);
  const asks = useApp(({ locked, covered }) => locked && !covered);
  const { title, unlock } = useTexts(LOCK_TEXTS);
  // An open keyboard would lie over the cover, and write into the hidden field.
  useEffect(() => {
    if (asks) Keyboard.dismiss();
  }, [asks]);
  return (
    <View style={styles.cover} testID="lock-cover">
      <Image source={require('../../../assets/icon.png')} style={styles.icon} />
      {asks && (
        <>
          <Text style={styles.title}>{title}</Text>
          <Button title={unlock} onPress={liftLock} />
        </>
      )}
    </View>
  );
}

const coverStyles = sheetOf((c) => ({
  cover: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 18,
    backgroundColor: c.bg,
  },
  icon: { width: 84, height: 84, borderRadius: 20, opacity: 0.9 },
  title: { fontSize: 17, fontWeight: '800', color: c.ink },
}));
