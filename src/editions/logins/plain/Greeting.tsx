import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font } from '@/Themes/tokens';

interface Props {
  size?: number;
  align?: 'center';
}

export function Greeting({ size = font.title, align }: Props) {
  const { accent } = useColors();
  const wordLook = { fontSize: size, fontWeight: '700' } as const;
  return (
    <View role="heading" style={[styles.line, { justifyContent: align }]}>
      <AppText style={wordLook}>Xin chào,</AppText>
      <AppText style={[wordLook, { color: accent }]}> Đăng nhập để làm việc</AppText>
    </View>
  );
}

const styles = StyleSheet.create({ line: { flexDirection: 'row', flexWrap: 'wrap' } });
