import { today } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { DashboardAPI } from '@/storage/dashboard/DashboardAPI';

/** A summary of the day in one store. */
export interface ShareInfoRow {
  workDate: string | null;
  shopInfo: string | null;
  pgName: string | null;
  managerName: string | null;
  shopCode: string | null;
  summary: string | null;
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

/** A card for each of today's stores. Undefined when they cannot be loaded. */
export const dayCards = () => DashboardAPI.GetShareReport<ShareInfoRow>(1, today());

export const ownTexts = ({ summary, sellOut, oos }: ShareInfoRow): CardTexts => ({
  warehouse: '',
  summary: summary ?? '',
  products: (listIn<{ Product: string | null }>(sellOut) ?? []).map(({ Product }) => Product).join('\n'),
  missing: missingText(listIn(oos) ?? []),
});

/** Lists the product codes, with a heading wherever a new category begins. */
function missingText(rows: { Category: string | null; ProductCode: string | null }[]): string {
  return rows
    .map(({ Category, ProductCode }, index) => {
      const isNew = !!Category && Category !== rows[index - 1]?.Category;
      const heading = isNew ? `${index ? '\n' : ''}${Category}:\n` : '';
      return heading + phrase`${ProductCode}, `;
    })
    .join('');
}

/** The card as a message. A text that the user has emptied is replaced by the server's. */
export function cardMessage(row: ShareInfoRow, typed: CardTexts): string {
  const own = ownTexts(row);
  const text = (name: keyof CardTexts) => typed[name] || own[name];
  return [
    row.workDate,
    row.shopInfo,
    phrase`Nhân viên: ${row.pgName}`,
    row.managerName,
    phrase`Mã cửa hàng: ${row.shopCode}`,
    `Mã kho: ${text('warehouse')}`,
    ` SellOut Update: ${text('summary')} `,
    text('products'),
    `Hàng thiếu: ${text('missing')}`,
  ]
    .filter((line) => typeof line === 'string')
    .join('\n');
}
