/*
 * Sets what a stock report must contain before it is sent. Each list first asks for at least one
 * entry and closes with `lastQuestion`. Where products are marked as carried, `ownIsCounted`
 * stands between them, so the user learns of a missing count before the final question.
 */
import type { Check, Checks } from '@/core/checks/checks';
import { phrase } from '@/core/format/text';
import { _competitorId, _competitorName } from '@/editions/config';
import type { getStockoutResult } from '@/storage/stock/entries';
import { eachRow, has, lacks, someRow } from '../../kit/rules/rows';
import { lastQuestion, nothing } from '../../kit/rules/usual';
import type { StockItem } from './item';

/** What was entered in the visit, of every brand. */
export interface StockFacts {
  rows: Awaited<ReturnType<typeof getStockoutResult>>;
}

type Counted = Pick<StockItem, 'division' | 'productName' | 'haveBusiness' | 'quanity'>;

/** Each carried product of the own brand needs a count. */
const ownIsCounted = <Row extends Counted>(isOwn: (row: Row) => boolean): Check<{ rows: readonly Row[] }> =>
  eachRow<{ rows: readonly Row[] }>(
    lacks(
      'quanity',
      ({ division, productName }) => ({
        text: phrase`Sản phẩm ${division} - ${productName} có kinh doanh nhưng chưa nhập số lượng`,
      }),
      (row) => isOwn(row) && row.haveBusiness === 1,
    ),
  );

/**
 * A quantity of 0 is an entry here, but a `haveBusiness` answer without a quantity is not.
 */
export const checksOfCounts: Checks<StockFacts> = [someRow(({ quanity }) => has(quanity), nothing), ...lastQuestion];

/**
 * Either field is enough to start with. The own brand is recognised by its name.
 */
export const checksOfCarried: Checks<StockFacts> = [
  someRow(({ quanity, haveBusiness }) => has(quanity) || has(haveBusiness), nothing),
  ownIsCounted(({ division }) => division === _competitorName),
  ...lastQuestion,
];

/**
 * Here the own brand is recognised by its id, which `itemsOf` takes from the product's `type`.
 */
export const checksOfWarehouse: Checks<{ rows: readonly StockItem[] }> = [
  someRow(({ haveBusiness }) => has(haveBusiness), { text: 'Bạn chưa nhập thông tin tình trạng kho!' }),
  ownIsCounted(({ divisionId }) => divisionId === _competitorId),
  ...lastQuestion,
];
