import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { PeriodBody } from '@/components/period/PeriodBody';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Badge } from '@/components/view/Badge';
import { Button } from '@/components/view/Button';
import { ListRow } from '@/components/view/ListRow';
import { isOn } from '@/core/format/read';
import { NotificationAPI } from '@/core/messages/requests';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { dataOf } from '@/core/request/dataOf';
import { statusOf, textOf } from '@/core/request/reply';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useLoaded } from '@/core/view/useLoaded';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';
import { font, space } from '@/Themes/tokens';
import type { DisplayStatusRow } from './statuses';

/** An employee who works at a store today. The server's other fields are sent back to it with a request. */
interface RequiredReportRow {
  employeeName: string | null;
  employeeCode: string | null;
  /** How far the report is, in the server's words. */
  statusDisplay: string | null;
  /** 1: has been asked for the report. */
  isSended: number | string | null;
}

const notice = {
  isSended: 1,
  title: 'Quản lí yêu cầu làm báo cáo',
  body: 'Quản lí yêu cầu bạn làm báo cáo Trưng bày trước khi Check-Out, Vui lòng thực hiện sau đó bạn mới được Check-Out !',
};

/** Lets a manager ask the employees who work at a store today for its display report. */
export function NotifyDisplayReport({ payload: { itemData } }: SheetProps<{ itemData: DisplayStatusRow }>) {
  const { shopId, shopName, reportId } = itemData;
  const { height } = useWindowDimensions();
  const employees = useLoaded(() =>
    dataOf<RequiredReportRow[]>((onRows) => DashboardAPI.GetDataRequiredReport(shopId, reportId, onRows)),
  );
  const ask = (asked: RequiredReportRow) =>
    NotificationAPI.RequestReportNotify({ ...asked, ...notice }, (reply) => {
      if (statusOf(reply) !== 200) return ToastError(textOf(reply), 'Thông báo', 'top');
      employees.change((rows) => rows.map((row) => (row === asked ? { ...row, isSended: 1 } : row)));
      ToastSuccess(textOf(reply), 'Thông báo', 'top');
    });
  return (
    <View style={{ flexShrink: 1, minHeight: height / 3 }}>
      <SheetTitle>{shopName ?? ''}</SheetTitle>
      <PeriodBody of={employees} busyText="Đang cập nhật dữ liệu">
        {(rows) => (
          <>
            <AppText style={styles.today}>
              {rows.length ? 'Lịch làm việc hôm nay' : 'Không có nhân viên làm việc hôm nay'}
            </AppText>
            <ScrollView>
              {rows.map((employee, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no id
                <EmployeeRow key={index} employee={employee} onAsk={() => ask(employee)} />
              ))}
            </ScrollView>
          </>
        )}
      </PeriodBody>
    </View>
  );
}

export const askForReport = registerSheet('statistical-required-report', NotifyDisplayReport);

function EmployeeRow({ employee, onAsk }: { employee: RequiredReportRow; onAsk: () => unknown }) {
  const { accent, greylight, success } = useColors();
  const { employeeName, employeeCode, statusDisplay, isSended } = employee;
  return (
    <ListRow>
      <Icon type="ionicon" name="person-circle" size={24} color={accent} />
      <View style={styles.texts}>
        <AppText style={styles.name}>{employeeName}</AppText>
        <AppText style={[styles.text, { color: greylight }]}>{employeeCode}</AppText>
        <AppText style={[styles.text, { color: greylight, fontStyle: 'italic' }]}>{statusDisplay}</AppText>
      </View>
      {isOn(isSended) ? (
        <Badge text="Đã gửi" color={success} />
      ) : (
        <Button kind="quiet" title="Yêu cầu" onPress={onAsk} />
      )}
    </ListRow>
  );
}

const styles = StyleSheet.create({
  today: { fontSize: font.small, textAlign: 'center', paddingBottom: space.s },
  texts: { flex: 1, gap: 2 },
  name: { fontWeight: '700' },
  text: { fontSize: font.small },
});
