import { createContext, use } from 'react';

export interface ProductRow {
  productId: number | null;
  productName: string | null;
  productCode: string | null;
  upload?: number | null;
}

/** What the fields of a row need of the form around them. */
export interface RowForm<Row> {
  /** Called with the values that the user has entered in a row. */
  onChange: (row: Row, values: Partial<Row>) => void;
  /** What only the form knows of a row, such as that an amount was refused. */
  onMark: (row: Row, marks: object) => void;
  canEdit: (row: Row) => boolean;
}

/** Like `RowForm`, but for the rows of any report. */
interface FormAround extends Omit<RowForm<ProductRow>, 'onChange'> {
  onChange: (row: ProductRow, values: object) => void;
}

const closed: FormAround = { onChange: () => {}, onMark: () => {}, canEdit: () => false };
export const RowFormContext = createContext(closed);

/** The form around a row. */
export const useRowForm = () => use(RowFormContext);
