import { StyleSheet, View, type ViewProps } from 'react-native';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';

/** A row of a list, with a line below it. */
export function ListRow({ style, ...props }: ViewProps) {
  const { light, surface } = useColors();
  return <View {...props} style={[styles.row, { backgroundColor: light, borderColor: surface }, style]} />;
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: 1,
  },
});
