// How an earlier settings page linked the accounts that one may sign in with.
import { recordIn } from '@/core/format/read';
import { type ApiReply, statusOf } from '@/core/request/reply';
import { type Endpoint, request } from '@/core/request/request';
import { keyValue } from '@/platform/keyValue';
import { accountAt, type PR0VIDER } from './social';

type ProviderName = (typeof PR0VIDER)[keyof typeof PR0VIDER];

const link: Endpoint<ApiReply | undefined> = {
  method: 'POST',
  address: 'employee/connectSocial',
  failure: undefined,
};

/** Links the user's account at a provider. Returns whether the server has accepted it. */
export async function connectSocial(provider: ProviderName): Promise<boolean> {
  const account = await accountAt(provider);
  if (!account) return false;
  const { record, identityToken } = account;
  if (statusOf(await request(link, { body: { ...record, identityToken } })) !== 200) return false;
  await keyValue.set(provider, JSON.stringify(record));
  return true;
}

export async function disconnectSocial(provider: ProviderName): Promise<boolean> {
  const record = recordIn(await keyValue.get(provider));
  if (statusOf(await request(link, { body: { ...record, status: 0 } })) !== 200) return false;
  await keyValue.remove(provider);
  return true;
}
