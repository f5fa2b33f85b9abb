// What earlier screens read and saved of the stores of a day.
import { today } from '@/core/format/dates';
import type { ShopInfo, WorkInfo } from '@/core/state/types';
import { query } from '../database';
import type { Row, stockHistory } from '../tables';
import { getStoreList, type StoreOfDay } from './dayStores';
import { type WorkingInfo, workingInfo } from './workingDay';

export const getDataStoreList = async (onRows: (stores: StoreOfDay[]) => unknown) =>
  onRows(await getStoreList('', today()));

/** What a store last had of each product. */
export const getStockHistory = ({ shopId }: Partial<Pick<ShopInfo, 'shopId'>>) =>
  query<Row<typeof stockHistory>>('SELECT * FROM stockHistory WHERE shopId = ?', [shopId ?? null]);

/** Marks the visit's displays of other brands as sent. */
export const updateStatusCompetitorResult = ({ workId }: Pick<WorkInfo, 'workId'>) =>
  query('UPDATE displayCompetitor SET upload = 1 WHERE workId = ?', [workId]);

export const GetDataWorkingStatus = async (onState: (state: WorkingInfo) => unknown) => onState(await workingInfo());
