import { listIn } from '@/core/format/read';
import { type Endpoint, request } from '@/core/request/request';
import {
  URL_SELLOUT_DUPLICATE,
  URL_SELLOUT_DUPLICATE_CONFIRM,
  URL_SELLOUT_EVIDENT,
  URL_SELLOUT_UPDATE_PHONE,
} from '@/editions/config';

// What the server asks about sales that it has.

const listAt = (address: string) => {
  const endpoint: Endpoint<object> = { address, failure: [] };
  return async () => listIn(await request(endpoint)) ?? [];
};

/** The sales that the server takes for one. */
export const fetchSellOutDuplicate = listAt(URL_SELLOUT_DUPLICATE);
/** The sales that need evidence. */
export const fetchSellOutEvident = listAt(URL_SELLOUT_EVIDENT);

const tell = (address: string, headers: Record<string, string | number>) =>
  request<object | null>({ address, failure: null }, { headers }).then(() => undefined);

export const confirmDuplicate = (ItemId: number, IsRemove: number) =>
  tell(URL_SELLOUT_DUPLICATE_CONFIRM, { ItemId, IsRemove });

export const updatePhoneNumber = (ItemId: number, PhoneNumber: string) =>
  tell(URL_SELLOUT_UPDATE_PHONE, { ItemId, PhoneNumber });
