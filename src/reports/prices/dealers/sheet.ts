import { agrees, type Check, type Checks, online } from '@/core/checks/checks';
import { isOn, listIn, recordIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type {
  DealerCompetitorPrices,
  DealerPriceProduct,
  DealerPriceRules,
  DealerPriceSheet,
} from '@/storage/prices/dealerPrices';
import type { FormRow } from '../../kit/productForm/categoryTabs';
import { isEntered, type ListInput, type ListNote, notesHold, numbersHold } from '../../kit/rules/entries';
import { among, eachRow } from '../../kit/rules/rows';
import { sureToSend } from '../../kit/rules/usual';

// The sheet of a chain of stores while it is filled in.

export type PriceNote = ListNote & { typeValue?: string };

/** A product as the form shows it, with its entries under the names that the inputs and notes give them. */
export interface PriceRow extends FormRow {
  /** The index in the sheet, because the ids of products are only unique within a brand. */
  productId: number;
  segmentId: number | null;
  segment: string | null;
  /** Only for the search, like `subCateName`. */
  category: string | null;
  subCateName: string | null;
  brand: string;
  isCheck: number;
  /** The product as it is sent back to the server. */
  product: DealerPriceProduct;
}

export interface Sheet {
  dealerCode: string;
  title: string;
  isSent: boolean;
  brands: DealerCompetitorPrices[];
  rows: PriceRow[];
  /** The rows as the server gave them. */
  known: readonly PriceRow[];
  inputs: ListInput[];
  notes: PriceNote[];
  rules: Partial<DealerPriceRules>;
}

export function sheetOf(dealer: DealerPriceSheet): Sheet {
  const brands = listIn<DealerCompetitorPrices>(dealer.listCompetitor) ?? [];
  // A minimum of 0 means the default one.
  const inputs = (listIn<ListInput>(dealer.listInput) ?? []).map((input) => ({
    ...input,
    min: Number(input.min) ? input.min : null,
  }));
  const notes = listIn<PriceNote>(dealer.listNote) ?? [];
  const columns = columnsOf({ inputs, notes });
  const products = brands.flatMap((brand) =>
    (listIn<DealerPriceProduct>(brand.ListProduct) ?? []).map((product) => ({ brand, product })),
  );
  const rows = products.map(({ brand, product }, productId): PriceRow => {
    const values = product as object as Record<string, unknown>;
    return {
      ...Object.fromEntries(columns.map((name) => [name, values[name] ?? null])),
      productId,
      productName: product.ProductName,
      productCode: product.ProductCode,
      category: product.Category ?? null,
      categoryName: product.CategoryName ?? null,
      subCatId: product.SubCatId,
      subCategory: product.SubCategory ?? null,
      subCateName: product.SubCateName ?? null,
      segmentId: product.SegmentId ?? null,
      segment: product.Segment ?? null,
      divisionId: brand.CompetitorId,
      brand: brand.CompetitorName,
      isCheck: Number(product.isCheck) || 0,
      product,
    };
  });
  return {
    dealerCode: dealer.dealerCode,
    title: dealer.dealerNameTitle,
    isSent: isOn(dealer.isUploaded),
    brands,
    rows,
    known: rows,
    inputs,
    notes,
    rules: recordIn<DealerPriceRules>(dealer.listConfig) ?? {},
  };
}

/** The row with new values, which are also written to the product that is sent. */
export const changed = (row: PriceRow, values: Partial<PriceRow>): PriceRow => ({
  ...row,
  ...values,
  product: { ...row.product, ...(values as object) },
});

/** The columns that hold the numbers and notes. */
const columnsOf = ({ inputs, notes }: Pick<Sheet, 'inputs' | 'notes'>) => [
  ...inputs.map(({ displayType }) => displayType),
  ...notes.map(({ noteType }) => noteType),
];

/** The rows without their numbers and notes. The ticks (`isCheck`) stay. */
export function emptied(sheet: Sheet): PriceRow[] {
  const nothing = Object.fromEntries(columnsOf(sheet).map((name) => [name, null]));
  return sheet.rows.map((row) => changed(row, nothing));
}

/** Whether a sheet holds entries that the server does not have. */
export function hasEntries(sheet: Sheet): boolean {
  const columns = ['isCheck', ...columnsOf(sheet)] as (keyof PriceRow)[];
  const entriesOf = (row: PriceRow | undefined) => columns.map((name) => row?.[name]).join('\n');
  const isEdited = (row: PriceRow, first: PriceRow | undefined) => row !== first && entriesOf(row) !== entriesOf(first);
  return !sheet.isSent && sheet.rows.some((row, index) => isEdited(row, sheet.known[index]));
}

/** The brands with their products as they are sent. */
export const brandsOf = ({ brands, rows }: Sheet): DealerCompetitorPrices[] =>
  brands.map((brand) => ({
    ...brand,
    ListProduct: JSON.stringify(
      rows.filter(({ divisionId }) => divisionId === brand.CompetitorId).map(({ product }) => product),
    ),
  }));

// The checks before the sheet is sent.

const of = ({ productName, categoryName, brand }: PriceRow) => phrase`${productName} - ${categoryName} - ${brand}`;
const title = 'Thông báo';

const entriesHold: Check<Sheet> = (sheet) => {
  const { inputs, notes } = sheet;
  return eachRow<Sheet>(
    among(
      isEntered(inputs, notes),
      numbersHold<PriceRow>(inputs, {
        missing: ({ name }, row) => ({ text: `Chưa nhập ${name} sản phẩm ${of(row)}`, title }),
        wrong: ({ name }, row) => ({ text: `Sai định dạng ${name} sản phẩm ${of(row)}`, title: 'sản phẩm' }),
      }),
      notesHold<PriceRow>(notes, {
        missing: ({ name }, row) => ({ text: `Chưa nhập ${name} ${of(row)}`, title }),
        short: ({ name }, row) => ({ text: `Nhập ${name} tối thiểu 5 kí tự ${of(row)}`, title }),
      }),
    ),
  )(sheet);
};

/** The brands without any entry. */
function emptyBrands({ brands, rows, inputs, notes }: Sheet) {
  const known = new Set(rows.filter(isEntered(inputs, notes)).map(({ divisionId }) => divisionId));
  return brands.filter(({ CompetitorId }) => !known.has(CompetitorId));
}

const isBegun: Check<Sheet> = (sheet) =>
  emptyBrands(sheet).length === sheet.brands.length && {
    text: 'Bạn chưa nhập bất kì dữ liệu nào!',
    title,
    by: 'toast',
  };

/** If a brand is empty, the chain's rule can refuse the sheet or replace the usual question. */
const isAgreed: Check<Sheet> = async (sheet) => {
  const { isConstraintByDealer } = sheet.rules;
  const hasGaps = emptyBrands(sheet).length > 0;
  if (hasGaps && isOn(isConstraintByDealer))
    return { text: 'Bạn chưa điền đủ thông tin các đối thủ!', title, by: 'toast' };
  const ask = hasGaps && isOn(isConstraintByDealer, 2) ? sendAllTheSame : sureToSend;
  return ask(sheet);
};
const sendAllTheSame = agrees(
  'Xác nhận',
  'Bạn chưa điền đủ thông tin các đối thủ, Có muốn lưu hay không?',
  'Đồng ý',
  'Huỷ',
);

export const checks: Checks<Sheet> = [entriesHold, isBegun, online('toast'), isAgreed];
