import { StyleSheet, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';

interface Props {
  text: string | number;
  /** A colour of the palette. Default: the edition's colour. */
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
  // Keeps the badge as wide as its text, also where the parent stretches its children, and level with its neighbours.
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
