import { URL_CHECK_IMEI, URL_CHECK_IMEI2 } from '@/editions/config';
import type { ApiReply } from './reply';
import { type Endpoint, request } from './request';

const unreachable = () => [{ statusId: '404', messager: 'Không thể kết nối tới hệ thống', data: [] }];

/** The reply of an address; a list with one refusal when there is none. */
export const fetchGet = <Reply>(address: string) =>
  request<Reply | ApiReply<never[]>[]>({ address, failure: unreachable });

/** Posts a JSON text; nothing when it did not arrive. */
export const UploadData = <Reply = ApiReply>(address: string, body: string) =>
  request<Reply | null>({ method: 'POST', address, failure: null }, { body });

/** Posts without a body; nothing when the request fails. */
export const fechPost = <Reply = ApiReply>(address: string) =>
  request<Reply | null>({ method: 'POST', address, failure: null });

type Refusals = Pick<ApiReply, 'messager'>[] | null;
const serial: Endpoint<Refusals> = { method: 'POST', address: URL_CHECK_IMEI, failure: null };
const serialPair: Endpoint<Refusals> = { method: 'POST', address: URL_CHECK_IMEI2, failure: null };

/** Why the server refuses a serial number; an empty list accepts it, nothing means that it could not be asked. */
export const checkIMEI = (imei: string, productCode?: string) =>
  request(serial, { body: { WorkDate: imei, Details: productCode } });

export const checkIMEI2 = (imei: string, second: string, productCode: string) =>
  request(serialPair, { body: { IMEI: imei, IMEI2: second, ProductCode: productCode } });
