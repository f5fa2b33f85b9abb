// The store's furnishings as recorded in a visit: one answer for each item.
import { phrase } from '@/core/format/text';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { WorkInfo } from '@/core/state/types';
import { QueryStringSql, query, seedMissing } from '../../database';
import { valuesOf } from '../../database/rows';
import { type Row, shopProfileResult } from '../../tables';
import { enteredValue } from '../../visitRows/entered';
import { changeRows, kept } from '../../visitRows/saveValue';
import type { ProfileItem } from './items';

/** An answer, with a copy of its item that later downloads don't change. */
export type ProfileAnswer = Row<typeof shopProfileResult>;

type AnswerColumn = 'dateVal' | 'selectVal' | 'yearVal' | 'numberVal' | 'decimalVal' | 'textVal';

const flags: [flag: keyof ProfileItem, column: AnswerColumn][] = [
  ['dateValue', 'dateVal'],
  ['selectValue', 'selectVal'],
  ['yearValue', 'yearVal'],
  ['numberValue', 'numberVal'],
  ['decimalValue', 'decimalVal'],
  ['textValue', 'textVal'],
];
const typed: (AnswerColumn | undefined)[] = ['numberVal', 'decimalVal', 'textVal'];

/** The `shopProfileId` of a type in which all answers except numbers and texts are dates. */
const daysOfStore = 101;

/** The column that holds the answer to an item. Undefined if the kind of the item is not known. */
export function answerColumn(item: ProfileItem): AnswerColumn | undefined {
  const column = flags.find(([flag]) => item[flag] === 1)?.[1];
  return item.shopProfileId === daysOfStore && !typed.includes(column) ? 'dateVal' : column;
}

type WorkId = WorkInfo['workId'] | undefined;

/** The answers of a visit, sorted by type. Within a type, the unsent ones come first. */
export const getLstAccessResult = (workId: WorkId) =>
  query<ProfileAnswer>(
    `SELECT *, itemId AS id, itemNameVN AS name FROM shopProfileResult WHERE workId = ? AND itemId IS NOT NULL
     ORDER BY categoryId, categoryType, shopProfileId, upload, rowid`,
    valuesOf([workId]),
  );

export const getLstAccessUpload = (workId: WorkId) =>
  query<ProfileAnswer>(
    `SELECT *, itemNameVN AS name FROM shopProfileResult WHERE workId = ? AND itemId IS NOT NULL AND upload = 0
     ORDER BY categoryId, categoryType, shopProfileId, rowid`,
    valuesOf([workId]),
  );

/**
 * Saves an answer, unless the visit already has one to this item. The user is told in both cases. Returns false only if
 * the database fails.
 */
export async function insertItemAceess(answer: Partial<ProfileAnswer>, workId: WorkId): Promise<boolean> {
  const row = { ...answer, workId: workId ?? null, upload: 0 };
  const written = seedMissing(shopProfileResult, [row], ['workId', 'itemId']);
  if (!(await kept(written))) return false;
  const { categoryName, categoryType, itemNameVN } = answer;
  if ((await written).res) ToastSuccess('Đã lưu dữ liệu!');
  else ToastError(phrase`${categoryName}: Mục ${categoryType} - ${itemNameVN} đã báo.`);
  return true;
}

export function updateItemAceess(answer: ProfileAnswer): Promise<boolean> {
  const { itemId, workId } = answer;
  const column = answerColumn(answer);
  return changeRows(shopProfileResult, { itemId, workId }, column ? { [column]: answer[column] } : { textVal: null });
}

// Notes and deletions leave sent answers as they are.

/** All answers of a type share their note. */
export const updateNoteAceess = (
  { categoryId, categoryType }: ProfileAnswer,
  note: string | null,
  { workId }: Partial<WorkInfo>,
) => changeRows(shopProfileResult, { workId, categoryId, categoryType, upload: 0 }, { note });

/** Deletes the unsent answers of a type. */
export const deleteItemAceess = ({ categoryId, shopProfileId }: ProfileAnswer, workId: WorkId) =>
  kept(
    QueryStringSql(
      'DELETE FROM shopProfileResult WHERE workId = ? AND shopProfileId = ? AND categoryId = ? AND upload = 0',
      valuesOf([workId, shopProfileId, categoryId]),
    ),
  );

/** Converts the answers to the form in which they are sent. Items without an answer are left out. */
export const sentAnswers = (answers: readonly ProfileAnswer[], { shopId, workDate }: Partial<WorkInfo>) =>
  answers.flatMap((answer) => {
    const column = answerColumn(answer);
    const value = column && enteredValue(answer[column]);
    if (!value) return [];
    return {
      ShopId: shopId,
      WorkDate: workDate,
      ShopProfileId: answer.shopProfileId,
      ItemId: answer.itemId,
      ItemValues: value,
      Note: answer.note,
      GuiId: answer.guiId,
    };
  });
