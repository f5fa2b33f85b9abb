import type { WorkInfo } from '@/core/state/types';
import { QueryStringSql, seedMissing } from '../database';
import { valuesOf } from '../database/rows';
import { promotion, type Row } from '../tables';
import { changeRows, kept } from '../visitRows/saveValue';

/** A promotion that was seen in a visit. */
export type Promotion = Row<typeof promotion>;
type NewPromotion = Omit<Promotion, 'Id'>;

// These functions return whether the change was saved. If not, the user is told.

export const InsertItemsPromotion = (entry: NewPromotion) => kept(seedMissing(promotion, [entry], ['guiId']));

/** Never changes `guiId`, which links the photos to the promotion. */
export const updateItemsPromotion = ({ Id, workId, ...entry }: Omit<Promotion, 'guiId' | 'promotionId' | 'upload'>) =>
  changeRows(promotion, { Id, workId }, entry);

/** Deletes an unsent promotion. Its photos stay and are included in the next send. */
export const deletePromotion = ({ Id }: Pick<Promotion, 'Id'>) =>
  kept(QueryStringSql('DELETE FROM promotion WHERE Id = ? AND upload IS NOT 1', [Id]));

/** The unsent promotions of a visit: a list in `res`, or the error in `err`. */
export const PromotionItemUpload = ({ workId }: Partial<WorkInfo>) =>
  QueryStringSql<Promotion>(
    'SELECT * FROM promotion WHERE workId = ? AND upload IS NOT 1 ORDER BY Id',
    valuesOf([workId]),
  );
