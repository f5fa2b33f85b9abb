// How earlier screens read and keep sales, some by columns of their own.
import type { WorkInfo } from '@/core/state/types';
import { _competitorId } from '@/editions/config';
import { QueryStringSql, query, seedMissing } from '../database';
import { valuesOf } from '../database/rows';
import { getNOSELLSO } from '../queries/products';
import { sellOut } from '../tables';
import { kept } from '../visitRows/saveValue';
import { addSale, correctSale, getResSellOut, type NewSale, type Sale } from './sales';

export const SellOutGetList = getResSellOut;

type Day = Sale['reportDate'];

/** The sales of a day in any store, the newest first. */
export const getResSellOutWFH = (day: Day) =>
  query<Sale>('SELECT * FROM sellOut WHERE reportDate = ? ORDER BY sellId DESC', [day]);

/** Those that are not sent: a list in `res`, or why the database does not tell them. */
export const SellOutSSUpload = (day: Day) =>
  QueryStringSql<Sale>('SELECT * FROM sellOut WHERE reportDate = ? AND upload IS NOT 1', [day]);

const added = (sale: NewSale) => addSale(sale, ['0', []]);

/** Corrects a sale or adds one; `done` hears of it when the phone has kept it. */
export async function V2_SaveItemSellOut(sale: Partial<Sale>, isEdit: boolean, done?: (text: string) => unknown) {
  const { sellId, ...values } = sale;
  const isKept = await (isEdit ? correctSale(sellId ?? 0, values) : added(values));
  if (isKept) await done?.(isEdit ? 'Cập nhật thành công' : 'Thêm thành công');
}

export const reportSellOut_UPDATE = correctSale;

/** Adds the quantity to every unsent sale of the product to the customer, or makes one. */
export const reportSellOut_SAVE = (sale: NewSale) => {
  const { workId, productId, competitorId, categoryId, custName, custPhone } = sale;
  const same = { workId, productId, competitorId, categoryId, custName, custPhone };
  const tests = Object.keys(same).map((name) => `${name} IS ?`);
  return addSale(sale, [`${tests.join(' AND ')} AND upload = 0`, valuesOf(same)]);
};

// The product that stands for a visit without a sale.

export const getProductNosell = async () => (await getNOSELLSO())[0]?.productId;

export const insertNosell = (workId: number, productId: number) =>
  kept(
    seedMissing(
      sellOut,
      [
        {
          workId,
          productId,
          serial: '',
          categoryId: 0,
          categoryName: '',
          segmentId: 0,
          segment: '',
          quantity: 0,
          price: 0,
          sellType: _competitorId,
          sellComment: '',
          custName: '',
          custAddress: '',
          custPhone: '',
          upload: 0,
        },
      ],
      ['workId', 'productId'],
    ),
  );

export const checkProductNosell = async ({ workId }: Partial<WorkInfo>, productId: number | null | undefined) =>
  (await query('SELECT 1 FROM sellOut WHERE workId = ? AND productId = ?', valuesOf([workId, productId]))).length > 0;

export const checkSellout = async (visit: Partial<WorkInfo>) => checkProductNosell(visit, await getProductNosell());
