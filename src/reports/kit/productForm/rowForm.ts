import { createContext, use } from 'react';

export interface ProductRow {
  productId: number | null;
  productName: string | null;
  productCode: string | null;
  upload?: number | null;
}

/** What the fields of a row need of the form around them. */
export interface RowForm<Row> {
  /** Entered values of a row. */
  onChange: (row: Row, values: Partial<Row>) => void;
  /** What only the form knows of a row, such as that an amount was refused. */
  onMark: (row: Row, marks: object) => void;
  isOpen: (row: Row) => boolean;
}

/** The same for a row of any report. */
interface FormAround extends Omit<RowForm<ProductRow>, 'onChange'> {
  onChange: (row: ProductRow, values: object) => void;
}

const closed: FormAround = { onChange: () => {}, onMark: () => {}, isOpen: () => false };
export const RowFormContext = createContext(closed);

/** The form that a row stands in. */
export const useRowForm = () => use(RowFormContext);
