import { useState } from 'react';
import { StyleSheet, type TextProps } from 'react-native';
import { font } from '@/Themes/tokens';
import { AppText } from './AppText';
import { fittedSize, useLetterScale } from './fitted';

interface Props extends Pick<TextProps, 'numberOfLines' | 'style'> {
  children: string | number | null | undefined;
}

/**
 * Text that gets a smaller font before a number or a word in it breaks (see `fittedSize`): an amount may have ten
 * digits, and only a quarter of a phone's width. The view is as wide as its parent, not as its text.
 */
export function FittedText({ style, children, numberOfLines }: Props) {
  const [width, setWidth] = useState<number>();
  const scale = useLetterScale();
  const { fontSize = font.body } = StyleSheet.flatten(style) ?? {};
  const size = width && fittedSize(String(children ?? ''), fontSize * scale, width) / scale;
  return (
    <AppText
      numberOfLines={numberOfLines}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={[styles.text, style, size ? { fontSize: size } : styles.unmeasured]}
    >
      {children}
    </AppText>
  );
}

const styles = StyleSheet.create({
  text: { width: '100%', minWidth: 0 },
  // A slow phone would show the broken text for a moment.
  unmeasured: { opacity: 0 },
});
