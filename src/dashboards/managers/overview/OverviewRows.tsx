/*
 * Draws the market figures as a list in which the rows of one type can be open. A row reports its
 * press to the list component, which holds the chosen type and passes it back as `isSelected`. The
 * titles, the rows and their details are all drawn by `Line`, so they share one set of columns.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MonthChoice } from '@/components/calendar/monthChoice';
import { GroupedList } from '@/components/list/GroupedList';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space } from '@/Themes/tokens';
import { TableLine } from '../../parts/FigureTable';
import { cellsOf, detailCells, type MarketOverviewRow } from './overview';

/**
 * The order must match the arrays made by `cellsOf` and `detailCells`, because cells are matched
 * to columns by index.
 */
const columns = ['Type', 'Chỉ tiêu', 'Đạt được', 'Phần trăm (%)'].map((title) => ({ title }));

/**
 * The props are spread last, so a caller can override the defaults. Without `cells`, the line
 * shows the column titles, which is how the header is made.
 */
const Line = (line: Omit<ComponentProps<typeof TableLine>, 'columns'>) => (
  <TableLine isCentred isWide columns={columns} {...line} />
);

/** A press shows the periods behind a figure. */
export function OverviewRows({ rows, filter }: { rows: MarketOverviewRow[]; filter: MonthChoice }) {
  // Held here and not in the rows, so choosing one type closes the one before. It is also given to
  // the list as `extraData`, because the rows look different after a press although `rows` is
  // unchanged.
  const [typeSelect, select] = useState<MarketOverviewRow['type']>('');
  return (
    <GroupedList
      rows={rows}
      extraData={typeSelect}
      header={<RowHeader filter={filter} />}
      renderRow={(row) => (
        <RowSummary item={row} isSelected={row.type === typeSelect} onSeleted={({ type }) => select(type)} />
      )}
      footer={<View style={{ height: space.xxl }} />}
    />
  );
}

function RowHeader({ filter: { monthname, yearname } }: { filter: MonthChoice }) {
  const { accent, surface } = useColors();
  return (
    <View style={{ backgroundColor: surface }}>
      <AppText role="heading" style={styles.month}>{`${monthname}-${yearname}`}</AppText>
      <Line textStyle={{ color: accent, fontWeight: '700' }} />
    </View>
  );
}

interface RowProps {
  item: MarketOverviewRow;
  isSelected: boolean;
  onSeleted: (item: MarketOverviewRow) => void;
}

/**
 * The details are parsed from JSON only while the row is open.
 */
function RowSummary({ item, isSelected, onSeleted }: RowProps) {
  const { greylight, light, surface } = useColors();
  return (
    <Press
      aria-expanded={isSelected}
      onPress={() => onSeleted(item)}
      style={{ backgroundColor: isSelected ? surface : light }}
    >
      <Line cells={cellsOf(item)} />
      {isSelected &&
        detailCells(item).map((cells, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: names of periods may repeat
          <Line key={index} cells={cells} textStyle={{ color: greylight }} />
        ))}
    </Press>
  );
}

const styles = StyleSheet.create({
  month: { fontWeight: '700', textAlign: 'center', paddingTop: space.m },
});
