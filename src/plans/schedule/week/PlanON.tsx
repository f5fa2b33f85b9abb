import { type ReactNode, use, useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View, type ViewInstance } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { Reveal } from '@/components/form/fault';
import { Icon } from '@/components/icon/Icon';
import { Button } from '@/components/view/Button';
import { Card } from '@/components/view/Card';
import { EmptyState } from '@/components/view/EmptyState';
import { START_TIME } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { StorePlanRow } from '@/storage/plans/WorkingPlanAPI';
import { font, space, touch } from '@/Themes/tokens';
import { type Times, TimeWheels } from './TimeWheels';

export interface DayStore extends StorePlanRow {
  /** The times on the wheels while these are open. They only count once they are confirmed. */
  picked?: Times;
}

const timesOf = ({ timeIn, timeOut }: StorePlanRow): Times => ({
  timeIn: timeIn || START_TIME,
  timeOut: timeOut || START_TIME,
});
const spanOf = ({ timeIn, timeOut }: Times) => `${timeIn} - ${timeOut}`;

/** Whether other times are chosen than the store has. */
export const isPicked = (store: DayStore) => !!store.picked && spanOf(store.picked) !== spanOf(timesOf(store));

interface Props {
  stores: readonly DayStore[];
  onStore: (store: DayStore) => void;
  reason: string;
  onReason: (reason: string) => void;
  onConfirm: (store: DayStore) => unknown;
}

/** The stores of a day, whose times can be changed. */
export const PlanON = ({ stores, onStore, reason, onReason, onConfirm }: Props) => (
  <FormScroll contentContainerStyle={styles.form}>
    <FormGroup
      editable
      multiline
      name="reason"
      title="Lý do thay đổi"
      placeholder="Ghi chú..."
      value={reason}
      handleChangeForm={onReason}
    />
    {stores.map((store) => (
      <StoreTimes key={store.shopId} store={store} onStore={onStore} onConfirm={onConfirm} />
    ))}
    {!stores.length && <EmptyState icon="store" text="Không có dữ liệu" />}
  </FormScroll>
);

interface StoreProps extends Pick<Props, 'onStore' | 'onConfirm'> {
  store: DayStore;
}

function StoreTimes({ store, onStore, onConfirm }: StoreProps) {
  const { greylight, surface, success } = useColors();
  const isLocked = String(store.isLockDay) !== '0';
  const { picked } = store;
  const times = picked ?? timesOf(store);
  const pick = (next?: Times) => onStore({ ...store, picked: next });
  return (
    <Card>
      <AppText style={styles.name}>{store.shopName}</AppText>
      <AppText style={[styles.address, { color: greylight }]}>{store.address}</AppText>
      <Press
        disabled={isLocked}
        aria-expanded={!!picked}
        onPress={() => pick(picked ? undefined : times)}
        style={[styles.line, { borderColor: surface }]}
      >
        <AppText style={styles.label}>Thời gian</AppText>
        <AppText style={styles.name}>{spanOf(times)}</AppText>
        <Icon name={isLocked ? 'lock' : picked ? 'chevron-up' : 'chevron-down'} size={14} color={greylight} />
      </Press>
      {picked && (
        <InView>
          <TimeWheels times={picked} onChange={pick} />
          <Button
            title="Xác nhận"
            icon="check"
            color={success}
            onPress={() => onConfirm({ ...store, ...times, picked: undefined })}
          />
        </InView>
      )}
    </Card>
  );
}

/** Scrolls to its content if that opens below the edge of the window. */
function InView({ children }: { children: ReactNode }) {
  const view = useRef<ViewInstance>(null);
  const reveal = use(Reveal);
  const { height } = useWindowDimensions();
  const show = useEffectEvent(() =>
    view.current?.measureInWindow((_x, y, _width, own) => y + own > height && reveal(view.current)),
  );
  useEffect(() => show(), []);
  return (
    <View ref={view} style={styles.times}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.m },
  name: { fontWeight: '600' },
  address: { fontSize: font.small },
  line: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s, borderTopWidth: 1 },
  label: { flex: 1 },
  times: { gap: space.m },
});
