import { Button } from '@/components/view/Button';
import { ChoiceBox } from '@/inputs/ChoiceBox';
import type { SectionProps } from './PlanRowView';
import { ManagerNote, Section } from './Section';
import { ShiftNote } from './ShiftNote';
import { statusOf } from './status';

/** Asks for another shift on a day. */
export const ShiftChangeSection = ({ row, week, onShift, ...section }: SectionProps & { onShift: () => unknown }) => (
  <Section title="Đổi ca" statuses={[{ status: statusOf(row, 'shift') }]} {...section}>
    <ManagerNote text={row.supNote} />
    <ChoiceBox
      name="shiftChange"
      icon="clock"
      value={row.shiftChangeName}
      hint="Chọn ca làm việc"
      isOpen
      onPress={onShift}
    />
    <ShiftNote
      name="notes"
      label="Lý do đổi ca"
      note={row.notes}
      isMarked={!!row.entry.needsNote}
      onChange={(notes) => week.writeNotes(row, notes)}
    />
    <Button icon="paper-plane" title="Gửi yêu cầu đổi ca" onPress={() => week.handleSubmit('shift', row)} />
  </Section>
);
