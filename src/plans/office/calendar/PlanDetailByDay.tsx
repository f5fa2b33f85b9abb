import { StyleSheet, View } from 'react-native';
import { UtilityOffice } from '@/components/calendar/office';
import { PeriodBody } from '@/components/period/PeriodBody';
import { Button } from '@/components/view/Button';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { OfficeDayCell } from '@/storage/plans/WorkingPlanAPI';
import { font, space } from '@/Themes/tokens';
import { useDay } from '../loads';
import { showRequests } from '../requests/RequestsSheet';
import { OfficeAttendant } from './OfficeAttendant';

interface Props {
  cell: OfficeDayCell;
  /** Called when something was asked for or withdrawn, or may have been. */
  onChange: () => unknown;
}

/** The attendance of the chosen day, and a button for requests. */
export function PlanDetailByDay({ cell, onChange }: Props) {
  const { yellowdark } = useColors();
  const day = useDay(cell);
  return (
    <PeriodBody of={day} busyText="Đang tải dữ liệu...">
      {(items) => {
        const title = items[0]?.dateView;
        return (
          <View style={styles.day}>
            <View style={styles.head}>
              <AppText role="heading" style={styles.title}>
                {title}
              </AppText>
              {isOn(cell.isRegisterByDay) && (
                <Button title="Đăng kí" color={yellowdark} onPress={() => showRequests({ cell, title, onChange })} />
              )}
            </View>
            {items
              .filter(({ typePage }) => typePage === UtilityOffice.typeATTENDANT)
              .map((item, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a day keep their order
                <OfficeAttendant key={index} item={item} />
              ))}
          </View>
        );
      }}
    </PeriodBody>
  );
}

const styles = StyleSheet.create({
  day: { gap: space.m, padding: space.l },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  title: { flex: 1, fontSize: font.title, fontWeight: '700' },
});
