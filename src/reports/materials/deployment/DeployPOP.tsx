import { phrase } from '@/core/format/text';
import { useLeaving } from '@/core/navigation/leaving';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { getPOPByShop, installPOPByShop } from '@/storage/materials/materials';
import { GetByListCode } from '@/storage/queries/masterLists';
import { sendNew } from '@/storage/send/sendNew';
import { finishReport } from '@/storage/send/sendReport';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { has } from '../../kit/rules/rows';
import { GroupedStock } from '../stock/GroupedStock';
import { useStock } from '../stock/useStock';
import { DeployedRow, type Words } from './DeployedRow';
import { checks, type Deployment, groupsOf, isCounted, isEntered, isTyped } from './deployment';
import { chooseReason } from './ReasonSheet';

const words: Words = {
  reason: '-- Chọn --',
  quantity: 'Số lượng',
  refuse: () => ToastError('Số lượng triển khai phải nhỏ hơn hoặc bằng số lượng kho đang có!!'),
};

/** The material of the employee's own stock that a store gets, in one send. */
export function DeployPOP({ navigation }: ScreenProps) {
  const { shopId } = useAppState((state) => state.workinfo);
  const { data: reasons = [] } = useLoaded(() => GetByListCode("'ReasonPOP'"));
  const stock = useStock<Deployment>({
    load: async () => {
      const materials = await getPOPByShop(shopId);
      return materials && groupsOf(materials);
    },
    name: 'popName',
    isEntered: isCounted,
  });
  const edit = ({ popId }: Deployment, values: Partial<Deployment>) =>
    stock.edit((item) => (item.popId === popId ? { ...item, ...values } : item));

  const entered = stock.groups.flatMap(({ items }) => items).filter(isEntered);
  const hasEntries = entered.some(isTyped);
  useLeaving({ navigation, hasEntries });
  const report = useVisitReport<{ rows: readonly Deployment[] }>({
    isSent: false,
    closedBy: ['lock'],
    read: () => ({ rows: entered }),
    checks,
    send: async ({ rows }, { visit }) => {
      const sent = await sendNew({
        name: `DEPLOYED ${shopId} ${visit.workDate}`,
        items: rows.map(({ popId, popName, quantity, reasonId }) => ({ popId, popName, quantity, reasonId })),
        id: ({ popId }) => popId,
        nameOf: ({ popName, quantity }) => phrase`${popName} (${quantity})`,
        send: (left) => {
          const ids = left.map(({ popId }) => popId);
          return installPOPByShop(rows.filter(({ popId }) => ids.includes(popId)).map((row) => ({ ...row, shopId })));
        },
      });
      if (!sent?.some(({ isAccepted, isFound }) => isAccepted || isFound)) return;
      const taken = sent.filter(({ isAccepted }) => isAccepted).map(({ item }) => item.popId);
      // Clear what was accepted, so that it can't be sent twice.
      stock.edit((item) =>
        taken.includes(item.popId) ? { ...item, quantity: null, reasonId: null, reasonName: null } : item,
      );
      await finishReport(visit);
      if (taken.length === rows.length) void stock.reload();
    },
  });
  const choose = (item: Deployment) =>
    chooseReason({
      title: item.popName,
      reasons,
      chosen: item.reasonId,
      mayClear: true,
      onChoose: (reason) => {
        edit(item, { reasonId: reason?.id ?? null, reasonName: reason?.name ?? null });
        stock.open(stock.group);
      },
    });
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      middle={{ iconMiddle: 'list', middleFunc: () => !stock.isLoading && stock.toggleEntered() }}
    >
      <GroupedStock
        stock={stock}
        id="popId"
        onGroup={(group) => stock.open(group, stock.onlyEntered ? ({ quantity }) => Number(quantity) > 0 : undefined)}
        renderRow={(item, index) => (
          <DeployedRow
            item={item}
            title={phrase`${index + 1}. ${item.popName}`}
            count={item.quantityMyHouse}
            stock={has(item.quantityMyHouse) && `Tồn kho cá nhân : ${item.quantityMyHouse}`}
            quantity={has(item.quantity) ? Number(item.quantity) : null}
            reason={item.reasonName}
            words={words}
            // Entries made while the stock loads again would be lost.
            isOpen={report.isOpen && !stock.isLoading}
            index={index}
            totalRow={stock.rows.length}
            onQuantity={(quantity) => edit(item, { quantity: quantity === null ? null : String(quantity) })}
            onReason={() => choose(item)}
          />
        )}
      />
    </ReportPage>
  );
}
