import { StyleSheet } from 'react-native';
import { phrase } from '@/core/format/text';
import { ToastError } from '@/core/overlay/toasts';
import { showFormNote } from '../../kit/notes/FormNote';
import { clearing } from '../../kit/productForm/clearing';
import { ProductField } from '../../kit/productForm/ProductField';
import type { ProductRow } from '../../kit/productForm/rowForm';
import type { Tool } from '../../kit/productForm/ToolsSheet';
import { isShortNote } from '../../kit/rules/entries';

// What the reports on quantities and prices share.

interface RowProps {
  item: ProductRow;
  index: number;
}

export const quantity = { id: 1, name: 'Số lượng', displayType: 'quanity' };
export const price = { id: 2, name: 'Giá', displayType: 'price' };

export const InputQuantity = ({ item, index }: RowProps) => (
  <ProductField row={item} input={quantity} index={index} placeholder="SL" style={styles.quantity} />
);

export function InputPrice({ item }: RowProps) {
  const refusal = (why: string) => ({ text: phrase`Giá sản phẩm ${item.productName} ${why}`, title: 'Thông báo' });
  const texts = { low: refusal('không được nhỏ hơn 10,000 VNĐ'), odd: refusal('không được nhập số lẻ') };
  return <ProductField row={item} input={price} rule={{ min: 10_000, step: 1000, texts }} style={styles.price} />;
}

interface Clearings {
  category: string | null;
  clearAllData: () => Promise<unknown>;
  clearByCategory: () => Promise<unknown>;
  isLock: boolean;
}

/** The tools that empty entries, as long as the report is open. */
export function ToolsAction({ category, clearAllData, clearByCategory, isLock }: Clearings): Tool[] {
  const tool = (what: string, clear: () => Promise<unknown>) =>
    clearing({
      title: `Xoá ${what}`,
      ask: ['Xác nhận', `Bạn có muốn xoá ${what} đã nhập không ?`, 'Đồng ý', 'Huỷ'],
      clear,
    });
  return isLock
    ? []
    : [tool('tất cả dữ liệu', clearAllData), tool(phrase`dữ liệu ngành hàng ${category}`, clearByCategory)];
}

interface Note {
  text: string | null | undefined;
  isOpen: boolean;
  onClose: (text: string) => void;
}

/** Opens a note. The sheet stays open while the note is too short. */
export const NoteAction = ({ text, isOpen, onClose }: Note) =>
  showFormNote({
    text,
    isOpen,
    onConfirm: (next) => {
      if (!isShortNote(next)) return onClose(next);
      ToastError('Nhập ghi chú tối thiểu 5 kí tự', 'Thông báo', 'top');
      return false;
    },
  });

const styles = StyleSheet.create({ quantity: { width: 64 }, price: { width: 112 } });
