import { View } from 'react-native';
import { Button } from '@/ui/Button';
import type { ScreenProps } from '@/ui/theme/screen';
import { shareMessage } from '../actions/shareMessage';

const TEXTS = { zh: { share: '分享' }, en: { share: 'Share' } };

interface ShareRowProps extends Pick<ScreenProps, 'lang'> {
  /** Builds what is shared, once it is asked for. */
  text: () => string | Promise<string>;
  testID: string;
}

/** Stands under a reading and shares it as text. */
export function ShareRow({ lang, text, testID }: ShareRowProps) {
  return (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      <Button
        title={TEXTS[lang].share}
        kind="ghost"
        icon="share-outline"
        onPress={() => shareMessage(text)}
        style={{ flex: 1 }}
        testID={testID}
      />
    </View>
  );
}
