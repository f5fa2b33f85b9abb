import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

/** Stands above the functions. */
export function FunctionsTitle({ style }: { style?: StyleProp<TextStyle> }) {
  const { accent } = useColors();
  return (
    <AppText role="heading" style={[styles.title, { color: accent }, style]}>
      Chức năng
    </AppText>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: font.title, fontWeight: '700', paddingHorizontal: space.l, paddingVertical: space.s },
});
