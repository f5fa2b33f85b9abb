import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { NumPad_V2 } from '@/components/number/NumPad_V2';
import { removeDuplicate } from '@/core/format/lists';
import { phrase } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import { POSMContext } from '@/storage/materials/POSMContext';
import type { PosmProduct } from '@/storage/materials/products';
import { enteredValue } from '@/storage/visitRows/entered';
import { space } from '@/Themes/tokens';
import type { useReportRows } from '../../kit/frame/useReportRows';
import type { VisitReport } from '../../kit/frame/useVisitReport';
import { POSMUI } from '../../kit/labels/POSMUI';
import { askToClear, clearing } from '../../kit/productForm/clearing';
import { RemoveProduct } from '../../kit/productForm/MoreProducts';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { ProductForm } from '../../kit/productForm/ProductForm';
import { isPositive } from '../../kit/rules/rows';

interface Props {
  report: VisitReport;
  products: ReturnType<typeof useReportRows<PosmProduct>>;
}

const filters = { entered: 'Sản phẩm đã kiểm tra' };

/** The day's products by category: how many are displayed, the material on them, and a note. */
export function InputPosm({ report, products: { rows = [], rewrite, form } }: Props) {
  const { isSent, isOtherDay, isClosed, isOpen, visit } = report;
  const categories = removeDuplicate(rows, 'categoryName').toSorted(
    (a, b) => Number(a.categoryId) - Number(b.categoryId),
  );
  const clearingOf = (title: string, showAll: () => void, category?: PosmProduct) =>
    clearing({
      title,
      ask: askToClear(category && `${category.categoryName ?? ''} `),
      isSent,
      clear: () => rewrite(() => POSMContext.PosmClearData(visit, category?.categoryId)).then(showAll),
    });
  return (
    <ProductForm
      {...form}
      canEdit={() => isOpen}
      rows={rows}
      tabs={categories}
      isEntered={({ displayValue }) => isPositive(displayValue)}
      filters={filters}
      tools={(category, showAll) =>
        isOtherDay
          ? []
          : [
              clearingOf(`Xóa dữ liệu ${category.categoryName ?? ''} Đã nhập`, showAll, category),
              clearingOf('Xóa dữ liệu đã nhập', showAll),
            ]
      }
      renderRow={(row, index) => (
        <ProductCard
          row={row}
          index={index}
          beside={
            !!row.addMore && isOpen && <RemoveProduct onPress={() => rewrite(() => POSMContext.removeProduct(row))} />
          }
        >
          <Entries row={row} index={index} isOpen={isOpen} onChange={(values) => form.onChange(row, values)} />
          <POSMUI item={row} isSent={isClosed} disabled={!isPositive(row.displayValue)} />
        </ProductCard>
      )}
    />
  );
}

interface EntriesProps {
  row: PosmProduct;
  index: number;
  isOpen: boolean;
  onChange: (values: Partial<PosmProduct>) => void;
}

function Entries({ row, index, isOpen, onChange }: EntriesProps) {
  const write = (posmNote: string) => onChange({ posmNote });
  return (
    <>
      <FormGroup
        multiline
        name="posmNote"
        iconName="comment-alt"
        placeholder="Nhập ghi chú"
        label={phrase`Nhập ghi chú ${row.productName}`}
        editable={isOpen}
        value={enteredValue(row.posmNote) ?? ''}
        handleChangeForm={write}
      />
      <View style={styles.display}>
        <AppText style={styles.target}>{isPositive(row.defaultValue) && `Chỉ tiêu : ${row.defaultValue}`}</AppText>
        <NumPad_V2
          key={row.productId}
          value={row.displayValue}
          index={index}
          placeholderText="SL"
          upload={!isOpen}
          handerNumberChange={(_, displayValue) => onChange({ displayValue })}
          containerStyle={styles.number}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  display: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  target: { flex: 1 },
  number: { width: 170 },
});
