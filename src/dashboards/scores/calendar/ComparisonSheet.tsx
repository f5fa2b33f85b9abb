import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { comparisonHead, comparisonRow, type KPISummaryDay } from './days';

function ComparisonSheet({ payload: days }: SheetProps<readonly KPISummaryDay[]>) {
  const { height } = useWindowDimensions();
  return (
    <View style={{ height: height * 0.6 }}>
      {days.length > 0 && (
        <>
          <Line cells={comparisonHead} isHead />
          <ScrollView>
            {days.map((day) => (
              <Line key={day.dayInt} cells={comparisonRow(day)} />
            ))}
          </ScrollView>
        </>
      )}
    </View>
  );
}

function Line({ cells, isHead }: { cells: readonly string[]; isHead?: boolean }) {
  const { grayLight } = useColors();
  return (
    <View style={[styles.line, { borderColor: grayLight }]}>
      {cells.map((cell, column) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is its column
        <AppText key={column} style={[styles.cell, { width: widths[column] }, isHead && styles.head]}>
          {cell}
        </AppText>
      ))}
    </View>
  );
}
registerSheet('SheetKPISummary', ComparisonSheet);

/** Lays days side by side, in the order in which they were ticked. */
export const compareDays = (days: readonly KPISummaryDay[]) => showSheet('SheetKPISummary', days);

const widths = ['20%', '15%', '15%', '25%', '25%'] as const;
const styles = StyleSheet.create({
  line: { flexDirection: 'row', paddingVertical: space.m, borderBottomWidth: 1 },
  cell: { fontSize: font.small, textAlign: 'center' },
  head: { fontWeight: '700' },
});
