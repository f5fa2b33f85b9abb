import { useState } from 'react';
import { ChipBar } from '@/components/chips/ChipBar';
import { LoadingView } from '@/components/loading/LoadingView';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { Navigation } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { useLoaded } from '@/core/view/useLoaded';
import { _competitorId } from '@/editions/config';
import { displayPhotoType } from '@/storage/display/photoType';
import { clearCategoryDisplay, clearedOfCategory, type DisplayedProduct } from '@/storage/display/products';
import { everyBrand } from '@/storage/queries/brands';
import { getCompetitorProductBy } from '@/storage/queries/productLevels';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { CategoryPhotos } from '../../kit/photoGroups/CategoryPhotos';
import { askToClear, clearing } from '../../kit/productForm/clearing';
import { ProductForm } from '../../kit/productForm/ProductForm';
import { type DisplayTab, useDisplayRows } from '../frame/useDisplayRows';
import { openCategoryNote } from './categoryNote';
import { isEntered } from './checks';
import { DisplayProductRow } from './DisplayProductRow';
import type { BrandSettings } from './settings';

interface Props {
  navigation: Navigation;
  report: VisitReport;
  lstReport: BrandSettings;
  /** The products that the server names for the store, if any. */
  ofStore: unknown;
}

const searchIn = ['productName', 'productCode'] as const;
const filters = { entered: 'Xem dữ liệu đã nhập' };
const titleOf = (category: string | null, count: number) => (count ? phrase`${category}(${count})` : (category ?? ''));

/** The products of one brand at a time, by category, with notes and photos. */
export function InputDisplayReport({ navigation, report, lstReport, ofStore }: Props) {
  const { data: brands } = useLoaded(() => getCompetitorProductBy(_competitorId, lstReport.isByType ?? 0));
  const { rows, tabs, share, writeNote, form } = useDisplayRows(report, everyBrand, ofStore);
  const [brandId, setBrandId] = useState(_competitorId);
  const { isClosed, isOpen, visit } = report;
  if (!rows || !tabs || !brands) return <LoadingView isLoading title="Đang tải dữ liệu..." />;

  const most = Number(lstReport.numCheckProduct);
  const change = (row: DisplayedProduct, values: Partial<DisplayedProduct>) => {
    form.onChange(row, values);
    if (most > 0 && Number(values.quanity) > most) {
      ToastError(`Số lượng trưng bày sản phẩm > ${most}`, 'Cảnh báo', 'top');
    }
  };
  const clearCategoryInputs = ({ categoryId, division }: DisplayTab) =>
    share(
      (row) => row.categoryId === categoryId && row.division === division,
      clearedOfCategory,
      () => clearCategoryDisplay({ categoryId, division }, visit),
    );
  const noteOf = (tab: DisplayTab) =>
    rows.find(({ displayRef, division }) => displayRef === tab.displayRef && division === tab.division)?.displayComment;
  return (
    <ProductForm
      {...form}
      onChange={change}
      isEntered={isEntered}
      rows={rows}
      tabs={tabs}
      brandId={brandId}
      onBrand={setBrandId}
      searchIn={searchIn}
      filters={filters}
      titleOf={titleOf}
      top={
        // A refusal may lead to a brand that is not offered. The user needs the chips to leave it again.
        (brands.length > 1 || brandId !== _competitorId) && (
          <ChipBar
            chips={brands.map(({ id, name }) => ({ id: id ?? 0, name: name ?? '' }))}
            chosen={[brandId]}
            onPress={({ id }) => setBrandId(id)}
          />
        )
      }
      tools={(tab, showAll) =>
        isOpen
          ? [
              clearing({
                title: phrase`Xóa dữ liệu ${tab.categoryName} đã nhập`,
                ask: askToClear(phrase`${tab.categoryName} `),
                clear: async () => {
                  clearCategoryInputs(tab);
                  showAll();
                },
              }),
            ]
          : []
      }
      renderHead={(tab) => (
        <CategoryPhotos
          navigation={navigation}
          category={displayPhotoType(tab.division ?? '', tab.categoryName)}
          hasLibrary={isOn(lstReport.isAlbum)}
          isClosed={isClosed}
          onNote={
            isOn(lstReport.isNoteBySKU)
              ? undefined
              : () => openCategoryNote(noteOf(tab), isOpen, (text) => writeNote(tab, text))
          }
        />
      )}
      renderRow={(row, index) => (
        <DisplayProductRow item={row} index={index} lstReport={lstReport} isClosed={isClosed} />
      )}
    />
  );
}
