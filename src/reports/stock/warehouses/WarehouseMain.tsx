import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { AppModal } from '@/components/modal/AppModal';
import { FloatActionButton } from '@/components/view/FloatActionButton';
import { recordIn } from '@/core/format/read';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState, useColors } from '@/core/state/store';
import { useRawReport } from '@/storage/rawReports/useRawReport';
import { atTop } from '@/storage/send/sendReport';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { agreesToSend, hasAnswers } from '../../kit/groupedRows/checks';
import { GroupedRows } from '../../kit/groupedRows/GroupedRows';
import { type GroupKeys, keysOf } from '../../kit/groupedRows/grouping';
import { ItemWarehouse } from './ItemWarehouse';
import { isReported, searchIn, type WarehouseReportRow } from './rows';
import { ScreenListResult } from './ScreenListResult';

const checks = [hasAnswers(isReported), agreesToSend];

/** Which warehouses serve a store, and in which role. The report can be sent any number of times. */
export function WarehouseMain({ navigation }: ScreenProps) {
  const { red, white } = useColors();
  const keys = keysOf(recordIn<GroupKeys>(useAppState((state) => state.kpiinfo.reportItem)));
  const { rows, error, isSent, edit, put, load, send } = useRawReport<WarehouseReportRow>({ again: true, told: atTop });
  const report = useVisitReport<{ rows: readonly WarehouseReportRow[] }>({
    isSent,
    closedBy: [],
    read: () => ({ rows: rows ?? [] }),
    checks,
    send: () => send(),
  });
  const [isAdding, setAdding] = useState(false);
  const close = () => setAdding(false);
  const change = (changed: WarehouseReportRow) =>
    edit((all) => all.map((row) => (row.WareHouseId === changed.WareHouseId ? changed : row)));
  return (
    <ReportPage navigation={navigation} report={report} isLoading={!rows} onRetry={error ? load : undefined}>
      <ScreenListResult rows={rows ?? []} onChange={change} />
      <FloatActionButton typeAction="PRESS_ITEM" iconActionName="add" onAction={() => setAdding(true)} />
      <AppModal visible={isAdding} onClose={close}>
        <GroupedRows
          rows={rows ?? []}
          keys={keys}
          id="WareHouseId"
          placeholder="Tìm kiếm kho"
          searchIn={searchIn}
          allWithoutChoice
          hidesOnlyGroup
          searchesTabs
          onChoose={put}
          renderRow={(row, index) => <ItemWarehouse item={row} index={index} onChange={change} />}
        />
        <View style={styles.close}>
          <ButtonAction iconName="close" iconColor={white} backgroundColor={red} onPress={close} />
        </View>
      </AppModal>
    </ReportPage>
  );
}

const styles = StyleSheet.create({ close: { position: 'absolute', bottom: 24, alignSelf: 'center' } });
