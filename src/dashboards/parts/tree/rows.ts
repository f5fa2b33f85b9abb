import type { Cell } from '../FigureTable';

// Data that the server summarises on three levels. The server decides what each level means.

export interface DetailGroup {
  g1?: number | string | null;
  n1?: string | null;
  subn1?: Cell;
  iconG1?: string | null;
  totalSaleValue?: Cell;
  DataSubGroup?: DetailSubGroup[] | null;
  /** `DataSubGroup` as JSON, for replies in which the list itself is missing. */
  dataSubGroup?: string | null;
  /** 1: open from the start. */
  isChoose?: number | null;
}

export interface DetailSubGroup {
  g2?: number | string | null;
  n2?: string | null;
  subn2?: Cell;
  iconG2?: string | null;
  TotalSaleValue?: Cell;
  DataSubGroup?: DetailLine[] | null;
  /** 1: its lines are products, else sales. */
  isProductList?: number | null;
  isChoose?: number | null;
}

export interface DetailLine {
  ProductName?: string | null;
  isProductOOS?: number | null;
  Quantity?: Cell;
  DisplayArea?: Cell;
  Price?: Cell;
  UnitPrice?: Cell;
  SellQuantity?: Cell;
  /** Of a sale: the fields by which the lines are grouped, and the one that names the inner group. */
  keyMain?: string | null;
  keyGroup?: string | null;
  keyGroupName?: string | null;
  n3?: string | null;
  iconG3?: string | null;
  SaleValue?: number | null;
  OrderValue?: Cell;
  PriceNPP?: Cell;
  SalePrice?: Cell;
  [field: string]: unknown;
}
