import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { ListRow } from '@/components/view/ListRow';
import { ConvertDateFromInt } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import type { Cell } from '../../parts/FigureTable';

export interface PlannedDay {
  DayOfWeekVN?: string | null;
  /** As YYYY-MM-DD. */
  Date?: string | null;
  ShiftType?: Cell;
  TimeShift?: Cell;
}

function PlanSheet({ payload: days }: SheetProps<PlannedDay[]>) {
  const { height } = useWindowDimensions();
  const { accent } = useColors();
  return (
    <View style={{ height: height * 0.7 }}>
      <GroupedList
        rows={days}
        renderRow={({ DayOfWeekVN, Date: day, ShiftType, TimeShift }) => (
          <ListRow>
            <Icon name="calendar-alt" size={18} color={accent} />
            <View style={styles.texts}>
              <AppText>{phrase`${DayOfWeekVN}, ngày ${ConvertDateFromInt(day, 'YYYY-MM-DD', 'LL')}`}</AppText>
              <AppText>
                <AppText style={styles.shift}>{ShiftType}</AppText>
                {` ${TimeShift ?? ''}`}
              </AppText>
            </View>
          </ListRow>
        )}
      />
    </View>
  );
}

export const showPlan = registerSheet('sheetWorkingPlan', PlanSheet);

const styles = StyleSheet.create({
  texts: { flex: 1, gap: space.xs },
  shift: { fontWeight: '700' },
});
