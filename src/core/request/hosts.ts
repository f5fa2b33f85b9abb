import { company, URL_UPLOAD_PHOTOS, URLDEFAULT, URLLogin } from '@/editions/config';
import { cleanURL } from './addresses';

const local = ['localhost', '127.0.0.1', '10.0.2.2'];
const servers = [URLDEFAULT, URLLogin, URL_UPLOAD_PHOTOS].map((address) => new URL(address).hostname);

/** Whether an address may get the user's identity: https on a host of ours, or a local development server. */
export const isOwnAddress = (address: string) => isOn([company.mainDomain, company.secondDomain], address);

/** Whether an address is on the main domain, which has the training pages. */
export const isMainAddress = (address: string) => isOn([company.mainDomain], address);

function isOn(domains: readonly string[], address: string): boolean {
  const page = cleanURL(address);
  if (!page) return false;
  const { protocol, hostname } = new URL(page);
  const isServer = servers.includes(hostname);
  // A phone in development reaches the developer's own server by its address in the network.
  const isLocal = local.includes(hostname) || hostname.endsWith('.localhost') || (__DEV__ && isServer);
  if (protocol !== 'https:' && !(protocol === 'http:' && isLocal)) return false;
  return isServer || domains.some((domain) => hostname === domain || hostname.endsWith(`.${domain}`));
}
