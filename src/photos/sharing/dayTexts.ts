import { today } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { type ApiReply, isAccepted } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';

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

const shareInfo: Endpoint<ApiReply> = {
  address: 'dashboard/shareinfo',
  failure: { statusId: 404, messager: 'Lỗi truy cập API', data: [] },
};

/** A card for each of today's stores; nothing when they do not come. */
export async function dayCards(): Promise<ShareInfoRow[] | undefined> {
  const reply = await request(shareInfo, { headers: { shopId: 1, reportDate: today() } });
  return isAccepted(shareInfo, reply) ? listIn<ShareInfoRow>(reply.data) : undefined;
}

export const ownTexts = ({ summary, sellOut, oos }: ShareInfoRow): CardTexts => ({
  warehouse: '',
  summary: summary ?? '',
  products: (listIn<{ Product: string }>(sellOut) ?? []).map(({ Product }) => Product).join('\n'),
  missing: missingText(listIn(oos) ?? []),
});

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
