import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';

interface Props {
  text: string | number;
  /** A colour of the palette; the edition's unless given. */
  color?: string;
}

/** A count or a state beside something. */
export function Badge({ text, color }: Props) {
  const { primary } = useColors();
  const { fill, ink } = filled(color ?? primary);
  return (
    <View style={styles.place}>
      <View style={[styles.badge, { backgroundColor: fill }]}>
        <AppText style={[styles.text, { color: ink }]}>{text}</AppText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // As wide as its text also where rows are stretched, and level with what stands beside it.
  place: { flexDirection: 'row', alignItems: 'flex-start' },
  badge: {
    minWidth: 22,
    alignItems: 'center',
    borderRadius: radius.round,
    paddingHorizontal: space.s,
    paddingVertical: 2,
  },
  text: { fontSize: font.tiny, fontWeight: '700' },
});
