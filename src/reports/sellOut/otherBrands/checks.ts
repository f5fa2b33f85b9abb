import { type Checks, online } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import type { BrandSales } from '@/storage/sellOut/otherBrands';
import { among, breaks, eachRow, has, isPositive, type Say, someRow } from '../../kit/rules/rows';
import { sureToSend } from '../../kit/rules/usual';

interface Facts {
  /** The rows with a quantity or an amount. */
  rows: readonly BrandSales[];
}

export const amounts = { min: 10_000, step: 1000 };

const say =
  (text: string): Say<BrandSales> =>
  ({ competitorName, categoryName }) => ({
    text: phrase`${text}. Hãng: ${competitorName} - Ngành hàng : ${categoryName}`,
    title: 'Thông báo',
  });

/** Returns a check that refuses rows with an amount if `isOdd` is true for their quantity. */
const explains = (isOdd: (quantity: number | null) => boolean, text: string) =>
  eachRow<Facts>((row) => isPositive(row.amount) && isOdd(row.quantity) && say(text)(row));

const nothing = { text: 'Vui lòng làm báo cáo' };

export const checks: Checks<Facts> = [
  someRow(() => true, nothing),
  eachRow<Facts>(
    among(({ quantity }) => has(quantity), breaks('amount', amounts, say('Vui lòng nhập giá đúng định dạng'))),
  ),
  explains((quantity) => !has(quantity), 'Bạn đã nhập tổng tiền nhưng chưa nhập số lượng'),
  explains((quantity) => quantity === 0, 'Bạn đã nhập tổng tiền nhưng số lượng phải lớn hơn 0'),
  someRow(({ quantity }) => has(quantity), nothing),
  sureToSend,
  online('toast'),
];
