import { URL_CHECK_IMEI, URL_CHECK_IMEI2 } from '@/editions/config';
import { listIn } from '../format/read';
import type { ApiReply } from './reply';
import { type Endpoint, request } from './request';

const unreachable = () => [{ statusId: '404', messager: 'Không thể kết nối tới hệ thống', data: [] }];

/** The reply of an address; a list with one refusal when there is none. */
export const fetchGet = (address: string) => request<object>({ address, failure: unreachable });

// A sale is saved after this reply, or without it where the network gives none.
const serial: Endpoint<object | null> = {
  method: 'POST',
  address: URL_CHECK_IMEI,
  patience: 15_000,
  failure: null,
};
const serialPair: Endpoint<object | null> = { ...serial, address: URL_CHECK_IMEI2 };

/** Why the server refuses a serial number: an empty list if it accepts it, null without a valid answer. */
export const checkIMEI = (imei: string, productCode?: string) =>
  refusals(serial, { WorkDate: imei, Details: productCode });

export const checkIMEI2 = (imei: string, second: string, productCode: string) =>
  refusals(serialPair, { IMEI: imei, IMEI2: second, ProductCode: productCode });

const refusals = async (endpoint: typeof serial, body: object) =>
  listIn<Pick<ApiReply, 'messager'>>(await request(endpoint, { body })) ?? null;
