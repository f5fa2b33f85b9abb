import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import { money } from '../parts/NumberFormatView';

interface Props {
  title: string;
  value: string | number | null | undefined;
  style?: StyleProp<TextStyle>;
}

/** A line with a title and its value. */
export function Fact({ title, value, style }: Props) {
  const { greylight } = useColors();
  return (
    <View style={styles.fact}>
      <AppText style={[styles.title, { color: greylight }]}>{title}</AppText>
      <AppText style={[styles.value, style]}>{value}</AppText>
    </View>
  );
}

/** The money that is left for the employee. */
export function Limit({ remaining }: { remaining: number | undefined }) {
  const { danger, light } = useColors();
  const value = remaining === undefined ? 'Chưa có' : money(remaining);
  return <Fact title="Hạn mức còn lại" value={value} style={{ color: readable(danger, light), fontWeight: '700' }} />;
}

const styles = StyleSheet.create({
  fact: { flexDirection: 'row', alignItems: 'baseline', gap: space.m },
  title: { flex: 1, fontSize: font.small },
  value: { flexShrink: 1, maxWidth: '60%', textAlign: 'right' },
});
