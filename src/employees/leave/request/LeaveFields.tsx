import { todayText } from '@/components/calendar/days';
import { FormGroup } from '@/components/form/FormGroup';
import { pickOne } from '@/components/pick/PickSheet';
import { ChoiceBox } from '@/inputs/ChoiceBox';
import { Labelled } from '@/inputs/Labelled';
import { pickDay } from '../../parts/CalendarDay';
import { shownDay } from '../../parts/days';
import { lastReturn, returnFault } from './rules';
import type { Leave } from './useLeave';

/** The reason and the dates of a request for leave. */
export function LeaveFields({ leave }: { leave: Leave }) {
  const { kind, rules, entry, reasons, request, isOpen, edit } = leave;
  const { reasonId, notes, fromDate, toDate } = entry;
  const reason = reasons.find(({ id }) => id === reasonId)?.name ?? request?.reasonResign;

  const field = { isRequired: !request, isOpen };
  const chooseReason = async () => {
    const levels = [{ by: 'groupId', title: ({ groupName }: (typeof reasons)[number]) => groupName ?? '' }] as const;
    const chosen = await pickOne({ title: 'Lí do', rows: reasons, id: 'id', name: 'name', levels, chosen: [reasonId] });
    if (chosen) edit({ reasonId: chosen.id });
  };
  const chooseStart = async () => {
    const day = await pickDay({ title: 'Ngày nghỉ', day: fromDate });
    if (day) edit({ fromDate: day, ...(kind.hasReturn && { toDate: lastReturn(day, rules) }) });
  };
  const chooseReturn = async () => {
    const faultOf = (day: string) => returnFault(day, fromDate, rules);
    const day = await pickDay({ title: 'Ngày đi làm lại', day: toDate, faultOf });
    if (day) edit({ toDate: day });
  };
  return (
    <>
      <ChoiceBox name="reasonId" label="Lí do" {...field} value={reason} onPress={chooseReason} />
      <Labelled label="Lí do chi tiết" isRequired={!request}>
        <FormGroup
          name="notes"
          label="Lí do chi tiết"
          multiline
          editable={isOpen}
          placeholder="Nhập lí do chi tiết"
          value={notes}
          handleChangeForm={(text) => edit({ notes: text })}
        />
      </Labelled>
      <ChoiceBox
        name="fromDate"
        label="Ngày nghỉ"
        {...field}
        icon="calendar-alt"
        value={shownDay(fromDate)}
        onPress={chooseStart}
      />
      {kind.hasReturn && (
        <ChoiceBox
          name="toDate"
          label="Ngày đi làm lại"
          {...field}
          icon="calendar-alt"
          value={!request && toDate === todayText() ? '' : shownDay(toDate)}
          onPress={chooseReturn}
        />
      )}
    </>
  );
}
