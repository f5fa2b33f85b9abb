import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { Answer } from '@/core/request/ask';
import { statusOf } from '@/core/request/reply';
import { type OnlineSellOutRow, SelloutAPI } from '@/storage/sellOut/SelloutAPI';
import { sendNewForm, unanswered } from '@/storage/send/sendNew';
import { entryOf, type Unsent } from './entry';

type Sale = Pick<Unsent, 'checklist'> & Pick<Unsent['selection'], 'product'> & { entry: Partial<Unsent> };

/** Whether a row of the server may be a sale that was sent. The server returns some numbers as texts. */
function isLike(row: OnlineSellOutRow, { product, entry }: Sale) {
  const { quantity, price } = entryOf(row);
  return Number(row.productId) === product?.id && quantity === entry.quantity && Number(price) === Number(entry.price);
}

const nameOfRow = ({ productCode, quantity, contactName }: OnlineSellOutRow) =>
  phrase`${productCode} (${quantity}) ${contactName}`;

const nameOf = (shopId: number | null | undefined) => `ONLINE SALE ${shopId}`;

/** The serials of sales that were sent but got no answer. */
export const serialsUnderway = async (shopId: number | null | undefined) =>
  (await unanswered<Sale>(nameOf(shopId))).map(({ entry }) => entry.imeI1);

/** Sends a new sale of a store. */
export const sendSale = (shopId: number | null | undefined, sale: Sale, send: () => Promise<Answer>) =>
  sendNewForm<Sale>({
    name: nameOf(shopId),
    item: sale,
    nameOf: ({ product, entry }) => phrase`${product?.name} (${entry.quantity}) ${entry.contactName}`,
    find: async (sales, days) => {
      const replies = await Promise.all(days.map((day) => SelloutAPI.GetbyShop(Number(shopId), day)));
      if (replies.some((reply) => statusOf(reply) !== 200)) return undefined;
      return sales.map((one, index) => {
        const rows = listIn<OnlineSellOutRow>(replies[index]?.data) ?? [];
        return rows.filter((row) => isLike(row, one)).map(nameOfRow);
      });
    },
    send,
  });
