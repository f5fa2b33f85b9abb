import { ConvertDateFromInt } from '@/core/format/dates';
import { listIn, recordIn } from '@/core/format/read';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { fetchGet } from '@/core/request/common';
import type { UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { URL_GET_CTSS_HISTORY, URL_GET_REQUEST_ITEMS, URL_POST_SURVEY_UPLOAD } from '@/editions/config';
import type { Way } from '@/storage/send/sendReport';
import type { SurveyItem } from './survey';

/** An answered questionnaire from the server's history. */
export interface SurveyRecord {
  groupName: string;
  groupId: number;
  model: string | null;
  createDate: string | null;
  detail: string | null;
}

/** The possible answers; undefined when they could not be loaded. */
export const loadItems = async () =>
  listIn<SurveyItem>(recordIn<{ resquestItem: unknown }>(await fetchGet(URL_GET_REQUEST_ITEMS))?.resquestItem);

const history: Endpoint<object | null> = { address: URL_GET_CTSS_HISTORY, failure: null };

/** The questionnaires of a store on a day (YYYYMMDD). */
export const GetCTSSHistory = async (auditdate: number, shopid: number | null | undefined) =>
  listIn<SurveyRecord>(await request(history, { headers: { shopid, auditdate } }));

/** A questionnaire can be answered any number of times, so the store's task stays open. */
export const way: Way<UploadReply> = {
  endpoint: { method: 'POST', address: URL_POST_SURVEY_UPLOAD, failure: { status: 0, messeger: '' } },
  body: ({ shopId, workDate }, details) => ({
    ShopId: shopId,
    WorkDate: ConvertDateFromInt(workDate, 'YYYYMMDD', 'YYYY-MM-DD'),
    Details: JSON.stringify(details),
  }),
  told: {
    accepted: () => ToastSuccess('Đã gửi dữ liệu'),
    refused: () => ToastError('Chưa gửi được dữ liệu'),
  },
  task: false,
  files: false,
};
