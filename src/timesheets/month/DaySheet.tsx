import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { Icon } from '@/components/icon/Icon';
import { LoadingView } from '@/components/loading/LoadingView';
import { registerSheet, type SheetProps, showSheet } from '@/components/sheets/sheets';
import { NoRows } from '@/components/view/NoRows';
import { dayjs } from '@/core/format/dates';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useLoaded } from '@/core/view/useLoaded';
import { font, space, touch } from '@/Themes/tokens';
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
      <View style={styles.head}>
        <AppText role="heading" style={styles.title}>{`Ngày ${dayjs(day.workDate).format('DD/MM/YYYY')}`}</AppText>
        <Press aria-label="Đóng" onPress={() => close()} style={styles.close}>
          <Icon name="times" size={22} />
        </Press>
      </View>
      <FormScroll contentContainerStyle={styles.content}>
        <LoadingView isLoading={isLoading} title="Đang tải dữ liệu..." />
        {!isLoading && !record && <NoRows text="" isKnown={false} onRetry={reload} />}
        {record && <ConfirmView day={record} onConfirmed={confirmed} />}
      </FormScroll>
    </>
  );
}
registerSheet('timesheetDay', DaySheet, { locked: true });

/** Opens a day for its confirmation. */
export const confirmDay = (day: DayEntry, onConfirmed: Payload['onConfirmed']) =>
  showSheet('timesheetDay', { day, onConfirmed });

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingLeft: space.l },
  title: { flex: 1, fontSize: font.title, fontWeight: '700' },
  close: { width: touch + space.s, height: touch, alignItems: 'center', justifyContent: 'center' },
  content: { paddingBottom: space.xl },
});
