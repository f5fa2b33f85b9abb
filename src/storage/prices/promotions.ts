import type { WorkInfo } from '@/core/state/types';
import { QueryStringSql, seedMissing } from '../database';
import { valuesOf } from '../database/rows';
import { promotion, type Row } from '../tables';
import { changeRows, kept } from '../visitRows/saveValue';

/** A promotion that was seen in a visit. */
export type Promotion = Row<typeof promotion>;
type NewPromotion = Omit<Promotion, 'Id'>;

// Each answers whether the phone keeps it; the user is told when not.

export const InsertItemsPromotion = (entry: NewPromotion) => kept(seedMissing(promotion, [entry], ['guiId']));

/** Its photos belong to it by `guiId`, which stays. */
export const updateItemsPromotion = ({ Id, workId, ...entry }: Omit<Promotion, 'guiId' | 'promotionId' | 'upload'>) =>
  changeRows(promotion, { Id, workId }, entry);

/** The photos stay, and go with the next send. */
export const deletePromotion = ({ Id }: Pick<Promotion, 'Id'>) =>
  kept(QueryStringSql('DELETE FROM promotion WHERE Id = ? AND upload IS NOT 1', [Id]));

/** The promotions of a visit that are not sent: a list in `res`, or why the database does not tell them. */
export const PromotionItemUpload = ({ workId }: Partial<WorkInfo>) =>
  QueryStringSql<Promotion>(
    'SELECT * FROM promotion WHERE workId = ? AND upload IS NOT 1 ORDER BY Id',
    valuesOf([workId]),
  );
