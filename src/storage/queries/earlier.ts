// What earlier screens read of the master data.
import { listIn } from '@/core/format/read';
import { request } from '@/core/request/request';
import { _competitorId } from '@/editions/config';
import type { SqlValue } from '@/platform/sqlite';
import { query } from '../database';
import { getLstCompetitorsRavenel } from './brands';
import { type ListRow, listRows } from './masterLists';
import type { Message } from './messages';
import { byMarket, choice, inReport, named, order } from './productLists';
import { everything, productRows } from './productQuery';

// The survey of a visit: groups of questions about some items.

const level = (id: string, name: string, condition = '', ...values: SqlValue[]) =>
  query<{ id: number; name: string | null }>(
    `SELECT DISTINCT ${id} AS id, ${name} AS name FROM masterList WHERE ListCode = 'CTSS' ${condition}`,
    values,
  );

/**
 * A group recurs on the row of each of its questions and items; DISTINCT leaves one for each pair
 * of id and name.
 */
export const getGroupSurveyCTSS = () => level('groupId', 'groupName');
/** The items of a group; 0 stands for all groups. */
export const getSurveyCTSS = (groupId: number) => level('refId', 'refName', 'AND (?1 = 0 OR groupId = ?1)', groupId);
/**
 * Filters by the group's name, while getSurveyCTSS takes its id. The questions come in no set
 * order, as `level` adds no ORDER BY.
 */
export const getQuestionSurveyCTSS = (groupName: string) => level('Ref_Id', 'ref_Name', 'AND groupName = ?', groupName);
/**
 * Returns whole rows, one for each pair of question and item, so a question about two items
 * appears twice.
 */
export const getItemsSurveyCTSS = (groupName: string) =>
  listRows("ListCode = 'CTSS' AND groupName = ? ORDER BY Ref_Id", [groupName]);

export interface SurveyRecord {
  groupName: string;
  groupId: number;
  model: string;
  createDate: string;
  detail: string;
}

/** What a store answered on a day (YYYYMMDD); null if the server returns no list. */
export const GetCTSSHistory = async (address: string, auditdate: number, shopid: number) =>
  listIn<SurveyRecord>(await request({ address, failure: null }, { headers: { shopid, auditdate } })) ?? null;

// Brands, lists, messages and products.

/** The own brand. */
export const getCompetitors = async () => (await getLstCompetitorsRavenel()).filter(({ id }) => id === _competitorId);

/** The fields that a new store needs. */
export const getMasterNewStore = async (onRows: (rows: ListRow[]) => unknown) =>
  onRows(await listRows('ListCode = ? ORDER BY OrderBy', ['NewStore']));

export const getManagerNotifi = () => query<Message>('SELECT * FROM messenger');

/**
 * DISTINCT applies to the pair, so a brand whose products carry two division names appears twice.
 */
export const getCompetitorProduct = () =>
  productRows({ select: { id: 'type', name: 'division' }, distinct: true, orderBy: ['type'] });

/**
 * As the brand's type is selected too, a category that two brands share gives two rows.
 */
export const getCategoryByProduct = () =>
  productRows({ select: { id: 'categoryId', name: 'category', type: 'type' }, distinct: true });

/**
 * `onePer` keeps one row for each category id even if its products spell the name differently,
 * which `distinct` would not do. Pseudo-products count, so a category that has only those is
 * listed.
 */
export const getCategoryPro = (brandId: number) =>
  productRows({
    select: { label: 'categoryName', value: 'categoryId' },
    where: { type: brandId },
    withPseudo: true,
    onePer: 'categoryId',
  });

/** The names of the own brand's categories, after the one that stands for all. */
export async function getListCategory(): Promise<string[]> {
  // `filled` drops products without a category name, so the fallback to an empty text below only
  // satisfies the type.
  const found = await productRows({
    select: { name: 'categoryName' },
    where: { type: _competitorId },
    filled: ['categoryName'],
    withPseudo: true,
    distinct: true,
  });
  return ['Tất cả', ...found.map(({ name }) => name ?? '')];
}

/**
 * Tied to type 109 and not to _competitorId, so the filter stays the same whichever brand the
 * edition owns.
 */
export const getSubCategoriesList = () =>
  productRows({
    select: { id: 'subCatId', name: 'subCategory' },
    where: { type: 109 },
    withPseudo: true,
    distinct: true,
    orderBy: ['categoryId'],
  });

export const getAllProduct = () => productRows({ select: everything, filled: named, orderBy: order });

/**
 * Unlike getAllProduct, this does not ask for filled names, so a product of type 109 without a
 * name is listed too.
 */
export const getProductList = () =>
  productRows({ select: choice, where: { type: 109 }, orderBy: ['categoryId', 'subCatId'] });

type Choice = SqlValue | undefined;

/**
 * `division` stands after the spread so that the market name replaces any division that inReport
 * selects.
 */
export const getProductDisplay = (marketName: Choice) =>
  productRows({
    select: { ...inReport, division: 'marketName' },
    where: { marketName },
    filled: named,
    orderBy: order,
  });

/**
 * Market and search narrow the list together. The search ignores case and looks at name and code:
 * p2 finds the product with code P2.
 */
export const getProductDisplayReport = (marketName: Choice, search: string | null) =>
  productRows({
    select: byMarket,
    where: { marketName },
    filled: named,
    search: { text: search, in: ['productName', 'productCode'] },
    orderBy: order,
  });
