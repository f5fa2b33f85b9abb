import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import type { ScheduleDay } from '@/storage/plans/WorkingPlanAPI';
import { font, space } from '@/Themes/tokens';
import { DayCard } from '../../parts/DayCard';
import { type Change, cardOf, type Schedule } from './schedule';

interface Props {
  schedule: Schedule;
  day: ScheduleDay;
  isSelected: boolean;
  onPress: () => void;
}

/** The plan of a day, with the state of its changes. */
export function DayPlan({ schedule, day, isSelected, onPress }: Props) {
  const { warning, greenBlueLight, light } = useColors();
  const { heading, stores, leave, isWaiting } = cardOf(schedule, day);
  const color = readable(greenBlueLight, light);
  return (
    <DayCard date={day.Date} shortDate={day.ShortDate} edge={isSelected ? warning : undefined} onPress={onPress}>
      <View style={styles.head}>
        <AppText style={[styles.heading, { color }]}>{heading}</AppText>
        {isWaiting && <Icon name="cloud-upload-alt" size={14} color={color} />}
      </View>
      {stores.map((store) => (
        <Store key={store.shopId} store={store} />
      ))}
      {leave && <Leave leave={leave} />}
    </DayCard>
  );
}

const span = (from: string | null | undefined, to: string | null | undefined) => phrase`${from} - ${to}`;

function Store({ store }: { store: Change }) {
  const { danger, light } = useColors();
  const isChanging = isOn(store.isUpdate);
  return (
    <View>
      <Status row={store} />
      <AppText style={styles.name}>{store.shopName}</AppText>
      <AppText style={styles.line}>{`Ca hiện tại: ${span(store.timeIn, store.timeOut)}`}</AppText>
      {isChanging && !!store.timeInUpdate && (
        <AppText style={styles.line}>{`Ca thay đổi: ${span(store.timeInUpdate, store.timeOutUpdate)}`}</AppText>
      )}
      {isChanging && !!store.note && (
        <AppText style={[styles.line, { color: readable(danger, light) }]}>{`Lí do thay đổi: ${store.note}`}</AppText>
      )}
    </View>
  );
}

function Leave({ leave }: { leave: Change }) {
  const { danger, light } = useColors();
  const { shiftType, shiftName, shiftChange, shiftChangeName, note } = leave;
  return (
    <View>
      <Status row={leave} />
      <AppText style={[styles.line, { color: readable(danger, light) }]}>
        {phrase`Ca hiện tại: ${shiftType} - ${shiftName}`}
      </AppText>
      {!!shiftChange && (
        <AppText style={styles.line}>{phrase`Ca thay đổi: ${shiftChange} - ${shiftChangeName}`}</AppText>
      )}
      <AppText style={styles.line}>{`Lý do: ${note ?? ''}`}</AppText>
    </View>
  );
}

const decisions = { '3': 'rejection', '1': 'success', '-1': 'danger' } as const;

/** The state of a change and the manager's note, if there are any. */
function Status({ row: { confirmPlan, confirmStatus, supNote } }: { row: Change }) {
  const { light, ...colors } = useColors();
  const text = [confirmStatus, supNote].filter(Boolean).join(' ');
  const name = decisions[String(confirmPlan) as keyof typeof decisions] ?? 'dark';
  return !!text && <AppText style={[styles.line, { color: readable(colors[name], light) }]}>{text}</AppText>;
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  heading: { flex: 1, fontWeight: '700' },
  name: { fontWeight: '600' },
  line: { fontSize: font.small },
});
