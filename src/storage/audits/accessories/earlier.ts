// What earlier screens asked of a store's furnishings.
import type { WorkInfo } from '@/core/state/types';
import { query } from '../../database';
import { valuesOf } from '../../database/rows';
import { shopProfileResult } from '../../tables';
import { changeRows } from '../../visitRows/saveValue';
import type { ProfileAnswer } from './answers';
import type { ProfileItem } from './items';

/** A row under the names that pick lists know. */
type Named<Item> = Item & { id: number | null; name: string | null };

export const getLstAccess = () =>
  query<Named<ProfileItem>>('SELECT *, itemId AS id, itemNameVN AS name FROM shopProfile ORDER BY rowid');

export const getLstCat = () =>
  query<Named<object>>('SELECT DISTINCT categoryId AS id, categoryName AS name FROM shopProfile ORDER BY categoryId');

/** The types of a category, each as its first item. */
export const getLstSubCat = (categoryName: string) =>
  query<Named<ProfileItem>>(
    `SELECT *, shopProfileId AS id, categoryType AS name FROM shopProfile
     WHERE rowid IN (SELECT MIN(rowid) FROM shopProfile WHERE categoryName = ? GROUP BY shopProfileId, categoryType)
     ORDER BY rowid`,
    [categoryName],
  );

type WorkId = WorkInfo['workId'] | undefined;

export const getItemAceess = (itemId: number, workId: WorkId) =>
  query<ProfileAnswer>('SELECT * FROM shopProfileResult WHERE itemId = ? AND workId = ?', valuesOf([itemId, workId]));

export const deleteNoteAccess = ({ categoryId, shopProfileId }: ProfileAnswer, note: string | null, workId: WorkId) =>
  changeRows(shopProfileResult, { workId, categoryId, shopProfileId, upload: 0 }, { note });
