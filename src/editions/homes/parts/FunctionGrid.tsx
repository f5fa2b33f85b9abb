import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MenuItem } from '@/core/state/types';

interface Props {
  rows: MenuItem[];
  columns: number;
  gap?: number;
  renderTile: (row: MenuItem, index: number) => ReactNode;
}

/** Functions in equal columns, filled row by row. */
export const FunctionGrid = ({ rows, columns, gap = 0, renderTile }: Props) => (
  <View style={styles.grid}>
    {rows.map((row, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a function with tasks in several stores comes once for each
      <View key={`${row.id} ${index}`} style={{ width: `${100 / columns}%`, padding: gap / 2 }}>
        {renderTile(row, index)}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
