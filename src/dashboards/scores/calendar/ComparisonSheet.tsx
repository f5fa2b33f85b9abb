import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { space } from '@/Themes/tokens';
import { TableLine } from '../../parts/FigureTable';
import { cellsOf, columns, type KPISummaryDay } from './days';

function ComparisonSheet({ payload: days }: SheetProps<readonly KPISummaryDay[]>) {
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.sheet, { height: height * 0.6 }]}>
      {days.length > 0 && (
        <>
          <TableLine columns={columns} textStyle={{ fontWeight: '700' }} />
          <ScrollView>
            {days.map((day) => (
              <TableLine key={day.dayInt} columns={columns} cells={cellsOf(day)} />
            ))}
          </ScrollView>
        </>
      )}
    </View>
  );
}

/** Shows a table that compares days, in the order in which they were ticked. */
export const compareDays = registerSheet('SheetKPISummary', ComparisonSheet);

const styles = StyleSheet.create({ sheet: { paddingHorizontal: space.l } });
