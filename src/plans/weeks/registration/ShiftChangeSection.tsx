import { Button } from '@/components/view/Button';
import { ShiftField } from '../ShiftField';
import { NoteField } from './NoteField';
import type { SectionProps } from './PlanRowView';
import { ManagerNote, Section } from './Section';
import { statusOf } from './status';

/** Asks for another shift on a day. */
export const ShiftChangeSection = ({ row, week, onShift, ...section }: SectionProps & { onShift: () => unknown }) => (
  <Section title="Đổi ca" statuses={[{ status: statusOf(row, 'shift') }]} {...section}>
    <ManagerNote text={row.supNote} />
    <ShiftField name="shiftChange" shift={row.shiftChangeName} onPress={onShift} />
    <NoteField
      name="notes"
      label="Lý do đổi ca"
      note={row.notes}
      isMarked={!!row.entry.needsNote}
      onChange={(notes) => week.writeNotes(row, notes)}
    />
    <Button icon="paper-plane" title="Gửi yêu cầu đổi ca" onPress={() => week.handleSubmit('shift', row)} />
  </Section>
);
