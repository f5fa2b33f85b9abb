/*
 * Reads the promotions and the market issues of one visit, ordered by their row ids.
 */
import type { WorkInfo } from '@/core/state/types';
import { query } from '../database';
import { valuesOf } from '../database/rows';
import type { market, promotion, Row } from '../tables';

// What a visit noted of the market.

type Visit = Partial<WorkInfo>;

export const PromotionGetList = ({ workId }: Visit) =>
  query<Row<typeof promotion>>('SELECT * FROM promotion WHERE workId = ? ORDER BY Id', valuesOf([workId]));

/**
 * `condition` goes into the SQL as it is, so pass only fixed text. In MarketUpload, `IS NOT 1`
 * also keeps rows whose upload is null, which `<> 1` would drop.
 */
const issues = ({ workId }: Visit, condition = '') =>
  query<Row<typeof market>>(`SELECT * FROM market WHERE workId = ? ${condition} ORDER BY rowid`, valuesOf([workId]));

export const MarketGetList = (visit: Visit) => issues(visit);
/** The unsent market issues. */
export const MarketUpload = (visit: Visit) => issues(visit, 'AND upload IS NOT 1');
