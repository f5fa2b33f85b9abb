import { useState } from 'react';
import { ChipBar } from '@/components/chips/ChipBar';
import { LoadingView } from '@/components/loading/LoadingView';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useLoaded } from '@/core/view/useLoaded';
import { _competitorId } from '@/editions/config';
import {
  dataCompetitorMarketPrice,
  dataTabMarketPrice,
  getListAllMarketPrice,
  getListMarketPrice,
  type MarketPriceItem,
} from '@/storage/prices/marketPrices';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductForm } from '../../kit/productForm/ProductForm';
import type { ListInput } from '../../kit/rules/entries';
import { hasFault, hasPrice, priceFields, ruleWith, spokenName } from './amounts';
import { checksOfAll } from './checks';
import { type PriceList, PriceReport } from './PriceReport';
import { usePriceRows } from './usePriceRows';

const list: PriceList = {
  brands: dataCompetitorMarketPrice,
  /** Only the items that belong to a tab. */
  async items(visit) {
    const tabs = await dataTabMarketPrice();
    return (await getListAllMarketPrice(visit)).filter((row) =>
      tabs.some((tab) => tab.divisionId === row.divisionId && tab.categoryName === row.categoryName),
    );
  },
  fields: priceFields,
  startsFromZero: true,
};

/** What the products of each brand cost in a store. */
export const MarketPriceReport = ({ navigation }: ScreenProps) => (
  <PriceReport navigation={navigation} list={list} checks={checksOfAll}>
    {(report) => <Prices report={report} />}
  </PriceReport>
);

const filters = { entered: 'Sản phẩm đã nhập lớn hơn 0', wrong: 'Sản phẩm nhập lỗi' };
const fits = { wrong: hasFault };
const titleOf = (category: string | null, count: number) => phrase`${category}${count ? `(${count})` : ''}`;

function Prices({ report }: { report: VisitReport }) {
  const [chosen, choose] = useState<number | undefined>(_competitorId);
  const brandId = chosen ?? _competitorId;
  const { rows, form } = usePriceRows(report, getListMarketPrice);
  const { data: tabs } = useLoaded(dataTabMarketPrice);
  const { data: brands } = useLoaded(dataCompetitorMarketPrice);
  if (!rows || !tabs || !brands) return <LoadingView isLoading title="Đang tải dữ liệu..." />;
  return (
    <ProductForm
      // Resets the search and the filters when the user chooses another brand.
      key={brandId}
      {...form}
      rows={rows}
      tabs={tabs}
      brandId={brandId}
      isEntered={hasPrice}
      filters={filters}
      fits={fits}
      titleOf={titleOf}
      endFrom={7}
      top={
        <ChipBar
          chips={brands.map(({ competitorId, competitorName }) => ({ id: competitorId, name: competitorName ?? '' }))}
          chosen={chosen === undefined ? [] : [chosen]}
          onPress={({ id }) => choose(id === chosen ? undefined : id)}
        />
      }
      renderRow={(row, index) => (
        <ProductCard row={row} index={index} fields={priceFields} ruleOf={(input) => ruleOf(row, index, input)} />
      )}
    />
  );
}

function ruleOf({ productName }: MarketPriceItem, index: number, input: ListInput) {
  const say = (text: string) => ({
    text: phrase`Sản phẩm thứ ${index + 1} : ${productName}\nMục : ${spokenName(input)}, ${text}!`,
    title: 'Error',
  });
  return ruleWith({
    empty: say('chưa nhập giá trị'),
    odd: say('Số tiền không được lẻ'),
    low: say('Nhập sai định dạng'),
  });
}
