import { isValidElement, type ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';
import { font } from '@/Themes/tokens';
import { useColors } from '../state/store';
import { mostScale } from './fitted';

/**
 * Text in the palette's main colour. It follows the phone's font size up to `mostScale`, for which rows have room. A
 * record that a server sends instead of a text draws nothing.
 */
export function AppText({ style, children, ...rest }: TextProps) {
  const { dark } = useColors();
  return (
    <Text maxFontSizeMultiplier={mostScale} {...rest} style={[{ color: dark, fontSize: font.body }, style]}>
      {drawable(children)}
    </Text>
  );
}

function drawable(child: ReactNode): ReactNode {
  if (Array.isArray(child)) return child.map(drawable);
  return typeof child !== 'object' || isValidElement(child) ? child : null;
}
