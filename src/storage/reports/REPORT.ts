import type { ApiReply } from '@/core/request/reply';
import { type Endpoint, request, send } from '@/core/request/request';
import { UploadFilePhoto } from '../send/photoFiles';
import * as loaders from './loaders';
import { UploadDataRaw, UploadDataRaw_Realtime } from './sends';

type List<Item> = ApiReply<Item[]>;

const failure: List<never> = { statusId: 404, messager: 'Lỗi truy cập API', data: [] };
const decor: Endpoint<List<object>> = { address: 'zephdownload/decor', failure };
const dayReport: Endpoint<List<object> | undefined> = { address: 'employee/reportzalo', failure };

/** The shelves and decor items of a store. */
const GetDecor = (shopId: number) => request(decor, { headers: { shopId } });

/** What the user's stores reported on a day, for sharing; nothing when the server fails. */
const GetDataReportZalo = (workDate: string | number, shopId: number) =>
  send(dayReport, { headers: { workDate, shopId } }, async (response) => {
    if (response.status === 204) return { statusId: 204, messager: 'Không có dữ liệu', data: [] };
    if (response.status !== 200) return undefined;
    return { statusId: 200, messager: 'Tải dữ liệu thành công', data: JSON.parse((await response.text()) || '[]') };
  });

const { GetDataReportByShop, GetDataReportByShopv2, GetDataReportByShop_RealTime } = loaders;
const { GetDataConfigReport, WorkingCheckReport } = loaders;

/** The requests of the reports whose rows the server decides. */
export const REPORT = {
  GetDataReportByShop,
  GetDataReportByShopv2,
  GetDataReportByShop_RealTime,
  GetDataConfigReport,
  WorkingCheckReport,
  UploadDataRaw,
  UploadDataRaw_Realtime,
  UploadFilePhoto,
  GetDecor,
  GetDataReportZalo,
};
