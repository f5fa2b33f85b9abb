import type { Level } from '@/components/list/headed';
import { LoadingView } from '@/components/loading/LoadingView';
import { type Flag, isOn, recordIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import { useLoaded } from '@/core/view/useLoaded';
import {
  type Amount,
  dataCompetitorMarketPrice,
  GetOnlyCompetitor,
  getListPriceCompetitor,
  type MarketPriceItem,
} from '@/storage/prices/marketPrices';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductForm } from '../../kit/productForm/ProductForm';
import type { ListInput } from '../../kit/rules/entries';
import { hasPrice, priceFields, ruleWith, spokenName } from './amounts';
import { checksOfOthers, checksOfSome } from './checks';
import { type PriceList, PriceReport } from './PriceReport';
import { usePriceRows } from './usePriceRows';

/** The settings of the report. It asks for the amounts that are on. */
interface Settings extends Partial<Record<Amount, Flag>> {
  /** On: the report includes the own brand. */
  isAllCompetitor?: Flag;
  /** On: the report can be sent with missing prices. */
  notCheckAll?: Flag;
}

/** What the products of other brands cost in a store. */
export function PriceComperitor({ navigation }: ScreenProps) {
  const settings = recordIn<Settings>(useAppState((state) => state.kpiinfo.reportItem)) ?? {};
  const isAll = isOn(settings.isAllCompetitor);
  const list: PriceList = {
    brands: isAll ? dataCompetitorMarketPrice : GetOnlyCompetitor,
    items: (visit) => getListPriceCompetitor(visit, isAll),
    fields: priceFields.filter(({ displayType }) => isOn(settings[displayType])),
  };
  return (
    <PriceReport
      navigation={navigation}
      list={list}
      checks={isOn(settings.notCheckAll) ? checksOfSome : checksOfOthers}
    >
      {(report) => <Prices report={report} list={list} />}
    </PriceReport>
  );
}

const levels: readonly Level<MarketPriceItem>[] = [
  { by: 'categoryId', title: ({ categoryName }) => categoryName ?? '' },
  { by: 'subCatId', title: ({ subCatId, subCategory }) => (subCatId && subCategory) || '' },
];

const noFilters = {};
const titleOf = (brand: string | null, count: number) => phrase`${brand} (${count}) `;

function Prices({ report, list }: { report: VisitReport; list: PriceList }) {
  const { rows, form } = usePriceRows(report, list.items);
  const { data: brands } = useLoaded(list.brands);
  if (!rows || !brands) return <LoadingView isLoading title="Đang cập nhật dữ liệu" />;
  return (
    <ProductForm
      {...form}
      rows={rows}
      byBrand
      tabs={brands.map(({ competitorId, competitorName }) => ({
        divisionId: competitorId,
        division: competitorName,
      }))}
      titleOf={titleOf}
      levels={levels}
      filters={noFilters}
      isEntered={hasPrice}
      endFrom={4}
      renderRow={(row, index) => (
        <ProductCard row={row} index={index} fields={list.fields} ruleOf={(input) => ruleOf(row, index, input)} />
      )}
    />
  );
}

function ruleOf({ productName }: MarketPriceItem, index: number, input: ListInput) {
  const name = spokenName(input);
  const say = (text: string, title: string) => ({ text: phrase`${index + 1}. ${productName}: ${text}`, title });
  return ruleWith({
    empty: say(`Chưa nhập ${name}`, 'Chưa nhập liệu'),
    odd: say(`${name} không được nhập số lẻ`, 'Lỗi nhập số lẻ'),
    low: say(`${name} nhập sai định dạng`, 'Sai định dạng'),
  });
}
