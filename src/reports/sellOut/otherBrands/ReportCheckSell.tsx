import type { AmountRule } from '@/components/number/rules';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import type { WorkInfo } from '@/core/state/types';
import { useLoaded } from '@/core/view/useLoaded';
import {
  type BrandSales,
  clearDataTrackingSellOut,
  getDataCompetitor,
  getTrackingSellOutResult,
  updateItemTrackingSellOut,
  uploadTrackingSellOut,
} from '@/storage/sellOut/otherBrands';
import { getListCatProduct } from '@/storage/sellOut/products';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useReportRows } from '../../kit/frame/useReportRows';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { askToClear, clearing } from '../../kit/productForm/clearing';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductForm } from '../../kit/productForm/ProductForm';
import type { ListInput } from '../../kit/rules/entries';
import { has } from '../../kit/rules/rows';
import { amounts, checks } from './checks';

const quantity: ListInput = { id: 1, name: 'Số lượng', displayType: 'quantity' };
const amount: ListInput = { id: 2, name: 'Tổng tiền', displayType: 'amount' };

const title = 'Thông báo';
const amountRule: AmountRule = {
  ...amounts,
  texts: {
    low: { text: 'nhập số tiền phải lớn hơn 10000!!', title },
    odd: { text: 'nhập số tiền không được lẻ!!', title },
  },
};

/** A brand as a row for `ProductForm`, which expects products. */
const asProduct = (row: BrandSales) => ({
  ...row,
  productId: row.id,
  productName: row.competitorName,
  productCode: null,
  subCategory: null,
});
type FormRow = ReturnType<typeof asProduct>;

/** The brands of a visit. Their categories have the names of the tabs, which the server may spell differently. */
async function loadBrands(visit: Partial<WorkInfo>): Promise<FormRow[]> {
  const tabs = await getListCatProduct();
  return (await getDataCompetitor(visit)).map((row) => {
    const tab = tabs.find(({ categoryId }) => categoryId === row.categoryId);
    return asProduct({ ...row, categoryName: tab?.categoryName ?? row.categoryName });
  });
}

const isEntered = (row: BrandSales) => has(row.quantity) || has(row.amount);
const titleOf = (category: string, count: number) => (count ? `${category} (${count})` : category);

/** What the brands sold in the store, by category. */
export function ReportCheckSell({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const { id, kpiId = id } = useAppState((state) => state.kpiinfo);
  const { data: tabs } = useLoaded(getListCatProduct);
  const { data: stored, reload } = useLoaded(() => getTrackingSellOutResult(visit));
  const report = useVisitReport({
    menu: { id: kpiId },
    closedBy: ['lock', 'otherDay'],
    isSent: stored && stored[0]?.upload === 1,
    // The checks look at the rows of the form, so that a refusal leads to one of them.
    read: async () => ({
      rows: (await loadBrands(visit)).filter(isEntered),
      entered: await getTrackingSellOutResult(visit),
    }),
    checks,
    send: async ({ entered }, of) => {
      await uploadTrackingSellOut(
        entered.filter((row) => has(row.quantity)),
        of.visit,
      );
      await reload();
    },
  });
  const { rows, rewrite, form } = useReportRows<FormRow>({
    report,
    load: () => loadBrands(visit),
    id: 'id',
    save: (row, values) => updateItemTrackingSellOut({ id: row.id, ...values }),
  });
  return (
    <ReportPage navigation={navigation} report={report} isLoading={!rows || !tabs}>
      <ProductForm
        {...form}
        canEdit={() => !report.isSent && !report.busy}
        rows={rows ?? []}
        tabs={tabs ?? []}
        titleOf={titleOf}
        levels={[]}
        filters={{ entered: 'Sản phẩm đã nhập' }}
        isEntered={isEntered}
        tools={(_, showAll) => [
          clearing({
            title: 'Xóa dữ liệu đã nhập',
            ask: askToClear(),
            isSent: report.isClosed,
            clear: () => rewrite(() => clearDataTrackingSellOut(visit)).then(showAll),
          }),
        ]}
        renderRow={(row, index) => (
          <ProductCard
            row={row}
            index={index}
            fields={[quantity, amount]}
            ruleOf={(input) => (input === amount ? amountRule : undefined)}
          />
        )}
      />
    </ReportPage>
  );
}
