import { useState } from 'react';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { photoSettings } from '@/photos/report/groups';
import { getAllPhotos } from '@/storage/photos/photoReads';
import { useRawReport } from '@/storage/rawReports/useRawReport';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { ActionMenu, type MenuAction } from '../../kit/groupedRows/ActionMenu';
import { emptying } from '../../kit/groupedRows/emptying';
import { GroupedRows, type InView } from '../../kit/groupedRows/GroupedRows';
import { fittingNow, isChosen } from '../../kit/groupedRows/grouping';
import { CategoryPhotos } from '../../kit/photoGroups/CategoryPhotos';
import { Product } from './Product';
import {
  checksOf,
  type DisplayStockRow,
  entering,
  type Facts,
  isEntered,
  keys,
  type ListedProduct,
  listedRows,
  photoTypeOf,
} from './rows';

const searchIn = ['ProductName', 'ProductCode'] as const;
const enteredTitle = 'Xem dữ liệu đã nhập';

/** What a store shows of a list that the server prepares for it. */
export function DisplayStockHome({ navigation }: ScreenProps) {
  const settings = photoSettings(useAppState((state) => state.kpiinfo));
  const { rows, error, isSent, edit, load, send } = useRawReport<DisplayStockRow>();
  const [group = rows?.[0]?.ItemGroup, setGroup] = useState<string | null>();
  const listed = listedRows(rows ?? [], group);
  const report = useVisitReport<Facts>({
    isSent,
    closedBy: [],
    read: async ({ visit: { reportId, shopId, workDate } }) => ({
      rows: listed,
      photos: await getAllPhotos(reportId, shopId, workDate),
    }),
    checks: checksOf(settings),
    send: () => send(),
  });
  const [onlyEntered, setOnlyEntered] = useState<(row: ListedProduct) => boolean>();

  const enter = ({ place }: ListedProduct, values: Partial<DisplayStockRow>) => edit(entering(place, values));
  const empty = (isMeant = (_: DisplayStockRow) => true) => {
    edit((all) => all.map((row) => (isMeant(row) ? { ...row, Display: null, QuanityStock: null } : row)));
    setOnlyEntered(undefined);
  };
  const actionsOf = ({ tab: { id, name } }: InView): MenuAction[] => [
    {
      typeAction: 'SORT',
      title: enteredTitle,
      iconName: 'funnel-outline',
      onPress: () => setOnlyEntered(() => fittingNow(listed, 'place', isEntered)),
    },
    ...(report.isOpen
      ? [
          emptying(
            { typeAction: 'RESET_DATA', title: 'Xoá tất cả dữ liệu', iconName: 'sync-outline' },
            'Bạn có muốn xoá tất cả dữ liệu đã nhập không ?',
            () => empty(),
          ),
          emptying(
            { typeAction: 'DELETE', title: `Xoá dữ liệu ngành hàng ${name}`, iconName: 'trash-bin-outline' },
            `Bạn có muốn xoá dữ liệu ngành hàng ${name} đã nhập không ?`,
            () => empty(({ GroupName }) => GroupName === id),
          ),
        ]
      : []),
  ];
  return (
    <ReportPage navigation={navigation} report={report} isLoading={!rows} onRetry={error ? load : undefined}>
      <GroupedRows
        rows={listed}
        keys={keys}
        id="place"
        placeholder="Tìm kiếm sản phẩm"
        searchIn={searchIn}
        choice={{ keeps: true }}
        filter={onlyEntered}
        onChoose={(change) => setGroup(change(listed).find(isChosen)?.ItemGroup)}
        renderHead={(first) => (
          <CategoryPhotos
            navigation={navigation}
            category={photoTypeOf(first)}
            by="is"
            album="Hình ảnh"
            isClosed={report.isSent}
          />
        )}
        renderRow={(row, index) => <Product row={row} index={index} isOpen={report.isOpen} onChange={enter} />}
        renderMenu={(inView) => (
          <ActionMenu
            actions={actionsOf(inView)}
            mode={onlyEntered && { title: enteredTitle, end: () => setOnlyEntered(undefined) }}
          />
        )}
      />
    </ReportPage>
  );
}
