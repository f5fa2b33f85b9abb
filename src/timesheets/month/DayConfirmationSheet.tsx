import { LoadingView } from '@/components/loading/LoadingView';
import { SheetHead } from '@/components/sheets/SheetHead';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { NoRows } from '@/components/view/NoRows';
import { dayjs } from '@/core/format/dates';
import { useLoaded } from '@/core/view/useLoaded';
import { ConfirmView } from './ConfirmView';
import { dayRecord } from './dayRecord';
import type { DayEntry } from './monthRows';

interface Payload {
  day: DayEntry;
  onConfirmed: (day: DayEntry) => void;
}

function DayConfirmationSheet({ payload: { day, onConfirmed }, close, hold }: SheetProps<Payload>) {
  const { data: record, isLoading, reload } = useLoaded(() => dayRecord(day));
  const title = `Ngày ${dayjs(day.workDate).format('DD/MM/YYYY')}`;
  const confirmed = (now: DayEntry | undefined) => {
    if (now) onConfirmed(now);
    close();
  };
  if (record) {
    return <ConfirmView title={title} entry={day} day={record} onConfirmed={confirmed} close={close} hold={hold} />;
  }
  return (
    <>
      <SheetHead title={title} onClose={close} />
      <LoadingView isLoading={isLoading} title="Đang tải dữ liệu..." />
      {!isLoading && <NoRows text="" isKnown={false} onRetry={reload} />}
    </>
  );
}

const show = registerSheet('timesheetDay', DayConfirmationSheet, { locked: true });

/** Opens a day for its confirmation. */
export const confirmDay = (day: DayEntry, onConfirmed: Payload['onConfirmed']) => show({ day, onConfirmed });
