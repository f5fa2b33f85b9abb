import { headed, type Item } from '@/components/list/headed';
import { formatNumber } from '@/core/format/numbers';
import { listIn } from '@/core/format/read';
import { finder, phrase } from '@/core/format/text';
import type { ViewerPhoto } from '@/photos/viewer/stamped';

/** A day as the server sends it. */
export interface DashboardDetailRow {
  sellDate: string | null;
  /** JSON: its sales. */
  sellOutDetail?: string | null;
}

/** A sale. */
export interface SalesDetailLine {
  ShopId?: number | null;
  ShopName?: string | null;
  EmployeeName?: string | null;
  /** The customer; in a sell-in, the distributor. */
  ContactName?: string | null;
  Phone?: string | null;
  /** Above 0 when a product was sold. */
  ProductId?: number | null;
  ProductName?: string | null;
  Category?: string | null;
  CategoryVN?: string | null;
  CompetitorName?: string | null;
  Price?: number | null;
  PriceNPP?: number | null;
  SalePrice?: string | number | null;
  Quantity?: number | null;
  Incentive?: number | null;
  listPhoto?: ViewerPhoto[] | null;
}

export interface SalesDay {
  /** The index in the month, which identifies the day. */
  place: number;
  sellDate: string | null;
  lines: SalesDetailLine[];
}

export const daysOf = (rows: readonly DashboardDetailRow[]): SalesDay[] =>
  rows.map(({ sellDate, sellOutDetail }, index) => ({
    place: index,
    sellDate,
    lines: listIn<SalesDetailLine>(sellOutDetail) ?? [],
  }));

/** The days with matching sales, reduced to those sales; without a search all days. */
export function searchedDays(days: readonly SalesDay[], search: string, fields: readonly (keyof SalesDetailLine)[]) {
  if (!search) return days;
  const found = finder(search);
  return days
    .map((day) => ({ ...day, lines: day.lines.filter((line) => found(...fields.map((field) => line[field]))) }))
    .filter(({ lines }) => lines.length);
}

export type Entry = { day: SalesDay; isOpen: boolean } | Item<SalesDetailLine>;

const byStore = [{ by: 'ShopId', title: ({ ShopName }: SalesDetailLine) => ShopName ?? '' }] as const;

/** The days, and under each open one its sales by store. */
export const entriesOf = (days: readonly SalesDay[], opened: readonly number[]): Entry[] =>
  days.flatMap((day) => {
    const isOpen = opened.includes(day.place);
    return [{ day, isOpen }, ...(isOpen ? headed(day.lines, byStore) : [])];
  });

const money = (value: number | null | undefined) => `${formatNumber(value, ',')} VNĐ`;

export function sellOutTexts(line: SalesDetailLine): string[] {
  const isProduct = Number(line.ProductId) > 0;
  return [
    line.ContactName && `Khách hàng: ${line.ContactName}`,
    line.Phone && `SĐT: ${line.Phone}`,
    isProduct && phrase`Sản phẩm: ${line.ProductName}`,
    line.CompetitorName && `Hãng: ${line.CompetitorName}`,
    phrase`Ngành hàng: ${line.CategoryVN}`,
    isProduct && `Giá: ${money(line.Price)}`,
    Number(line.Incentive) > 0 && `Incentive: ${money(line.Incentive)}`,
  ].filter((text) => !!text) as string[];
}

export const sellInTexts = (line: SalesDetailLine): string[] =>
  [
    phrase`Nhân viên : ${line.EmployeeName}`,
    phrase`Nhà phân phối : ${line.ContactName}`,
    phrase`Sản phẩm : ${line.ProductName}`,
    line.Price && `Giá : ${formatNumber(line.Price, ',')}`,
    line.PriceNPP && `Giá NPP : ${formatNumber(line.PriceNPP, ',')}`,
    line.SalePrice && String(line.SalePrice),
  ].filter((text) => !!text) as string[];
