/*
 * Shows the display report with ticks, prices and places, category by category. The outer
 * component chooses the checks from the settings and hands the report to Entries. There the rows,
 * tabs and places are loaded, and the form object of useDisplayRows is spread into ProductForm,
 * which calls back for the tools, the photos and each product row.
 */
import { LoadingView } from '@/components/loading/LoadingView';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { Navigation, ScreenProps } from '@/core/navigation/navigation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { useLoaded } from '@/core/view/useLoaded';
import type { DisplayedProduct } from '@/storage/display/products';
import { GetByListCode } from '@/storage/queries/masterLists';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { showFormNote } from '../../kit/notes/FormNote';
import { CategoryPhotos } from '../../kit/photoGroups/CategoryPhotos';
import { askToClear, clearing } from '../../kit/productForm/clearing';
import { ProductForm } from '../../kit/productForm/ProductForm';
import { isShortNote } from '../../kit/rules/entries';
import { has } from '../../kit/rules/rows';
import { DisplayReport } from '../frame/DisplayReport';
import { useDisplaySettings } from '../frame/settings';
import { type DisplayTab, useDisplayRows } from '../frame/useDisplayRows';
import { checksWithPlaces } from './checks';
import { RenderItemData } from './RenderItemData';

const filters = { entered: 'Sản phẩm đã nhập' };
/**
 * A tick alone is enough: a row with isCheck 1 counts as entered even without a quantity, price or
 * place.
 */
const isEntered = ({ quanity, price, displayArea, isCheck }: DisplayedProduct) =>
  [quanity, price, displayArea].some(has) || isOn(isCheck);
/**
 * A count of 3 gives 'TV (3)', a count of 0 just 'TV'. Without a count, a null category becomes an
 * empty text.
 */
const titleOf = (category: string | null, count: number) => (count ? phrase`${category} (${count})` : (category ?? ''));

/** Quantities, prices and places of the own brand's products, with a note and photos for each category. */
export function DisplayPriceReportZeph({ navigation }: ScreenProps) {
  const checks = checksWithPlaces(useDisplaySettings());
  return (
    <DisplayReport navigation={navigation} closedBy={['otherDay', 'lock']} checks={checks}>
      {(report) => <Entries navigation={navigation} report={report} />}
    </DisplayReport>
  );
}

/** Only a send closes the entries. On another day they can still be edited, but not sent. */
function Entries({ navigation, report }: { navigation: Navigation; report: VisitReport }) {
  const { isSent } = report;
  const settings = useDisplaySettings();
  const { data: places } = useLoaded(() => GetByListCode('DisplayArea'));
  const { rows, tabs, isFree, writeNote, clear, form } = useDisplayRows(report);
  // This return must stay below the hooks, because React needs the same hooks in the same order on
  // each render.
  if (!rows || !tabs || !places) return <LoadingView isLoading title="Đang tải dữ liệu..." />;

  // Looks at the rows of all categories. Without this condition, a visit with no ticks at all
  // would have its rows with isCheck 0 and a positive quantity marked as odd under the filter.
  const isTicked = rows.some(({ isCheck }) => isOn(isCheck));
  // The note is read from the first row with the tab's displayRef, as the rows of a tab share it.
  // If the tab has no row, the text is undefined.
  const openNote = (tab: DisplayTab) =>
    showFormNote({
      text: rows.find(({ displayRef }) => displayRef === tab.displayRef)?.displayComment,
      placeholder: 'Nhập ghi chú ở đây.',
      isOpen: !isSent && isFree,
      confirm: 'Lưu',
      onConfirm: (text) => {
        // A short note never reaches writeNote. The returned false is how the note form learns
        // that the text was refused.
        if (isShortNote(text)) {
          ToastError('Vui lòng nhập ghi chú ít nhất 5 ký tự.', 'Thông báo', 'top');
          return false;
        }
        writeNote(tab, text);
        ToastSuccess('Đã lưu ghi chú.', 'Thông báo', 'top');
      },
    });
  return (
    <ProductForm
      {...form}
      rows={rows}
      tabs={tabs}
      isEntered={isEntered}
      filters={filters}
      titleOf={titleOf}
      tools={({ categoryId, categoryName }, showAll) => [
        clearing({
          title: phrase`Xóa dữ liệu ${categoryName} Đã nhập`,
          ask: askToClear(phrase`${categoryName} `),
          isSent,
          // showAll waits for the clearing to finish and is not called if it fails.
          clear: () => clear(categoryId).then(showAll),
        }),
        clearing({
          title: 'Xóa tất cả dữ liệu đã nhập',
          ask: askToClear(' '),
          isSent,
          // Without a category, the clearing covers the whole report.
          clear: () => clear().then(showAll),
        }),
      ]}
      renderHead={(tab) => (
        <CategoryPhotos
          byGroups
          navigation={navigation}
          category={tab.categoryName ?? ''}
          isClosed={isSent}
          onNote={() => openNote(tab)}
        />
      )}
      renderRow={(row, index, onlyEntered) => (
        <RenderItemData
          item={row}
          index={index}
          lstReport={settings}
          listMaster={places}
          isFilterCheck={onlyEntered && isTicked}
        />
      )}
    />
  );
}
