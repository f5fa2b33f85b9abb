import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { Page } from '@/components/view/Page';
import { today } from '@/core/format/dates';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useAppState } from '@/core/state/store';
import type { DisplayedProduct } from '@/storage/display/products';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductForm } from '../../kit/productForm/ProductForm';
import type { ListInput } from '../../kit/rules/entries';
import { has } from '../../kit/rules/rows';
import { useDisplayRows } from '../frame/useDisplayRows';

const listInput: ListInput[] = [
  { id: 1, name: 'Trưng bày', displayType: 'quanityDisplay' },
  { id: 2, name: 'Tồn kho', displayType: 'quanity' },
  { id: 3, name: 'Đề xuất', displayType: 'quantitySuggest' },
  { id: 4, name: 'Giá', displayType: 'price' },
];
const filters = { entered: 'Đã nhập' };
const isEntered = ({ quanityDisplay, quanity, quantitySuggest, price }: DisplayedProduct) =>
  [quanityDisplay, quanity, quantitySuggest, price].some(has);
const noHeadings: [] = [];
const anyAmount = () => undefined;

/** The own brand's numbers, which another report sends. */
export function DisplayVolna({ navigation }: ScreenProps) {
  const visit = useAppState((state) => state.workinfo);
  const title = useAppState((state) => state.kpiinfo.menuNameVN);
  const { rows, tabs, isFree, form } = useDisplayRows(0);
  const isOpen = isFree && visit.workDate === today() && rows?.[0]?.upload !== 1;
  return (
    <Page>
      <HeaderCustom title={title} leftFunc={() => navigation.goBack()} />
      {rows && tabs ? (
        <ProductForm
          {...form}
          isOpen={() => isOpen}
          rows={rows}
          tabs={tabs}
          isEntered={isEntered}
          filters={filters}
          levels={noHeadings}
          titleOf={(category) => category ?? ''}
          renderRow={(row, index) => <ProductCard row={row} index={index} fields={listInput} ruleOf={anyAmount} />}
        />
      ) : (
        <LoadingView isLoading title="Đang cập nhật dữ liệu" />
      )}
    </Page>
  );
}
