import { useState } from 'react';
import { ChipBar } from '@/components/chips/ChipBar';
import { LoadingView } from '@/components/loading/LoadingView';
import { useLoaded } from '@/core/view/useLoaded';
import { _competitorId } from '@/editions/config';
import {
  clearAllDataPOSM,
  type DisplayedModel,
  getListDisplayByModel,
  updatePOPDisplayBymodel,
} from '@/storage/display/models';
import { getlistTabCompetitor } from '@/storage/display/products';
import { getCompetitorByModel } from '@/storage/otherBrands/lists';
import { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { POSMUI } from '../../kit/labels/POSMUI';
import { askToClear, clearing } from '../../kit/productForm/clearing';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductForm } from '../../kit/productForm/ProductForm';
import type { ListInput } from '../../kit/rules/entries';
import { moneyRule } from '../../kit/rules/fields';
import { has } from '../../kit/rules/rows';

interface Props {
  report: VisitReport;
  listInput: readonly ListInput[];
}

const filters = { entered: 'Sản phẩm đã nhập' };
const isEntered = ({ displayValue, quantityStock, priceValue }: DisplayedModel) =>
  [displayValue, quantityStock, priceValue].some(has);

const price = moneyRule({ min: 10_000, step: 1000 }, '10.000');
const ruleOf = ({ displayType }: ListInput) => (displayType === 'priceValue' ? price : undefined);

/** The models of a brand with their numbers and the labels on them. */
export function InputDisplayByModel({ report, listInput }: Props) {
  const { visit, isSent } = report;
  const [brandId, setBrandId] = useState(_competitorId);
  const { data: tabs } = useLoaded(() => getlistTabCompetitor());
  const { data: brands } = useLoaded(() => getCompetitorByModel());
  const { rows, rewrite, form } = useReportRows({
    report,
    load: () => getListDisplayByModel(visit),
    id: 'productId',
    save: ({ productId }, values) => updatePOPDisplayBymodel({ productId, ...values }, visit),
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
      top={
        brands.length > 1 && (
          <ChipBar
            chips={brands.map(({ id, name }) => ({ id: id ?? 0, name: name ?? '' }))}
            chosen={[brandId]}
            onPress={({ id }) => setBrandId(id)}
          />
        )
      }
      tools={(_, showAll) => [
        clearing({
          title: 'Xóa dữ liệu đã nhập',
          ask: askToClear(),
          isSent,
          clear: () => rewrite(() => clearAllDataPOSM(visit)).then(showAll),
        }),
      ]}
      renderRow={(row, index) => (
        <ProductCard row={row} index={index} fields={listInput} ruleOf={ruleOf}>
          <POSMUI item={row} isSent={isSent} />
        </ProductCard>
      )}
    />
  );
}
