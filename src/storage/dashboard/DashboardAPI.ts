import { listIn } from '@/core/format/read';
import { type ApiReply, statusOf, textOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';

/** A dealer, an area, a province and a district that belong together. */
export interface AreaFilterRow {
  dealerName: string | null;
  areaName: string | null;
  provinceName: string | null;
  districtName: string | null;
}

/** A statistic, of which `pageName` names the kind. */
export interface DashboardItem {
  pageName: string;
  chartName: string | null;
  /** JSON: its rows. */
  chartData: string | null;
}

const ofStore: Endpoint<ApiReply> = { address: 'dashboard/getdata', patience: 30_000, failure: { statusId: 0 } };
const filterData: Endpoint<ApiReply> = {
  address: 'dashboard/filterdata',
  failure: ({ message }) => ({ statusId: 0, messager: message }),
};

export const DashboardAPI = {
  /** The statistics that the server has of a store, in its order. */
  async GetDataDashboardByShop(ShopId: number | null | undefined, callback: (items: DashboardItem[]) => unknown) {
    const reply = await request(ofStore, { headers: { ShopId } });
    if (statusOf(reply) === 200) await callback(listIn<DashboardItem>(reply.data) ?? []);
  },

  /** What a report of managers can be narrowed to. */
  async GetListFilter(
    reportId: number | null | undefined,
    callback: (rows: AreaFilterRow[], error: string | null) => unknown,
  ) {
    const reply = await request(filterData, { headers: { reportId } });
    if (statusOf(reply) === 200) await callback(listIn<AreaFilterRow>(reply.data) ?? [], null);
    else await callback([], `Lỗi: ${textOf(reply)}`);
  },
};
