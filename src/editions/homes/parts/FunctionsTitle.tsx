import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';

interface Props {
  text?: string;
  style?: StyleProp<TextStyle>;
}

/** The title above the functions, or above another part of a home. */
export function FunctionsTitle({ text = 'Chức năng', style }: Props) {
  const { accent } = useColors();
  return (
    <AppText role="heading" style={[styles.title, { color: accent }, style]}>
      {text}
    </AppText>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: font.title, fontWeight: '700', paddingHorizontal: space.l, paddingVertical: space.s },
});
