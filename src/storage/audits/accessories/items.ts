// The questions about a store's furnishings, as the last download has them.
import { query } from '../../database';
import type { Row, shopProfile } from '../../tables';

/** An item to answer, with its category and type. */
export type ProfileItem = Row<typeof shopProfile>;
export type ProfileCategory = Pick<ProfileItem, 'categoryId' | 'categoryName'>;
export type ProfileType = ProfileCategory & Pick<ProfileItem, 'shopProfileId' | 'categoryType'>;

export const getListCategoryAccessories = () =>
  query<ProfileCategory>('SELECT DISTINCT categoryId, categoryName FROM shopProfile ORDER BY categoryId');

export const getListTypeAccessories = () =>
  query<ProfileType>(
    `SELECT shopProfileId, categoryId, categoryName, categoryType FROM shopProfile
     GROUP BY shopProfileId, categoryId, categoryName, categoryType ORDER BY MIN(rowid)`,
  );

export const getListItemAccessories = () => query<ProfileItem>('SELECT * FROM shopProfile ORDER BY rowid');
