import { checkNetwork } from '@/core/network/network';
import { alertWarning } from '@/core/overlay/dialogs';
import type { UploadReply } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { URL_UPLOAD_OT_TIME } from '@/editions/config';

export async function online() {
  if (await checkNetwork()) return true;
  alertWarning('Không có kết nối mạng, vui lòng kiểm tra lại kết nối sau đó thử lại.');
  return false;
}

const overtimeRequest: Endpoint<UploadReply> = {
  method: 'POST',
  address: URL_UPLOAD_OT_TIME,
  failure: { status: 100, messeger: 'Không kết nối được với hệ thống' },
};

/** Declares overtime; status 200 means accepted. */
export async function uploadTimeOT(
  ShopId: number,
  WorkDate: number,
  OTTime: number,
  Note: string,
  callback: (reply: UploadReply) => unknown,
) {
  if (!(await online())) return;
  await callback(await request(overtimeRequest, { body: { ShopId, WorkDate, Note, OTTime } }));
}
