import { groupedBy } from '@/core/format/lists';
import type { ProductRow } from './rowForm';

export interface FormRow extends ProductRow {
  categoryName: string | null;
  subCatId?: number | null;
  subCategory: string | null;
  divisionId?: number | null;
  /** 1: the user has added the product. */
  isAddProduct?: number | null;
}

export interface CategoryTab {
  categoryName?: string | null;
  divisionId?: number | null;
  division?: string | null;
}

export interface TabChoice {
  /** Shows this brand alone. */
  brandId?: number;
  /** A category without rows has no tab. */
  onlyFilled?: boolean;
  /** The tabs are brands. */
  byBrand?: true;
  /** The title of a tab with so many rows. */
  titleOf?: (name: string, count: number) => string;
}

const usualTitle = (name: string, count: number) => `${name}(${count})`;

/** The categories, or the brands, with their rows. */
export function tabsWith<Row extends FormRow, Tab extends CategoryTab>(
  tabs: readonly Tab[],
  rows: readonly Row[],
  { brandId, onlyFilled, byBrand, titleOf = usualTitle }: TabChoice,
) {
  const isShown = ({ divisionId }: CategoryTab) => brandId === undefined || divisionId === brandId;
  const id = byBrand ? 'divisionId' : 'categoryName';
  const byTab = groupedBy<FormRow, typeof id>(rows.filter(isShown), id);
  return tabs
    .filter(isShown)
    .map((tab) => {
      const own = (byTab.get(tab[id] ?? null) ?? []) as Row[];
      // A target may be for a product that the phone does not know.
      const name = (byBrand ? tab.division : tab.categoryName) ?? 'Khác';
      return { key: `${tab.divisionId} ${tab.categoryName}`, title: titleOf(name, own.length), own, tab };
    })
    .filter(({ own }) => own.length > 0 || !onlyFilled);
}
