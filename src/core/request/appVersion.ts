import { AppNameBuild, AppStoreURL, URLDEFAULT } from '@/editions/config';
import { device } from '@/platform/device';
import { canOpen, openAddress } from '@/platform/outside';
import { exit, storeVersion } from '@/platform/updates';
import { alertError, MessageAcept } from '../overlay/dialogs';
import { type ApiReply, statusOf, textOf } from './reply';
import { type Endpoint, request } from './request';

type OnVersion = (mustUpdate: boolean) => void;

/** Checks whether a newer version must be installed, and demands it. Without an answer, `callback` is not called. */
export async function UpdateApp(callback: OnVersion): Promise<void> {
  if (device.os === 'ios') return requestVersionIOS(callback);
  try {
    const { needed, version, storeUrl } = await storeVersion();
    callback(needed);
    if (!needed) return;
    demandUpdate(
      `Hiện đã có phiên bản cập nhật mới ${version} bạn phải cập nhật trước khi thực hiện công việc`,
      storeUrl,
    );
  } catch (error) {
    console.log(`store version: ${error}`);
  }
}

const newestVersion: Endpoint<ApiReply | null> = { address: 'public/appver', authorised: false, failure: null };

export async function requestVersionIOS(callback: OnVersion): Promise<void> {
  const reply = await request(newestVersion, { headers: { 'Cache-Control': 'no-cache' } });
  if (!reply) return;
  const version = textOf(reply);
  const needed = statusOf(reply) === 200 && !!version && version !== device.version;
  callback(needed);
  if (!needed) return;
  const address = installAddress(URLDEFAULT);
  if (!(await canOpen(address).catch(() => false))) return alertError("Can't open url");
  demandUpdate(`Đã có bản cập nhật phần mềm ${version} bạn phải cập nhật trước khi thực công việc.`, address);
}

/** Sub-editions that only their servers tell apart: part of the server's address → code of the build. */
const subEditions = [
  ['asm-api', 'zephasm'],
  ['md-api', 'zephmd'],
] as const;

export function installAddress(server: string): string {
  const code = subEditions.find(([part]) => server.includes(part))?.[1] ?? AppNameBuild;
  return `itms-services://?action=download-manifest&url=${AppStoreURL}/${code}/production/manifest.plist`;
}

function demandUpdate(text: string, address: string) {
  MessageAcept('Cập nhật phần mềm', text, async () => {
    // A user who comes back without the new version, or cannot leave, is asked again.
    demandUpdate(text, address);
    await openAddress(address).catch((error) => console.log(`update: ${error}`));
    exit();
  });
}
