// The store's furnishings as a visit has found them: an answer to each item.
import { phrase } from '@/core/format/text';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import type { WorkInfo } from '@/core/state/types';
import { QueryStringSql, query, seedMissing } from '../../database';
import { valuesOf } from '../../database/rows';
import { type Row, shopProfileResult } from '../../tables';
import { enteredValue } from '../../visitRows/entered';
import { changeRows, kept } from '../../visitRows/saveValue';
import type { ProfileItem } from './items';

/** With a copy of the item, which later downloads leave as it is. */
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

/** The type in which whatever is chosen is a day. */
const daysOfStore = 101;

/** The column that holds the answer to an item; none when its kind is not known. */
export function answerColumn(item: ProfileItem): AnswerColumn | undefined {
  const column = flags.find(([flag]) => item[flag] === 1)?.[1];
  return item.shopProfileId === daysOfStore && !typed.includes(column) ? 'dateVal' : column;
}

type WorkId = WorkInfo['workId'] | undefined;

/** Those of a type stand together, the ones that may still change before those that are sent. */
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

/** An item has one answer in a visit. The user hears how it went; false when the phone could not keep it. */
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

// What the server has stays as it has it.

/** All answers of a type share their note. */
export const updateNoteAceess = (
  { categoryId, categoryType }: ProfileAnswer,
  note: string | null,
  { workId }: Partial<WorkInfo>,
) => changeRows(shopProfileResult, { workId, categoryId, categoryType, upload: 0 }, { note });

/** Deletes all answers of a type. */
export const deleteItemAceess = ({ categoryId, shopProfileId }: ProfileAnswer, workId: WorkId) =>
  kept(
    QueryStringSql(
      'DELETE FROM shopProfileResult WHERE workId = ? AND shopProfileId = ? AND categoryId = ? AND upload = 0',
      valuesOf([workId, shopProfileId, categoryId]),
    ),
  );

/** As they travel; an item without an answer stays here. */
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
