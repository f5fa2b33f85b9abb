import { useState } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';
import { MessageInfo } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import {
  getInstallable,
  getLstInstallPOP,
  type InstalledPOP,
  insertInstallPOP,
  insertReasonPOP,
  uploadPOPSHOP,
} from '@/storage/materials/installPOP';
import { getReasonPOP } from '@/storage/queries/masterLists';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useReportRows } from '../../kit/frame/useReportRows';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { MaterialTabs } from '../stock/MaterialTabs';
import { DeployedRow, type Words } from './DeployedRow';
import { checks, type InstallRow, tabsOf, withEntries } from './installed';
import { chooseReason } from './ReasonSheet';

const words: Words = {
  reason: '-- chọn --',
  quantity: 'nhập số lượng',
  refuse: (stock) => MessageInfo(`số lượng lắp đặt không được lớn hơn số lượng tồn kho là: ${stock}`),
};

/** The material that a store gets from the employee's own stock. The entries are saved until the server has them. */
export function POPByShop({ navigation, route }: ScreenProps<{ titlePage?: string } | undefined>) {
  const visit = useAppState((state) => state.workinfo);
  const { data: reasons = [] } = useLoaded(getReasonPOP);
  const stock = useLoaded(getInstallable);
  const report = useVisitReport<InstalledPOP[]>({
    isSent: false,
    closedBy: [],
    read: () => getLstInstallPOP(visit),
    checks,
    send: async (entries, { visit }) => {
      await uploadPOPSHOP(entries, visit);
      await reload();
      void stock.reload();
    },
  });
  const {
    rows = [],
    isFree,
    edit,
    reload,
  } = useReportRows<InstallRow>({
    report,
    load: async () => withEntries(stock.data ?? [], await getLstInstallPOP(visit)),
    version: stock.data,
    id: 'popId',
    save: (row, { installQuantity, reasonId = null, reasonName = null }) =>
      installQuantity === undefined
        ? insertReasonPOP(visit, row, { id: reasonId, name: reasonName })
        : insertInstallPOP(visit, row, installQuantity),
  });
  const [index, setIndex] = useState(0);
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={route.params?.titlePage}
      isLoading={!rows.length && (stock.isLoading || !isFree)}
      onRetry={stock.data ? undefined : stock.reload}
    >
      <MaterialTabs
        tabs={tabsOf(rows)}
        index={index}
        onIndex={setIndex}
        refreshing={stock.isLoading}
        onRefresh={() => void stock.reload()}
        renderRow={(row, index, shown) => (
          <DeployedRow
            item={row}
            title={row.popName}
            stock={`Tồn kho cá nhân: ${row.quantityMyHouse ?? 0}`}
            quantity={row.installQuantity ?? null}
            reason={row.reasonName}
            words={words}
            isOpen={report.isOpen}
            index={index}
            totalRow={shown.length}
            onQuantity={(installQuantity) => edit(row, { installQuantity })}
            onReason={() =>
              chooseReason({
                title: row.popName,
                reasons,
                chosen: row.reasonId,
                onChoose: (reason) => reason && edit(row, { reasonId: reason.id, reasonName: reason.name }),
              })
            }
          />
        )}
      />
    </ReportPage>
  );
}
