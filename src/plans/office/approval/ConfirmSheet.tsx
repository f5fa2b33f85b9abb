import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace, FaultRow, useFault } from '@/components/form/fault';
import { PeriodBody } from '@/components/period/PeriodBody';
import { SheetHead } from '@/components/sheets/SheetHead';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useSheetEntries } from '@/components/sheets/useSheetEntries';
import { Button } from '@/components/view/Button';
import { phrase } from '@/core/format/text';
import { confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { told } from '@/core/request/told';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { useBusy } from '@/core/view/useBusy';
import { useLoaded } from '@/core/view/useLoaded';
import {
  type OfficeConfirmDayRow,
  type OfficeConfirmEmployee,
  type OfficeConfirmItem,
  WorkingPlanAPI,
} from '@/storage/plans/WorkingPlanAPI';
import { font, space } from '@/Themes/tokens';
import { ConfirmCard } from './ConfirmCard';
import { type Decision, decided, decisionOf, isUnfinished, requestOf } from './decisions';

interface Payload {
  day: Pick<OfficeConfirmDayRow, 'date' | 'dateView'>;
  employee: OfficeConfirmEmployee;
  /** Called when the server has new decisions, or may have them. */
  onSent: () => void;
}

const missing = 'Vui lòng cập nhật đầy đủ dữ liệu bắt buộc bên dưới trước khi gửi lên hệ thống';
const question = 'Bạn có chắc chắn với các xác nhận yêu cầu thay đổi bên dưới không ?';

/** The requests of an employee for a day. All decisions are sent together. */
function ConfirmSheet({ payload: { day, employee, onSent }, close, hold }: SheetProps<Payload>) {
  const { height } = useWindowDimensions();
  const { red, light } = useColors();
  const requests = useLoaded(() => WorkingPlanAPI.OfficeDetailByConfirm({ ...employee, Date: day.date }).catch(told));
  /** The decisions that were entered. They are applied to the loaded requests, also after a new load. */
  const [decisions, setDecisions] = useState<Record<string, Decision>>({});
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();
  const known = requests.data ?? [];
  const items = known.map((item) => {
    const decision = decisions[requestOf(item)];
    return decision ? decided(item, decision) : item;
  });
  const hasEntries = items.some((item, index) => item !== known[index]);
  const leave = useSheetEntries({ close, hold, hasEntries, busy });

  const decide = (item: OfficeConfirmItem, decision: Decision) =>
    setDecisions((all) => ({ ...all, [requestOf(item)]: decision }));
  const send = () => {
    const unfinished = items.find(isUnfinished);
    if (unfinished) return showPlace({ row: unfinished, field: 'note' });
    return run(async () => {
      if (!(await confirm('Gửi dữ liệu', question))) return;
      const employeeId = items.at(-1)?.employeeId ?? null;
      const { isAccepted, isLost, text } = await WorkingPlanAPI.ConfirmPlanOffice(employeeId, items);
      if (isAccepted || isLost) onSent();
      if (isAccepted) {
        ToastSuccess(text, 'Thông báo', 'top');
        return close();
      }
      ToastError(text);
      if (isLost) await requests.reload();
    });
  };
  return (
    <View style={[styles.sheet, { height: height * 0.75 }]}>
      <SheetHead
        title={day.dateView}
        line={phrase`${employee.EmployeeCode} - ${employee.EmployeeName}`}
        onClose={leave}
        busy={busy}
      />
      {fault && items.some(isUnfinished) && (
        <AppText role="alert" style={[styles.missing, { color: readable(red, light) }]}>{`* ${missing}`}</AppText>
      )}
      <FaultPlace value={fault}>
        <FormScroll contentContainerStyle={styles.requests}>
          <PeriodBody of={requests} busyText="Đang tải dữ liệu...">
            {() =>
              items.map((item, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the requests keep their order
                <FaultRow key={index} row={item} id="typePage">
                  <ConfirmCard item={item} isOpen={!busy} onDecide={(decision) => decide(item, decision)} />
                </FaultRow>
              ))
            }
          </PeriodBody>
        </FormScroll>
      </FaultPlace>
      {items.some(decisionOf) && (
        <Button title="Gửi" icon="cloud-upload-alt" busy={busy} onPress={send} style={styles.send} />
      )}
    </View>
  );
}

/** Opens the requests of an employee for a day. */
export const confirmRequests = registerSheet('confirmoffice', ConfirmSheet);

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  requests: { gap: space.m, padding: space.l, paddingTop: space.xs },
  missing: { fontSize: font.small, fontStyle: 'italic', paddingHorizontal: space.l, paddingBottom: space.s },
  send: { margin: space.l, marginTop: space.s },
});
