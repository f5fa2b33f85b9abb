import { today } from '@/core/format/dates';
import type { ApiReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { parsed } from '../report/groups';

/** The day of one store in short. */
export interface ShareInfoRow {
  workDate: string;
  shopInfo: string;
  pgName: string;
  managerName: string;
  shopCode: string;
  summary: string;
  /** JSON texts of lists. */
  sellOut?: string | null;
  oos?: string | null;
}

/** What the user may change before a card is passed on. */
export interface CardTexts {
  warehouse: string;
  summary: string;
  products: string;
  missing: string;
}

const shareInfo: Endpoint<ApiReply<ShareInfoRow[]>> = {
  address: 'dashboard/shareinfo',
  failure: { statusId: 404, messager: 'Lỗi truy cập API', data: [] },
};

/** A card for each of today's stores. */
export async function dayCards(): Promise<ShareInfoRow[]> {
  const { data } = await request(shareInfo, { headers: { shopId: 1, reportDate: today() } });
  return Array.isArray(data) ? data : [];
}

export const ownTexts = ({ summary, sellOut, oos }: ShareInfoRow): CardTexts => ({
  warehouse: '',
  summary: summary ?? '',
  products: listIn<{ Product: string }>(sellOut)
    .map(({ Product }) => Product)
    .join('\n'),
  missing: missingText(listIn(oos)),
});

function listIn<Row>(text: string | null | undefined): Row[] {
  const list = parsed<unknown>(text, []);
  return Array.isArray(list) ? list : [];
}

/** The codes under the categories in which they follow one another. */
function missingText(rows: { Category: string; ProductCode: string }[]): string {
  return rows
    .map(({ Category, ProductCode }, place) => {
      const heading = Category === rows[place - 1]?.Category ? '' : `${place ? '\n' : ''}${Category}:\n`;
      return `${heading}${ProductCode}, `;
    })
    .join('');
}

/** The card as a message; a text that the user emptied goes as the server wrote it. */
export function cardMessage(row: ShareInfoRow, typed: CardTexts): string {
  const own = ownTexts(row);
  const text = (name: keyof CardTexts) => typed[name] || own[name];
  return [
    row.workDate,
    row.shopInfo,
    `Nhân viên: ${row.pgName}`,
    row.managerName,
    `Mã cửa hàng: ${row.shopCode}`,
    `Mã kho: ${text('warehouse')}`,
    ` SellOut Update: ${text('summary')} `,
    text('products'),
    `Hàng thiếu: ${text('missing')}`,
  ].join('\n');
}
