import type { SqlValue } from '@/platform/sqlite';
import { trackingDetailResult } from '../tables';
import { type Ids, idsOf } from '../visitRows/ids';
import { changeRows, noteRows, type SaveRule, saveValue } from '../visitRows/saveValue';
import type { Entry, Item, Visit } from './items';

/** An item as the screens hold it. */
type HeldItem = Pick<Item, 'id'> & { [Name in keyof Item | 'display' | 'isInputText']?: SqlValue };

const newEntry = ({ workId, shopId }: Visit, item: HeldItem) => ({
  workId,
  shopId,
  trackingId: item.trackingId,
  itemId: item.id,
  competitorId: item.competitorId,
  categoryId: item.categoryId,
  category_viVN: item.category,
  subCatId: item.subCatId,
  subCategory: item.subCategory,
  refName: item.refName,
  upload: 0,
});

type Column = 'display' | 'price' | 'textValue';
type NullText = SaveRule<typeof trackingDetailResult>['nullText'];

const save = (entry: object, column: Column, nullText?: NullText) =>
  saveValue(trackingDetailResult, entry, { key: ['workId', 'shopId', 'itemId'], set: [column], nullText });

/** Makes the function that saves one value of an item. */
export const saving = (column: Column, nullText?: NullText, more?: 'refId') => {
  return (visit: Visit, item: HeldItem, value: SqlValue) =>
    save({ ...newEntry(visit, item), ...(more && { [more]: item[more] }), [column]: value }, column, nullText);
};

export const insertTracking = saving('display', 'changed');
export const insertTrackingDV = saving('display', 'both', 'refId');
export const insertPriceISZeph = saving('price');

/** Saves the text of an item that takes one, or the count of any other item. */
export function insertTotalTrackingZeph(visit: Visit, item: HeldItem, value: SqlValue) {
  const column = item.isInputText === 1 ? 'textValue' : 'display';
  const { display, textValue } = item;
  return save({ ...newEntry(visit, item), display, textValue, [column]: value }, column);
}

export const updateItemSurvey = ({ workId, itemId, textValue }: Pick<Entry, 'workId' | 'itemId' | 'textValue'>) =>
  changeRows(trackingDetailResult, { workId, itemId }, { textValue });

/** Saves the note of the whole visit, or of some trackings. */
export const updateNoteTracking = ({ workId, shopId }: Visit, note: string, trackingIds?: Ids) =>
  noteRows(
    trackingDetailResult,
    { workId, shopId, ...(trackingIds !== undefined && { trackingId: idsOf(trackingIds) }) },
    { note },
  );
