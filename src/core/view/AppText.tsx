import { Text, type TextProps } from 'react-native';
import { font } from '@/Themes/tokens';
import { useColors } from '../state/store';

/** Text in the palette's main colour that follows the phone's font size as far as a row can bear it. */
export function AppText({ style, ...rest }: TextProps) {
  const { dark } = useColors();
  return <Text maxFontSizeMultiplier={1.3} {...rest} style={[{ color: dark, fontSize: font.body }, style]} />;
}
