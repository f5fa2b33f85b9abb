import { StyleSheet, View } from 'react-native';
import { SwitchRow } from '@/components/form/SwitchRow';
import { Icon } from '@/components/icon/Icon';
import { today } from '@/core/format/dates';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useColors } from '@/core/state/store';
import type { WorkInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { StoreSettings } from '@/storage/visits/storeSettings';
import { checkAddWork, updateWorkStatus } from '@/storage/visits/visitRecord';
import { radius, space } from '@/Themes/tokens';

interface Props {
  navigation: Navigation;
  visit: Partial<WorkInfo>;
  settings: StoreSettings;
}

/** The options of a visit that only some stores have. */
export function VisitOptions({ navigation, visit, settings }: Props) {
  const { light, surface } = useColors();
  const setSuccess = useSuccess(visit);
  const mayFail = settings.ktc === 1 && visit.workDate === today();
  const hasTasks = settings.toDoList === 1;
  if (!mayFail && !hasTasks) return null;
  return (
    <View style={[styles.card, { backgroundColor: light, borderColor: surface }]}>
      {mayFail && (
        <SwitchRow
          icon="handshake"
          title="Ghé thăm thành công"
          on={visit.workStatus !== 0}
          onTurn={(on) => void setSuccess(on)}
        />
      )}
      {hasTasks && <TodoRow onPress={() => navigation.navigate('todolist')} />}
    </View>
  );
}

function useSuccess(visit: Partial<WorkInfo>) {
  const dispatch = useAppDispatch();
  return async (isSuccess: boolean) => {
    const { workId, shopId, workDate } = visit;
    if (workId === undefined || shopId === undefined || workDate === undefined) return;
    const workStatus = isSuccess ? 1 : 0;
    await updateWorkStatus(workId, workStatus);
    const stored = await checkAddWork({ ...visit, shopId, workDate });
    if (stored?.workStatus === workStatus) await dispatch(AppCreateAction.SetReport(stored));
    else ToastError('Lỗi dữ liệu trong máy');
  };
}

function TodoRow({ onPress }: { onPress: () => void }) {
  const { accent, placeholderText } = useColors();
  return (
    <Press onPress={onPress} style={styles.row}>
      <View style={styles.icon}>
        <Icon name="tasks" size={18} color={accent} />
      </View>
      <AppText style={{ flex: 1 }}>Việc cần làm của cửa hàng</AppText>
      <Icon name="chevron-right" size={12} color={placeholderText} />
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: space.l, borderRadius: radius.m, borderWidth: 1, overflow: 'hidden' },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
  },
  icon: { width: 28, alignItems: 'center' },
});
