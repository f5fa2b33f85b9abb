import { StyleSheet } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { LoadingView } from '@/components/loading/LoadingView';
import { SheetHead } from '@/components/sheets/SheetHead';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { NoRows } from '@/components/view/NoRows';
import { dayjs } from '@/core/format/dates';
import { useLoaded } from '@/core/view/useLoaded';
import { space } from '@/Themes/tokens';
import { ConfirmView } from './ConfirmView';
import { dayRecord } from './dayRecord';
import type { DayEntry } from './monthRows';

interface Payload {
  day: DayEntry;
  onConfirmed: (day: DayEntry) => void;
}

function DaySheet({ payload: { day, onConfirmed }, close }: SheetProps<Payload>) {
  const { data: record, isLoading, reload } = useLoaded(() => dayRecord(day));
  const confirmed = (now: DayEntry | undefined) => {
    if (now) onConfirmed(now);
    close();
  };
  return (
    <>
      <SheetHead title={`Ngày ${dayjs(day.workDate).format('DD/MM/YYYY')}`} onClose={close} />
      <FormScroll contentContainerStyle={styles.content}>
        <LoadingView isLoading={isLoading} title="Đang tải dữ liệu..." />
        {!isLoading && !record && <NoRows text="" isKnown={false} onRetry={reload} />}
        {record && <ConfirmView day={record} onConfirmed={confirmed} />}
      </FormScroll>
    </>
  );
}

const show = registerSheet('timesheetDay', DaySheet, { locked: true });

/** Opens a day for its confirmation. */
export const confirmDay = (day: DayEntry, onConfirmed: Payload['onConfirmed']) => show({ day, onConfirmed });

const styles = StyleSheet.create({
  content: { paddingBottom: space.xl },
});
