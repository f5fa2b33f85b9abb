import { listIn } from '@/core/format/read';
import type { ApiReply } from '@/core/request/reply';
import { type Endpoint, request, send } from '@/core/request/request';
import { UploadFilePhoto } from '../send/photoFiles';
import * as loaders from './loaders';
import { UploadDataRaw, UploadDataRaw_Realtime } from './sends';

const failure: ApiReply = { statusId: 404, messager: 'Lỗi truy cập API', data: [] };
const decor: Endpoint<ApiReply> = { address: 'zephdownload/decor', failure };
const dayReport: Endpoint<ApiReply | undefined> = { address: 'employee/reportzalo', failure };

/** The shelves and decor items of a store. */
const GetDecor = (shopId: number) => request(decor, { headers: { shopId } });

/** The day's reports from the user's stores, for sharing. Undefined if the server returns an error. */
const GetDataReportZalo = (workDate: string | number, shopId: number) =>
  send(dayReport, { headers: { workDate, shopId } }, async (response) => {
    if (response.status === 204) return { statusId: 204, messager: 'Không có dữ liệu', data: [] };
    const data = response.status === 200 && listIn((await response.text()) || []);
    return data ? { statusId: 200, messager: 'Tải dữ liệu thành công', data } : undefined;
  });

const { GetDataReportByShop, GetDataReportByShopv2, GetDataReportByShop_RealTime } = loaders;
const { GetDataConfigReport, WorkingCheckReport } = loaders;

/** The requests of reports whose rows the server defines. */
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
