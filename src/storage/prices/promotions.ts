import { ConvertDateFromInt } from '@/core/format/dates';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { plainAlert } from '@/core/overlay/dialogs';
import type { UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import { URL_POST_PROMOTIONUPLOAD } from '@/editions/config';
import { QueryStringSql, seedMissing } from '../database';
import { valuesOf } from '../database/rows';
import { photoRecord } from '../send/photoEntries';
import { promotion, type Row } from '../tables';
import { changeRows, kept, noteRows } from '../visitRows/saveValue';

/** A promotion that was seen in a visit. */
export type Promotion = Row<typeof promotion>;
export type NewPromotion = Omit<Promotion, 'Id'>;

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

export const UploadStatePromotion = ({ workId }: Partial<WorkInfo>) => noteRows(promotion, { workId }, { upload: 1 });

const ownAddress: Endpoint<UploadReply | null> = { method: 'POST', address: URL_POST_PROMOTIONUPLOAD, failure: null };

/** Sends promotions to an address of their own, and answers the reply; `UploadStatePromotion` marks them. */
export async function PromotionUpload(
  entries: readonly Promotion[],
  photos: readonly PhotoInfo[],
  { shopId, workDate }: Partial<WorkInfo>,
): Promise<UploadReply | null | undefined> {
  if (!(await checkNetwork())) return void plainAlert(noNetwork);
  const details = entries.map(({ titlePromotion, content, ...entry }) => {
    const { categoryId, competitorId, promotionId, fromDate, toDate, guiId } = entry;
    const texts = { title: titlePromotion ?? '', content: content ?? '' };
    return { categoryId, competitorId, promotionId, fromDate, toDate, guiId, ...texts };
  });
  return request(ownAddress, {
    body: {
      ShopId: shopId,
      WorkDate: ConvertDateFromInt(workDate, 'YYYYMMDD', 'YYYY-MM-DD'),
      Details: JSON.stringify(details),
      Photos: JSON.stringify(photos.map((photo) => ({ ...photoRecord(photo, 8), guid: photo.guid }))),
    },
  });
}
