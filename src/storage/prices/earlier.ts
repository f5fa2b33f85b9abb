// How earlier screens checked prices and sent promotions.
import { ConvertDateFromInt } from '@/core/format/dates';
import { phrase } from '@/core/format/text';
import { checkNetwork, noNetwork } from '@/core/network/network';
import { plainAlert } from '@/core/overlay/dialogs';
import type { UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import type { PhotoInfo, WorkInfo } from '@/core/state/types';
import { URL_POST_PROMOTIONUPLOAD } from '@/editions/config';
import { query, replaceTable } from '../database';
import { photoRecord } from '../send/photoEntries';
import { marketPriceResult, type products, promotion, promotionPrice, type Row } from '../tables';
import { noteRows } from '../visitRows/saveValue';
import { amounts } from './marketPrices';
import type { Promotion } from './promotions';

type Visit = Partial<WorkInfo>;
type Product = Row<typeof products>;

/**
 * Matches by workId alone, so it marks own and competing products alike.
 */
export const doneReportMarketPrice = ({ workId }: Visit) => noteRows(marketPriceResult, { workId }, { isUploaded: 1 });

/** A text for the user with the products that lack the listed or the real price although they have another amount. */
export async function checkDataUpload(workId: number): Promise<string> {
  // Null and 0 both count as lacking, and a product is named only if another amount is above 0, so
  // an untouched row stays silent. With a listed price of 0 and a real price of 9000, the listed
  // price is asked for. The name goes into the SQL as it is; its type limits it to two columns.
  const lacking = async (name: 'priceValue' | 'netValue', title: string) => {
    const others = amounts.filter((amount) => amount !== name).map((amount) => `mine.${amount} > 0`);
    const rows = await query<Pick<Product, 'productName' | 'division'>>(
      `SELECT productName, division FROM marketPriceResult AS mine JOIN products USING (productId)
       WHERE workId = ? AND IFNULL(mine.${name}, 0) = 0 AND (${others.join(' OR ')}) ORDER BY mine.rowid`,
      [workId],
    );
    return rows.map(({ productName, division }) => phrase`${title} sản phẩm : ${productName}\nHãng : ${division}\n`);
  };
  // A product that lacks both prices but has another amount appears twice, once in each group.
  const lines = [...(await lacking('priceValue', 'Giá niêm yết')), ...(await lacking('netValue', 'Giá NET'))];
  return lines.length ? `Vui lòng nhập tiền (lớn hơn 1000đ): \n${lines.join('')}` : '';
}

/** Deletes the promotion prices of all visits. */
export const deleteDataPromotion = () => replaceTable(promotionPrice, []);

/**
 * Marks the visit's promotions by workId, not just the entries given to PromotionUpload, so it
 * belongs after an accepted reply.
 */
export const UploadStatePromotion = ({ workId }: Partial<WorkInfo>) => noteRows(promotion, { workId }, { upload: 1 });

/**
 * A failed request gives null, which keeps it apart from the undefined of being offline.
 */
const ownAddress: Endpoint<UploadReply | null> = { method: 'POST', address: URL_POST_PROMOTIONUPLOAD, failure: null };

/** Sends promotions and returns the reply. Undefined while offline. `UploadStatePromotion` marks them as sent. */
export async function PromotionUpload(
  entries: readonly Promotion[],
  photos: readonly PhotoInfo[],
  { shopId, workDate }: Partial<WorkInfo>,
): Promise<UploadReply | null | undefined> {
  if (!(await checkNetwork())) return void plainAlert(noNetwork);
  // Picks the fields by name, so other members of an entry do not go out. A null title or content
  // becomes an empty text.
  const details = entries.map(({ titlePromotion, content, ...entry }) => {
    const { categoryId, competitorId, promotionId, fromDate, toDate, guiId } = entry;
    const texts = { title: titlePromotion ?? '', content: content ?? '' };
    return { categoryId, competitorId, promotionId, fromDate, toDate, guiId, ...texts };
  });
  // Details and Photos are JSON texts inside the body, so they need decoding of their own. A
  // workDate of 20270101 goes out as 2027-01-01.
  return request(ownAddress, {
    body: {
      ShopId: shopId,
      WorkDate: ConvertDateFromInt(workDate, 'YYYYMMDD', 'YYYY-MM-DD'),
      Details: JSON.stringify(details),
      Photos: JSON.stringify(photos.map((photo) => ({ ...photoRecord(photo, 8), guid: photo.guid }))),
    },
  });
}
