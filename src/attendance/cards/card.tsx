import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { font, radius, space } from '@/Themes/tokens';

/** Two cards are wider than the window, which shows that there are more. */
export function useCardSize() {
  const side = useWindowDimensions().width / 1.8;
  return { width: side, height: side, borderRadius: radius.m };
}

/** The title of the mark with this index in the visit. */
export const titleOf = (markIndex: number) => (markIndex % 2 ? 'Check out' : 'CheckIn');

export function CardLabel({ markIndex }: { markIndex: number }) {
  const { fill, ink } = filled(useColors().primary);
  return (
    <View style={[styles.label, { backgroundColor: fill }]}>
      <AppText style={[styles.text, { color: ink }]}>{titleOf(markIndex)}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  label: { borderRadius: radius.round, paddingHorizontal: space.m, paddingVertical: space.xs },
  text: { fontSize: font.small, fontWeight: '700' },
});
