// The questions about a store's furnishings, as the last download has them.
import { query } from '../../database';
import type { Row, shopProfile } from '../../tables';

/** Of a category and type, such as shelves for televisions. */
export type ProfileItem = Row<typeof shopProfile>;
export type ProfileCategory = Pick<ProfileItem, 'categoryId' | 'categoryName'>;
export type ProfileType = ProfileCategory & Pick<ProfileItem, 'shopProfileId' | 'categoryType'>;

/** A row under the names that pick lists know. */
type Named<Item> = Item & { id: number | null; name: string | null };

export const getListCategoryAccessories = () =>
  query<ProfileCategory>('SELECT DISTINCT categoryId, categoryName FROM shopProfile ORDER BY categoryId');

export const getListTypeAccessories = () =>
  query<ProfileType>(
    `SELECT shopProfileId, categoryId, categoryName, categoryType FROM shopProfile
     GROUP BY shopProfileId, categoryId, categoryName, categoryType ORDER BY MIN(rowid)`,
  );

export const getListItemAccessories = () => query<ProfileItem>('SELECT * FROM shopProfile ORDER BY rowid');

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
