import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { HeaderProps } from '@/components/header/HeaderCustom';
import type { Navigation } from '@/core/navigation/navigation';
import { alertNotify } from '@/core/overlay/dialogs';
import { _competitorName } from '@/editions/config';
import { getDisplayUpload } from '@/storage/display/entries';
import type { OtherBrand } from '@/storage/otherBrands/rows';
import { photosOf } from '@/storage/photos/photoReads';
import { ReportPage } from '../../kit/frame/ReportPage';
import { useVisitReport } from '../../kit/frame/useVisitReport';
import { showFormNote } from '../../kit/notes/FormNote';
import { CategoryPhotos } from '../../kit/photoGroups/CategoryPhotos';
import { clearing } from '../../kit/productForm/clearing';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductField } from '../../kit/productForm/ProductField';
import { ProductForm } from '../../kit/productForm/ProductForm';
import { has } from '../../kit/rules/rows';
import { checks, type Facts, photoTypeOf } from './checks';
import { sendBoth } from './sending';
import { type BrandRow, useBrandRows } from './useBrandRows';

interface Props {
  navigation: Navigation;
  title?: string;
  /** Shows the own brand's products, or else what the other brands have. */
  isOwn: boolean;
  /** What the visit has counted of the other brands. */
  readOthers: (workId: number) => Promise<OtherBrand[]>;
  /** Replaces the send button once the report is sent. */
  sentButton: Pick<HeaderProps, 'iconRight' | 'rightFunc'>;
  /** Above the tabs. */
  top?: ReactNode;
}

const quantity = { id: 1, name: 'Số lượng', displayType: 'quanity' };
const price = { id: 2, name: 'Giá', displayType: 'price' };
const filters = { entered: 'Đã nhập' };
const isEntered = (row: BrandRow) => has(row.quanity) || has(row.price);

/**
 * The displayed quantities of the own brand or of the others, with notes and photos for each category. A send takes
 * both.
 */
export function BrandDisplay({ navigation, title, isOwn, readOthers, sentButton, top }: Props) {
  const report = useVisitReport<Facts>({
    read: async ({ visit: { workId = 0, shopId, workDate } }) => ({
      own: (await getDisplayUpload(workId)).filter(({ division }) => division === _competitorName),
      others: await readOthers(workId),
      photos: await photosOf({ shopId, photoDate: workDate }),
    }),
    checks,
    send: (facts, { visit }) => sendBoth(facts, visit),
  });
  const { isOpen } = report;
  const { rows, tabs, writeNote, clear, form } = useBrandRows(report, isOwn);

  const openNote = (categoryId: number) =>
    showFormNote({
      text: rows?.find((row) => row.categoryId === categoryId)?.displayComment,
      isOpen,
      confirm: 'Lưu',
      onConfirm: (text) => {
        writeNote(categoryId, text);
        alertNotify('Lưu ghi chú thành công');
      },
    });
  return (
    <ReportPage
      navigation={navigation}
      report={report}
      title={title}
      button={report.isSent ? sentButton : undefined}
      isLoading={!rows || !tabs}
    >
      <ProductForm
        {...form}
        canEdit={() => isOpen}
        rows={rows ?? []}
        tabs={tabs ?? []}
        isEntered={isEntered}
        filters={filters}
        levels={[]}
        titleOf={(category) => category ?? ''}
        top={top}
        tools={(_, showAll) =>
          isOpen
            ? [
                clearing({
                  title: 'Xóa tất cả dữ liệu',
                  ask: ['Chú ý', 'Bạn có muốn xóa tất cả dữ liệu trưng bày không?', 'Ok', 'Huỷ'],
                  clear: () => clear().then(showAll),
                }),
              ]
            : []
        }
        renderHead={({ categoryId }) => (
          <CategoryPhotos
            navigation={navigation}
            category={photoTypeOf(isOwn, categoryId)}
            by="is"
            album="Xem ảnh"
            isClosed={!isOpen}
            onNote={() => openNote(categoryId)}
          />
        )}
        renderRow={(row, index) => (
          <ProductCard
            row={row}
            index={index}
            beside={
              <>
                <ProductField row={row} input={quantity} index={index} style={styles.quantity} />
                {isOwn && <ProductField row={row} input={price} style={styles.price} />}
              </>
            }
          />
        )}
      />
    </ReportPage>
  );
}

const styles = StyleSheet.create({
  quantity: { width: 84 },
  price: { width: 112 },
});
