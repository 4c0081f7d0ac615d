import type { StyleProp, TextStyle } from 'react-native';
import { useTheme } from '../theme/theme';
import { useLang } from './contexts';
import { Text } from './Text';

interface InChineseProps {
  /** What the reader will find, where "texts" says too little. */
  what?: string;
  style?: StyleProp<TextStyle>;
}

/** Tells readers of the English app that the texts which follow are in Chinese. */
export function InChinese({ what = 'The texts below are', style }: InChineseProps) {
  const { styles: shared } = useTheme();
  if (useLang() !== 'en') return null;
  return <Text style={[shared.fieldHint, { marginTop: 0 }, style]}>{`${what} in Chinese.`}</Text>;
}
