/*
 * Form for the products of `_competitorId`, in tabs by `displayRef`. `useDisplayRows` supplies
 * rows, tabs and the ways to change them, and the settings are turned into fields, notes and
 * limits on each render. The head of a tab edits what belongs to the whole category, and the cards
 * below edit one product each. The number of shelves is the one value that this component stores
 * itself.
 */
import { LoadingView } from '@/components/loading/LoadingView';
import { isOn } from '@/core/format/read';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { _competitorId, _competitorName } from '@/editions/config';
import { updateShelveDisplayReport } from '@/storage/display/entries';
import type { DisplayedProduct } from '@/storage/display/products';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { CategoryPhotos } from '../../kit/photoGroups/CategoryPhotos';
import { askToClear, clearing } from '../../kit/productForm/clearing';
import { kindOf } from '../../kit/productForm/fields';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductForm } from '../../kit/productForm/ProductForm';
import { ProductNotes } from '../../kit/productForm/ProductNotes';
import type { ListInput } from '../../kit/rules/entries';
import { moneyRule } from '../../kit/rules/fields';
import { has } from '../../kit/rules/rows';
import { type DisplayTab, useDisplayRows } from '../frame/useDisplayRows';
import { HeaderTab } from './HeaderTab';
import { inputsOf, notesOf, type RuleSettings } from './settings';

interface Props {
  navigation: Navigation;
  report: VisitReport;
  lstReport: RuleSettings;
  /** The products that the server names for the store, if any. */
  ofStore: unknown;
}

const filters = { entered: 'Xem dữ liệu đã nhập' };
/**
 * Fixed, whatever inputs the settings name. One value among these is enough for a row to pass the
 * filter of entered data, while a note alone is not.
 */
const numbers = ['quanity', 'price', 'quantityStock', 'quantitySuggest', 'fsmValue', 'tagPOPId'] as const;
const isEntered = (row: DisplayedProduct) => numbers.some((name) => has(row[name]));

/** The own brand's products with what the settings ask of each, and of its category. */
export function InputDisplayStockJWP({ navigation, report, lstReport, ofStore }: Props) {
  const { rows, tabs, share, writeNote, clear, form } = useDisplayRows(report, _competitorId, ofStore);
  // Must stay below the hook call. Both are needed, since the head looks up its row by the
  // `displayRef` of a tab.
  if (!rows || !tabs) return <LoadingView isLoading title="Đang tải dữ liệu..." />;

  const { isTakeByCate, minPrice, numCheckProduct } = lstReport;
  const { isOpen, isClosed, visit } = report;
  const inputs = inputsOf(lstReport);
  // With the switch off the list is empty, even if the settings name notes.
  const notes = isOn(lstReport.isNoteBySKU) ? notesOf(lstReport) : [];
  // A missing, zero or unreadable `minPrice` falls back to 1000, while "5000" gives 5000.
  const money = moneyRule({ min: Number(minPrice) || 1000 });
  // A missing setting becomes NaN and null becomes 0. Neither passes `most > 0` in `warn`, so
  // there is no warning without a limit.
  const most = Number(numCheckProduct);

  // The first argument picks the rows, the second is their new value, and the third stores it with
  // one call for the whole category. All rows must agree, because the head shows the first row it
  // finds and the check before a send reads an entered one.
  const countShelves = ({ displayRef }: DisplayTab, quantityShelves: number | null) =>
    share(
      (row) => row.displayRef === displayRef,
      { quantityShelves },
      () =>
        updateShelveDisplayReport({
          workId: visit.workId ?? null,
          displayRef,
          quantityShelves,
          division: _competitorName,
        }),
    );
  // Called when a field is left, and concerned with the quantity alone. It gives no result and
  // changes no value, so the number stays as typed: with a limit of 10, 12 shows the toast and 5
  // shows nothing.
  const warn = ({ displayType }: ListInput, value: number | null) => {
    if (displayType === 'quanity' && most > 0 && Number(value) >= most) {
      ToastError(`Số lượng trưng bày sản phẩm > ${most}`, 'Cảnh báo', 'top');
    }
  };
  return (
    <ProductForm
      {...form}
      canEdit={() => isOpen}
      rows={rows}
      tabs={tabs}
      isEntered={isEntered}
      filters={filters}
      tools={(_, showAll) =>
        isOpen
          ? [clearing({ title: 'Xóa dữ liệu đã nhập', ask: askToClear(), clear: () => clear().then(showAll) })]
          : []
      }
      renderHead={(tab) => (
        <HeaderTab
          row={rows.find(({ displayRef }) => displayRef === tab.displayRef)}
          lstReport={lstReport}
          isOpen={isOpen}
          onUpdateNote={(text) => writeNote(tab, text)}
          onUpdateShelves={(count) => countShelves(tab, count)}
        >
          {isOn(isTakeByCate) && (
            <CategoryPhotos navigation={navigation} category={tab.displayRef ?? ''} isClosed={isClosed} />
          )}
        </HeaderTab>
      )}
      renderRow={(row, index) => (
        <ProductCard
          row={row}
          index={index}
          fields={inputs}
          ruleOf={(input) => (kindOf(input).isMoney ? money : undefined)}
          onLeave={warn}
        >
          <ProductNotes row={row} notes={notes} />
        </ProductCard>
      )}
    />
  );
}
