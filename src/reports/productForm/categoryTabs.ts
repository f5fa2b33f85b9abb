/*
 * Pairs each category with its rows and gives it a key and a title for a row of tabs. One brand
 * test narrows both the rows and the categories, then the rows are found by category name. The
 * order of `tabs` is kept.
 */
import { groupedBy } from '@/core/format/lists';
import type { ProductRow } from './rowForm';

export interface FormRow extends ProductRow {
  categoryName: string | null;
  subCatId?: number | null;
  subCategory: string | null;
  divisionId?: number | null;
}

export interface CategoryTab {
  categoryName: string | null;
  divisionId?: number | null;
}

export interface TabChoice {
  /** Shows this brand alone. */
  brandId?: number;
  /** A category without rows has no tab. */
  onlyFilled?: boolean;
  /** The title of a tab with so many rows. */
  titleOf?: (category: string | null, count: number) => string;
}

/**
 * A category named A with 3 rows becomes 'A(3)'.
 */
const usualTitle = (category: string | null, count: number) => `${category}(${count})`;

/** The categories with their rows. */
export function tabsWith<Row extends FormRow, Tab extends CategoryTab>(
  tabs: readonly Tab[],
  rows: readonly Row[],
  { brandId, onlyFilled, titleOf = usualTitle }: TabChoice,
) {
  // Without a `brandId` everything passes, and so do rows without a division. With one, the
  // division must be equal, and 0 is a brand like others.
  const isShown = ({ divisionId }: CategoryTab) => brandId === undefined || divisionId === brandId;
  // Rows are narrowed before grouping, because a category name alone does not tell its brand.
  const byCategory = groupedBy(rows.filter(isShown), 'categoryName');
  return tabs
    .filter(isShown)
    .map((tab) => {
      // A category without rows gets an empty list, which `onlyFilled` can then drop.
      const own = byCategory.get(tab.categoryName) ?? [];
      return { key: `${tab.divisionId} ${tab.categoryName}`, title: titleOf(tab.categoryName, own.length), own, tab };
    })
    .filter(({ own }) => own.length > 0 || !onlyFilled);
}
