import { formatNumber, isValid } from '@/core/format/numbers';
import { isOn, listIn } from '@/core/format/read';
import { phrase, searched } from '@/core/format/text';
import type { DetailGroup, DetailLine, DetailSubGroup } from './rows';

/** What the user has opened and searches for. */
export interface Opened {
  group?: DetailGroup;
  /** The user has closed the group again. */
  isClosed?: boolean;
  /** `g2` of the open subgroup; null if all are closed. If undefined, the server's `isChoose` says which are open. */
  subGroup?: string | null;
  search?: string;
  lineSearch?: string;
}

interface Head {
  title: string;
  total: string;
}

/** A row of the list. */
export type Entry =
  | { kind: 'group'; group: DetailGroup; isOpen: boolean }
  | { kind: 'search'; of: 'search' | 'lineSearch' }
  | { kind: 'subGroup'; subGroup: DetailSubGroup; isOpen: boolean }
  | { kind: 'product'; line: DetailLine }
  | { kind: 'sale'; line: DetailLine; outer?: Head & { icon: string }; inner?: Head };

/** Longer lists can be searched. */
const short = 9;

export function entriesOf(groups: readonly DetailGroup[], opened: Opened): Entry[] {
  return groups.flatMap((group): Entry[] => {
    const isOpen = group === opened.group && !opened.isClosed;
    return [{ kind: 'group', group, isOpen }, ...(isOpen ? subGroupsOf(group, opened) : [])];
  });
}

function subGroupsOf({ DataSubGroup, dataSubGroup }: DetailGroup, opened: Opened): Entry[] {
  const all = listIn<DetailSubGroup>(DataSubGroup ?? dataSubGroup) ?? [];
  const isOpen = ({ g2, isChoose }: DetailSubGroup) =>
    opened.subGroup === undefined ? isOn(isChoose) : String(g2) === opened.subGroup;
  return [
    ...searchOf(all, 'search'),
    ...searched(all, opened.search ?? '', ['n2']).flatMap((subGroup): Entry[] => [
      { kind: 'subGroup', subGroup, isOpen: isOpen(subGroup) },
      ...(isOpen(subGroup) ? linesOf(subGroup, opened) : []),
    ]),
  ];
}

function linesOf({ DataSubGroup, isProductList }: DetailSubGroup, { lineSearch = '' }: Opened): Entry[] {
  const lines = listIn<DetailLine>(DataSubGroup) ?? [];
  if (!isOn(isProductList)) return salesOf(lines);
  const found = searched(lines, lineSearch, ['ProductName']);
  return [...searchOf(lines, 'lineSearch'), ...found.map((line): Entry => ({ kind: 'product', line }))];
}

const searchOf = (rows: readonly unknown[], of: 'search' | 'lineSearch'): Entry[] =>
  rows.length > short ? [{ kind: 'search', of }] : [];

/** Adds two levels of headings to the sales, each heading with its total. */
function salesOf(lines: readonly DetailLine[]): Entry[] {
  const [first] = lines;
  const main = first?.keyMain || 'EmployeeId';
  const inside = first?.keyGroup || 'WorkDate';
  const name = first?.keyGroupName || 'DateView';
  const sumOf = (line: DetailLine, ...fields: string[]) => {
    const same = lines.filter((other) => fields.every((field) => other[field] === line[field]));
    const sum = same.reduce((total, { SaleValue }) => total + (Number(SaleValue) || 0), 0);
    return `${formatNumber(sum, ',')} ${line.UnitPrice ?? ''}`;
  };
  return lines.map((line, index): Entry => {
    const before = lines[index - 1];
    const startsOuter = !before || before[main] !== line[main];
    const startsInner = startsOuter || before[inside] !== line[inside];
    return {
      kind: 'sale',
      line,
      outer: startsOuter
        ? { title: line.n3 ?? '', icon: line.iconG3 || 'person-circle', total: sumOf(line, main) }
        : undefined,
      inner: startsInner ? { title: String(line[name] ?? ''), total: sumOf(line, main, inside) } : undefined,
    };
  });
}

const priced = (title: string, price: unknown, unit: unknown) => isValid(price) && `${title}: ${price} ${unit ?? ''}`;

/** What a line says under the name of its product. */
export const productTexts = ({ Quantity, DisplayArea, Price, UnitPrice, SellQuantity }: DetailLine) => [
  isValid(Quantity) && phrase`Số lượng: ${Quantity} ` + (isValid(DisplayArea) ? `- ${DisplayArea}` : ''),
  priced('Giá', Price, UnitPrice),
  isValid(SellQuantity) && phrase`Số lượng bán: ${SellQuantity}`,
];

export const saleTexts = ({ OrderValue, Price, PriceNPP, SalePrice, UnitPrice }: DetailLine) => [
  isValid(OrderValue) && phrase`Số lượng: ${OrderValue}`,
  priced('Giá', Price, UnitPrice),
  priced('Giá NPP', PriceNPP, UnitPrice),
  priced('Doanh số', SalePrice, UnitPrice),
];
