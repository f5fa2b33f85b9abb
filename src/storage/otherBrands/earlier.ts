// How earlier screens read and saved the displays of other brands.
import { enteredValue } from '../visitRows/entered';
import { insertCompetitorByCateResult } from './counts';
import { getListByCompetitorMD, getListCompetitorProduct, type OtherBrand, rowsOf } from './rows';

const ofBrand = rowsOf('brand', 'AND divisionId = ?');
const ofCategory = rowsOf('category', 'AND divisionId = ? AND categoryId = ?');

export const getCompetitorItemRes = (workId: number, divisionId: number) => ofBrand({ workId }, divisionId);
export const getCompetitorByCate = (workId: number, divisionId: number, categoryId: number) =>
  ofCategory({ workId }, divisionId, categoryId);

type CountOfPair = Pick<OtherBrand, 'workId' | 'categoryId' | 'quantity'> & { competitorId: number | null };

/** Saves the count of a brand and category that are tracked together. */
export const insertDisplayCompetitor = ({ competitorId, quantity, ...row }: CountOfPair) =>
  insertCompetitorByCateResult({ ...row, divisionId: competitorId, quantity: enteredValue(quantity) });

export const getCompetitorReportResult = rowsOf('model');

export const getListCompetitorProductV2 = getListCompetitorProduct;

export const getListTrackingCompetitor_MD = getListByCompetitorMD;
