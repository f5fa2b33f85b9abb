import type { MonthChoice } from '@/components/calendar/monthChoice';
import { listIn, recordIn } from '@/core/format/read';
import { deliver } from '@/core/request/ask';
import type { ApiReply, UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';

/** How many units of a brand a store has sold in a month, as the server keeps it. */
export interface ShareRow {
  competitorName: string | null;
  categoryName: string | null;
  month: number | null;
  year: number | null;
  note: string | null;
  quantity: number | null;
}

export interface ShareCategory {
  categoryId: number;
  categoryName: string | null;
}

export interface ShareBrand {
  competitorId: number;
  competitorName: string;
}

export interface Share {
  rows: ShareRow[];
  categories: ShareCategory[];
  brands: ShareBrand[];
}

/** A new number of the month. */
export interface ShareEntry extends ShareCategory, ShareBrand {
  shopId: number | null | undefined;
  monthSelect: number | undefined;
  yearSelect: number | undefined;
  quantityValue: number;
  note: string | null;
  typeSend: 'INSERT';
}

const list: Endpoint<ApiReply | null> = {
  method: 'POST',
  address: 'sellouts/getinstoreshare',
  twice: true,
  failure: null,
};
const send: Endpoint<UploadReply | null> = {
  method: 'POST',
  address: 'sellouts/sendinstoreshare',
  twice: true,
  failure: null,
};

/** The numbers of a store's month, and the brands and categories that can be entered; undefined if no answer came. */
export async function getInstoreShareByShop(shopId: number | null | undefined, { year, month }: MonthChoice) {
  const reply = await request(list, { body: { shopId, year, month } });
  if (!reply) return undefined;
  if (!reply.data) throw new Error('Có lỗi xảy ra khi lấy dữ liệu!');
  const [lists] = listIn(reply.data) ?? [];
  const { listByMonth, listCategory, listCompetitor } = recordIn(lists) ?? {};
  return {
    rows: listIn<ShareRow>(listByMonth) ?? [],
    categories: listIn<ShareCategory>(listCategory) ?? [],
    brands: listIn<ShareBrand>(listCompetitor) ?? [],
  };
}

/** Enters a number on a day (YYYYMMDD), or deletes a row, which is sent back unchanged. */
export const sendInstoreShareByShop = (
  item: (ShareEntry & { workDate: number | null | undefined }) | (ShareRow & { typeSend: 'DELETE' }),
) => deliver(send, { body: item });
