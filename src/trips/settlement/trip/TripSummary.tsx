import { StyleSheet } from 'react-native';
import { Card } from '@/components/view/Card';
import { dayjs } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import { useTripKind } from '../../model/kinds';
import type { TripBillDetail } from '../bills';
import { wayOf } from '../places';

/** A day may come as the number YYYYMMDD, which `dayjs` would take for milliseconds. */
const shown = (day: TripBillDetail['fromDate']) => dayjs(String(day)).format('YYYY/MM/DD');

/** The employee, the days and stops of a trip, and the state of its settlement. */
export function TripSummary({ detail }: { detail: TripBillDetail }) {
  const { light, dark } = useColors();
  const kind = useTripKind();
  const { employeeCode, employeeName, fromDate, toDate, dayWork, nightWork } = detail;
  const { statusName, colorHightlight, adminNote, adminTime } = detail;
  return (
    <Card style={styles.card}>
      <Line label="Tên : " text={phrase`${employeeCode}-${employeeName}`} />
      <Line label="Đợt công tác : " text={`${shown(fromDate)} - ${shown(toDate)}`} />
      <Line label="Nơi công tác : " text={wayOf(detail, kind)} />
      <Line label="Số ngày đi : " text={`${Number(dayWork) || 0} ngày - ${Number(nightWork) || 0} đêm`} />
      <Line label="Trạng thái : " text={statusName} color={colorHightlight ? readable(colorHightlight, light) : dark} />
      {!!adminNote && (
        <>
          <Line label="Ghi chú Quản trị viên : " text={adminNote} />
          <Line label="Thời gian ghi chú : " text={adminTime} />
        </>
      )}
    </Card>
  );
}

const Line = ({ label, text, color }: { label: string; text: string | null | undefined; color?: string }) => (
  <AppText style={styles.line}>
    {label}
    <AppText style={[styles.line, styles.text, !!color && { color }]}>{text}</AppText>
  </AppText>
);

const styles = StyleSheet.create({
  card: { gap: space.xs, marginHorizontal: space.l, marginVertical: space.m, padding: space.m },
  line: { fontSize: font.small },
  text: { fontWeight: '600' },
});
