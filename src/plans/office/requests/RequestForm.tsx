import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace, useFault } from '@/components/form/fault';
import { SheetHead } from '@/components/sheets/SheetHead';
import type { SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { mayDrop } from '@/core/navigation/leaving';
import { alertWarning, confirm } from '@/core/overlay/dialogs';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { useBusy } from '@/core/view/useBusy';
import { useEdits } from '@/core/view/useEdits';
import { type OfficeDayItem, type OfficeItemDetail, WorkingPlanAPI } from '@/storage/plans/WorkingPlanAPI';
import { font, space } from '@/Themes/tokens';
import { detailOf, kindOf, stateOf } from './kinds';
import type { RequestRules } from './rules';

export interface FormProps extends Pick<SheetProps, 'hold'> {
  item: OfficeDayItem;
  /** The day. */
  title?: string | null;
  /** Goes back to the list of requests. */
  onLeave: () => void;
  /** Loads the day again and returns the item as it is now; undefined if that fails. */
  look: () => Promise<OfficeDayItem | undefined>;
}

/** For the fields of a form. */
export interface Fields<Entry> {
  entry: Entry;
  edit: (change: Partial<Entry>) => void;
  detail: OfficeItemDetail;
  isOpen: boolean;
}

interface Props<Entry> extends FormProps {
  rules: RequestRules<Entry>;
  children: (fields: Fields<Entry>) => ReactNode;
}

/** A form that sends a request for a day, or withdraws one that waits for the manager. */
export function RequestForm<Entry extends object>({ item, title, rules, hold, onLeave, look, children }: Props<Entry>) {
  const colors = useColors();
  const detail = detailOf(item);
  const kind = kindOf(item);
  const [first] = useState(() => rules.first(detail));
  const { row: entry, edit, isChanged } = useEdits(first);
  const [warning, setWarning] = useState('');
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();

  const leave = async () => {
    if (!isChanged || (await mayDrop())) onLeave();
  };
  useEffect(() => {
    hold(busy || leave);
    return () => hold(false);
  });

  /** Whether a lost send has arrived: the day has the request as it was entered, or none after a withdrawal. */
  const hasArrived = async (isWithdrawn: boolean) => {
    const now = await look();
    if (!now || !!stateOf(now) === isWithdrawn) return false;
    return isWithdrawn || String(rules.factsOf(rules.first(detailOf(now)))) === String(rules.factsOf(entry));
  };
  const tell = async (isWithdrawn: boolean, body: object) => {
    const type = isWithdrawn ? (`CANCEL_${rules.type}` as const) : rules.type;
    const answer = await WorkingPlanAPI.PlanOfficeRegister(type, { ...body, planId: item.planId });
    if (answer.isAccepted) void look();
    else if (!answer.isLost || !(await hasArrived(isWithdrawn))) return ToastError(answer.text);
    ToastSuccess(answer.isAccepted ? answer.text : 'Hệ thống đã ghi nhận', 'Thông báo', 'top');
    onLeave();
  };
  const send = () => {
    const found = rules.faultOf(entry);
    if (!found) return run(() => tell(false, rules.bodyOf(entry)));
    if (rules.warnsInPlace) setWarning(found.text);
    else alertWarning(found.text);
    if (found.at) showPlace(found.at);
  };
  const withdraw = ([question, body]: readonly [string, object]) =>
    run(async () => (await confirm('Huỷ yêu cầu', question)) && tell(true, body));

  const state = stateOf(item);
  return (
    <>
      <SheetHead title={title} onBack={leave} busy={busy} />
      <FaultPlace value={fault}>
        <FormScroll contentContainerStyle={styles.form}>
          <AppText role="heading" style={styles.title}>
            {item.titlePage}
          </AppText>
          <View pointerEvents={busy ? 'none' : 'auto'} style={styles.fields}>
            {children({
              entry,
              edit: (change) => {
                setWarning('');
                edit(change);
              },
              detail,
              isOpen: !busy,
            })}
          </View>
          {!!warning && (
            <AppText role="alert" style={{ fontSize: font.small, color: readable(colors.red, colors.light) }}>
              {warning}
            </AppText>
          )}
        </FormScroll>
      </FaultPlace>
      <View style={styles.foot}>
        {!state && !Number(detail.isLockSend) && <Button title="Gửi" icon="paper-plane" busy={busy} onPress={send} />}
        {state === 3 && kind && (
          <Button title="Hủy yêu cầu" kind="danger" busy={busy} onPress={() => withdraw(kind.withdrawal)} />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.s, paddingHorizontal: space.l },
  fields: { gap: space.m },
  title: { fontWeight: '700' },
  foot: { padding: space.l },
});
