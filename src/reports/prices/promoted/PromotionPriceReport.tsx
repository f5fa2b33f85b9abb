import { useState } from 'react';
import { ChipBar } from '@/components/chips/ChipBar';
import { LoadingView } from '@/components/loading/LoadingView';
import { recordIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import { _competitorId } from '@/editions/config';
import { getlistTabCompetitor } from '@/storage/display/products';
import {
  clearAllPromotionPrice,
  clearPromotionPriceByCat,
  getListPromotion,
  getPromotionResult,
  type PricedProduct,
  updateItemPricePromotion,
  uploadPromotionPrice,
} from '@/storage/prices/promotionPrices';
import { getCompetitorProductBy } from '@/storage/queries/productLevels';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useReportRows } from '../../kit/frame/useReportRows';
import { useVisitReport, type VisitReport } from '../../kit/frame/useVisitReport';
import { askToClear, clearing } from '../../kit/productForm/clearing';
import { ProductForm } from '../../kit/productForm/ProductForm';
import { has, isPositive } from '../../kit/rules/rows';
import { RenderItemProduct } from './RenderItemProduct';
import { checks, type Facts } from './rules';

/** What products cost in the promotions of a store. */
export function PromotionPriceReport({ navigation }: ScreenProps) {
  const settings = recordIn(useAppState((state) => state.kpiinfo.reportItem));
  // Only the number 1 counts, not the text "1".
  const isAll = settings?.isByType === 1 ? 1 : 0;
  const report = useVisitReport<Facts>({
    closedBy: ['lock', 'otherDay'],
    read: async ({ visit }) => ({
      rows: await getListPromotion(visit, isAll),
      hasCategories: (await getlistTabCompetitor(_competitorId, isAll)).length > 1,
    }),
    checks,
    send: async (_, { visit }) => {
      const rows = await getPromotionResult(visit);
      return uploadPromotionPrice(
        rows.filter(({ retailPrice }) => has(retailPrice)),
        visit,
      );
    },
  });
  return (
    <ReportPage navigation={navigation} report={report}>
      <Prices report={report} isAll={isAll} />
    </ReportPage>
  );
}

const filters = { entered: 'Xem dữ liệu đã nhập' };
const isEntered = ({ retailPrice, discountPrice, promotionType }: PricedProduct) =>
  has(retailPrice) || has(discountPrice) || isPositive(promotionType);
const titleOf = (category: string | null, count: number) => phrase`${category}${count ? `(${count})` : ''}`;

function Prices({ report, isAll }: { report: VisitReport; isAll: 0 | 1 }) {
  const { visit, isClosed } = report;
  const [brandId, setBrandId] = useState(_competitorId);
  const { data: tabs } = useLoaded(() => getlistTabCompetitor(_competitorId, isAll));
  const { data: brands } = useLoaded(() => getCompetitorProductBy(_competitorId, isAll));
  const { rows, rewrite, form } = useReportRows({
    report,
    load: () => getListPromotion(visit, isAll),
    id: 'productId',
    save: ({ Id }, values) => updateItemPricePromotion({ Id, ...values }),
  });
  if (!rows || !tabs || !brands) return <LoadingView isLoading title="Đang tải dữ liệu..." />;
  return (
    <ProductForm
      {...form}
      rows={rows}
      tabs={tabs}
      brandId={brandId}
      onBrand={setBrandId}
      isEntered={isEntered}
      filters={filters}
      titleOf={titleOf}
      levels={[]}
      top={
        isAll === 1 && (
          <ChipBar
            chips={brands.map(({ id, itemName }) => ({ id: id ?? 0, name: itemName ?? '' }))}
            chosen={[brandId]}
            onPress={({ id }) => setBrandId(id)}
          />
        )
      }
      tools={(tab, showAll) =>
        isClosed
          ? []
          : [
              clearing({
                title: 'Xoá tất cả dữ liệu',
                ask: askToClear(),
                clear: () => rewrite(() => clearAllPromotionPrice(visit)).then(showAll),
              }),
              clearing({
                title: phrase`Xoá dữ liệu ngành hàng ${tab.categoryName}`,
                ask: [
                  'Xác nhận',
                  phrase`Bạn có muốn xoá dữ liệu ngành hàng ${tab.categoryName} thuộc hãng ${tab.division} đã nhập không ?`,
                  'Đồng ý',
                  'Huỷ',
                ],
                clear: () => rewrite(() => clearPromotionPriceByCat(visit, tab)),
              }),
            ]
      }
      renderRow={(row, index) => <RenderItemProduct row={row} index={index} />}
    />
  );
}
