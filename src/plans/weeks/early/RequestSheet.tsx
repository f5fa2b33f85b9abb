import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace, useFault } from '@/components/form/fault';
import { chooseOption } from '@/components/pick/OptionSheet';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { useSheetEntries } from '@/components/sheets/useSheetEntries';
import { Button } from '@/components/view/Button';
import { runChecks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { told } from '@/core/request/told';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { useBusy } from '@/core/view/useBusy';
import { ChoiceBox } from '@/inputs/ChoiceBox';
import { GetListShift } from '@/storage/plans/shiftPlans';
import { font, space } from '@/Themes/tokens';
import { hasSame } from '../../parts/same';
import { MinuteField } from '../MinuteField';
import type { DayPlanRow } from './dayPlan';
import { chooseShiftText, type EarlyRequest, lateRequest, shiftRequest } from './requests';

interface Payload {
  request: EarlyRequest;
  row: DayPlanRow;
  /** Returns whether the server has accepted the request. */
  send: (row: DayPlanRow) => Promise<boolean>;
}

/** Asks for another shift, or to come late, at a store. */
function RequestSheet({ payload: { request, send, ...payload }, close, hold }: SheetProps<Payload>) {
  const { height } = useWindowDimensions();
  const { greylight } = useColors();
  const [sent, setSent] = useState(payload.row);
  const [row, setRow] = useState(payload.row);
  const [fault, showPlace] = useFault();
  const [isBusy, run] = useBusy();
  const edit = (change: Partial<DayPlanRow>) => setRow((known) => ({ ...known, ...change }));
  const isOpen = !request.isClosed(row) && !isBusy;

  useSheetEntries({ close, hold, hasEntries: !hasSame(row, sent, request.fields), busy: isBusy });

  const submit = () =>
    run(async () => {
      if (!(await runChecks(request.checks, row, { showPlace }))) return;
      if (await send(row)) setSent(row);
    });
  const { field, label } = request.note;
  return (
    <FaultPlace value={fault}>
      <View style={{ flexShrink: 1, maxHeight: height * 0.8 }}>
        <SheetTitle>{request.title}</SheetTitle>
        {/* The sheet itself rises above the keyboard. If the form scrolled, too, the field would go out of view. */}
        <FormScroll enabled={false} contentContainerStyle={styles.form}>
          <AppText style={styles.store}>{phrase`${row.shopName} (${row.dateView})`}</AppText>
          {request === shiftRequest && <ShiftChoice row={row} isOpen={isOpen} onChange={edit} />}
          {request === lateRequest && (
            <View style={styles.minutes}>
              <AppText style={styles.label}>Thời gian đi trễ (Phút)</AppText>
              <MinuteField
                name="timeLate"
                label="Thời gian đi trễ (Phút)"
                value={Number(row.timeLate) || 0}
                editable={isOpen}
                onChange={(timeLate) => edit({ timeLate })}
              />
            </View>
          )}
          <FormGroup
            name={field}
            title={label}
            editable={isOpen}
            multiline
            value={row[field] ?? ''}
            handleChangeForm={(text) => edit({ [field]: text })}
          />
          {!!row[request.supNote] && (
            <AppText style={[styles.answer, { color: greylight }]}>{row[request.supNote]}</AppText>
          )}
        </FormScroll>
        <Button
          icon="paper-plane"
          title={row[request.caption] || 'Gửi'}
          color={row[request.color] || undefined}
          busy={isBusy}
          onPress={submit}
          style={styles.send}
        />
      </View>
    </FaultPlace>
  );
}

export const showRequest = registerSheet('earlyRequest', RequestSheet);

interface Shift {
  value: string;
  label: string | null;
}

interface ShiftProps {
  row: DayPlanRow;
  isOpen: boolean;
  onChange: (change: Partial<DayPlanRow>) => void;
}

/** The planned shift, and the one that is requested instead. */
function ShiftChoice({ row: { shiftView, shiftChange }, isOpen, onChange }: ShiftProps) {
  const [shifts, setShifts] = useState<Shift[]>();
  const load = async () => {
    const found = await GetListShift<Shift>().catch(told);
    setShifts(found);
    return found;
  };
  const open = useEffectEvent(load);
  useEffect(() => void open(), []);
  const choose = async () => {
    const found = shifts ?? (await load());
    if (!found) return;
    const options = found.map(({ value, label }) => ({ id: value, name: label }));
    const chosen = await chooseOption({ title: chooseShiftText, options, chosen: [shiftChange] });
    if (chosen) onChange({ shiftChange: chosen });
  };
  const name = shifts?.find(({ value }) => value === shiftChange)?.label ?? shiftChange;
  return (
    <>
      <AppText>{shiftView}</AppText>
      <ChoiceBox name="shiftChange" icon="clock" value={name} hint={chooseShiftText} isOpen={isOpen} onPress={choose} />
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.l },
  store: { fontWeight: '600' },
  minutes: { gap: space.s },
  label: { fontSize: font.small, fontWeight: '700' },
  answer: { fontSize: font.small, fontStyle: 'italic' },
  send: { marginHorizontal: space.l, marginVertical: space.s },
});
