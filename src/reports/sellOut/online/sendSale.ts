import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import type { Answer } from '@/core/request/ask';
import { statusOf } from '@/core/request/reply';
import { type OnlineSellOutRow, SelloutAPI } from '@/storage/sellOut/SelloutAPI';
import { sendNewForm } from '@/storage/send/sendNew';
import type { Unsent } from './entry';

type Sale = Pick<Unsent, 'checklist'> & Pick<Unsent['selection'], 'product'> & { entry: Partial<Unsent> };

/** A sale of the server's, and one that went, in numbers. */
const isLike = (row: OnlineSellOutRow, { product, entry }: Sale) =>
  row.productId === product?.id &&
  Number(row.quantity) === Number(entry.quantity) &&
  Number(row.price) === Number(entry.price);

const nameOfRow = ({ productCode, quantity, contactName }: OnlineSellOutRow) =>
  phrase`${productCode} (${quantity}) ${contactName}`;

/** Sends a new sale of a store. */
export const sendSale = (shopId: number | null | undefined, sale: Sale, send: () => Promise<Answer>) =>
  sendNewForm<Sale>({
    name: `ONLINE SALE ${shopId}`,
    item: sale,
    nameOf: ({ product, entry }) => phrase`${product?.name} (${entry.quantity}) ${entry.contactName}`,
    find: async (sales, days) => {
      const replies = await Promise.all(days.map((day) => SelloutAPI.GetbyShop(Number(shopId), day)));
      if (replies.some((reply) => statusOf(reply) !== 200)) return undefined;
      return sales.map((one, place) => {
        const rows = listIn<OnlineSellOutRow>(replies[place]?.data) ?? [];
        return rows.filter((row) => isLike(row, one)).map(nameOfRow);
      });
    },
    send,
  });
