import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';

interface Props {
  onPress: () => void;
  title?: string;
  /** Default: on the right. */
  align?: 'center';
  style?: StyleProp<TextStyle>;
}

export function Forgotten({ onPress, title = 'Quên mật khẩu?', align, style }: Props) {
  const { accent } = useColors();
  return (
    <Press onPress={onPress} style={[styles.link, { alignSelf: align ?? 'flex-end' }]}>
      <AppText style={[{ color: accent }, style]}>{title}</AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: touch, justifyContent: 'center', paddingHorizontal: space.xs, marginVertical: -space.xs },
});
