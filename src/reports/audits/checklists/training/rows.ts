import { type Flag, listIn, someIn } from '@/core/format/read';
import { _competitorName } from '@/editions/config';
import type { ListRow } from '@/storage/queries/masterLists';
import { getSubCatByCateId } from '@/storage/queries/productLevels';
import { getCategoryPromotion } from '@/storage/queries/products';

// The report is one list: first the entries for training contents, whose id is 0, then the product categories.

export interface TrainingCategory {
  id: number | null;
  name: string | null;
  /** Its sub-categories as a JSON text. */
  listSubCate?: string | null;
}

export interface SubCategory {
  id: number | null;
  name: string | null;
  /** How many were trained. */
  quantityFSM?: number | null;
  /** The name of the content that was chosen when the number was entered. */
  contentTraining?: string | null;
  /** The products that they were trained on, as a JSON text. */
  productList?: string | null;
}

export interface ContentEntry extends Pick<Content, 'name' | 'isRequired' | 'ref_Code'> {
  id: 0;
  /** The name again, which identifies the entry. */
  contentTraining: string | null;
  photoType: string;
  /** The number of trainees, if the content has no items. */
  quantityFSM: number | null;
  /** The items with their values, as a JSON text. */
  filterList: string | null;
}

export type TrainingRow = TrainingCategory | ContentEntry;

/** A training content as the server lists it. `filterList` has its items without values. */
export type Content = Pick<ListRow, 'name' | 'ref_Code' | 'ref_Name' | 'isRequired' | 'filterList'>;

/** An item of a content, with what is entered for it. */
export interface ContentItem {
  /** Null for the single number of a content without items. */
  id: number | null;
  itemName?: string | null;
  itemValue?: number | null;
  textValue?: string | null;
  /** The chosen row as a JSON text. */
  selectValue?: string | null;
  /** The chosen rows as a JSON text, each with a note of its own. */
  groupValue?: string | null;
  isUseGroup?: Flag;
  isUseSelect?: Flag;
  isUseText?: Flag;
  /** The list that rows are chosen from, and what it is called. */
  refCode?: string | null;
  refName?: string | null;
  isRequired?: Flag;
  /** On: 0 is an answer. */
  isZero?: Flag;
  imageLimit?: Flag;
  /** On: in a content of the kind "CONTENT", the item needs `imageLimit` photos, too. */
  constraintImage?: Flag;
}

/** A row that was chosen for an item, with the user's note. */
export interface NotedRow extends Omit<ListRow, 'textValue'> {
  textValue?: string | null;
}

export const isEntry = (row: TrainingRow): row is ContentEntry => row.id === 0;
export const isCategory = (row: TrainingRow): row is TrainingCategory => !!row.id;

/** The content is entered by product category. */
export const isOfProducts = ({ ref_Code }: Content) => ref_Code === 'PRODUCT';

export const subCategoriesOf = ({ listSubCate }: TrainingCategory) => listIn<SubCategory>(listSubCate) ?? [];
export const entryOf = (rows: readonly TrainingRow[], { name }: Content) =>
  rows.filter(isEntry).find(({ contentTraining }) => contentTraining === name);

const oneNumber = (entry?: ContentEntry): ContentItem[] => [{ id: null, itemValue: entry?.quantityFSM }];

/** What was entered for a content. */
export const itemsIn = (entry: ContentEntry) => someIn<ContentItem>(entry.filterList) ?? oneNumber(entry);

/** The items of a content, with what was entered so far. */
export function itemsOf(rows: readonly TrainingRow[], content: Content): ContentItem[] {
  const entry = entryOf(rows, content);
  const items = someIn<ContentItem>(content.filterList);
  return items ? (someIn<ContentItem>(entry?.filterList) ?? items) : oneNumber(entry);
}

export const photoTypeOf = {
  subCategory: (category: TrainingCategory, { id }: SubCategory) => `FSM_REPORT_${category.id}_${id}`,
  content: ({ ref_Name }: Content) => `FSM_REPORT_0_${ref_Name}`,
  /** Contains the type of the content, so that the photos of an item also belong to its content. */
  item: (type: string, { id }: ContentItem) => (id === null ? type : `${type}_${id}`),
};

/** The rows of a new report. */
export async function newRows(): Promise<TrainingRow[]> {
  const categories = await getCategoryPromotion();
  return Promise.all(
    categories.map(async ({ id, name }) => ({
      id,
      name,
      listSubCate: JSON.stringify(await getSubCatByCateId(_competitorName, id)),
    })),
  );
}

/** A change by the user. Gets the latest row and returns the changed values. */
export type Change<Row> = (now: Row) => Partial<Row>;

const changed = <Row extends { id: unknown }>(rows: readonly Row[], { id }: { id: unknown }, change: Change<Row>) =>
  rows.map((row) => (row.id === id ? { ...row, ...change(row) } : row));

/** Changes an item of a content. The first change adds the entry of the content, before all other rows. */
export function withItem(
  rows: readonly TrainingRow[],
  content: Content,
  item: ContentItem,
  change: Change<ContentItem>,
): TrainingRow[] {
  const { name, isRequired, ref_Code } = content;
  const items = changed(itemsOf(rows, content), item, change);
  const known = entryOf(rows, content);
  const isWhole = item.id === null;
  const entry: ContentEntry = {
    ...known,
    id: 0,
    name,
    contentTraining: name,
    photoType: photoTypeOf.content(content),
    quantityFSM: isWhole ? (items[0]?.itemValue ?? null) : null,
    filterList: isWhole ? null : JSON.stringify(items),
    isRequired,
    ref_Code,
  };
  return known ? rows.map((row) => (row === known ? entry : row)) : [entry, ...rows];
}

export const withSubCategory = (
  rows: readonly TrainingRow[],
  { id }: TrainingCategory,
  subCategory: SubCategory,
  change: Change<SubCategory>,
): TrainingRow[] =>
  rows.map((row) =>
    isCategory(row) && row.id === id
      ? { ...row, listSubCate: JSON.stringify(changed(subCategoriesOf(row), subCategory, change)) }
      : row,
  );

/** Trainees in a sub-category belong to the content that is chosen when they are entered. */
export const trained = (quantityFSM: number | null, content?: Content): Partial<SubCategory> => ({
  quantityFSM,
  contentTraining: quantityFSM === null ? null : (content?.name ?? null),
});

/** Adds a row to a list (or its JSON text), or removes it if it is already there. */
export function toggledIn<Row extends { id: unknown }>(list: unknown, row: Row): Row[] {
  const chosen = listIn<Row>(list) ?? [];
  const others = chosen.filter(({ id }) => id !== row.id);
  return others.length < chosen.length ? others : [...chosen, row];
}

/** Writes the note of a row, and chooses the row if it is not chosen yet. */
export function withNote(chosen: readonly NotedRow[], row: ListRow, text: string): NotedRow[] {
  const note = { textValue: text || null };
  return chosen.some(({ id }) => id === row.id) ? changed(chosen, row, () => note) : [...chosen, { ...row, ...note }];
}
