import { files } from '../files';
import { shortToast } from '../shortToast';
import { copyText } from './links';
import type { Mail, ShareOptions } from './types';

export { call, copyText, openAddress } from './links';

/** Whether a browser can open this kind of address. */
export const canOpen = async (url: string): Promise<boolean> => /^(https?|tel|mailto|sms):/.test(url);

function save(address: string, name: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
}

const nameOf = (path: string) => path.split(/[/:]/).at(-1) ?? path;

/** A page cannot attach files to a mail, so they are downloaded for the user to attach. */
export async function sendMail({ to, cc = [], subject, body, attachments = [] }: Mail): Promise<void> {
  for (const path of attachments) save(await files.url(path), nameOf(path));
  const lines = body.replaceAll(/<\/?br\s*\/?>/g, '\n');
  const text = new DOMParser().parseFromString(lines, 'text/html').body.textContent ?? '';
  const fields = Object.entries({ cc: cc.join(','), subject, body: text }).filter(([, value]) => value);
  const query = fields.map(([name, value]) => `${name}=${encodeURIComponent(value)}`).join('&');
  window.location.href = `mailto:${to.join(',')}?${query}`;
}

async function fileOf(url: string, type?: string) {
  const ours = !/^(blob|data):/.test(url);
  const content = await (await fetch(ours ? await files.url(url) : url)).blob();
  const kind = type ?? content.type;
  return new File([content], ours ? nameOf(url) : `quellora.${kind.split('/')[1] ?? 'bin'}`, { type: kind });
}

/**
 * Opens the browser's share sheet. If the browser has none, downloads the files, or copies the text if there are no
 * files.
 */
export async function share({ title, message, url, urls = url ? [url] : [], type }: ShareOptions): Promise<boolean> {
  const isLink = (address: string) => /^https?:/.test(address);
  const links = urls.filter(isLink);
  const shared = await Promise.all(urls.filter((address) => !isLink(address)).map((address) => fileOf(address, type)));
  const text = [...new Set([message, ...links].filter(Boolean))].join('\n');
  const data = { title, text, files: shared };
  if (navigator.canShare?.(data)) {
    return navigator.share(data).then(
      () => true,
      () => false,
    );
  }
  for (const file of shared) save(URL.createObjectURL(file), file.name);
  if (!shared.length) {
    await copyText(text);
    shortToast('Đã sao chép');
  }
  return true;
}

export async function openFile(path: string): Promise<void> {
  window.open(await files.url(path), '_blank');
}
