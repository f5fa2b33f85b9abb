import { useState } from 'react';
import { StyleSheet, type TextProps } from 'react-native';
import { font } from '@/Themes/tokens';
import { AppText } from './AppText';
import { fittedSize, useLetterScale } from './fitted';

interface Props extends Pick<TextProps, 'numberOfLines' | 'style'> {
  children: string | number | null | undefined;
}

/**
 * Text whose letters grow smaller before one of its figures breaks or is cut: an amount may be ten digits long, and its
 * place a quarter of a phone. Names break as elsewhere. It is as wide as its place, not as its letters.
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
  // A slow phone would show it broken for a moment.
  unmeasured: { opacity: 0 },
});
