import { composeAsync } from 'expo-mail-composer';
import { shareAsync } from 'expo-sharing';
import { Linking, Share } from 'react-native';
import { files } from '../files';
import { uuid } from '../uuid';
import type { Mail, ShareOptions } from './types';

export { call, copyText, openAddress } from './links';

export const canOpen = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/** Opens the mail composer; fails on a phone without a mail account. */
export async function sendMail({ to, cc, subject, body, attachments = [] }: Mail): Promise<void> {
  const uris = await Promise.all(attachments.map(files.url));
  await composeAsync({ recipients: to, ccRecipients: cc, subject, body, isHtml: true, attachments: uris });
}

/** What the share sheet takes: the address of a file. */
async function fileAddress(url: string) {
  if (url.startsWith('file:')) return url;
  if (!url.startsWith('data:')) return files.url(url);
  const kind = url.match(/^data:\w+\/(\w+)/)?.[1] ?? 'bin';
  const path = `cache:share/${uuid()}.${kind}`;
  await files.keep(url, path);
  return files.url(path);
}

/** Opens the share sheet, for several files once each. Answers whether something was shared, as far as the phone tells. */
export async function share({ title, message, url, urls = url ? [url] : [], type }: ShareOptions): Promise<boolean> {
  const isLink = (address: string) => /^https?:/.test(address);
  const shared = urls.filter((address) => !isLink(address));
  if (shared.length) {
    for (const file of shared) await shareAsync(await fileAddress(file), { dialogTitle: title, mimeType: type });
    return true;
  }
  const texts = new Set([message, ...urls].filter(Boolean));
  const { action } = await Share.share({ title, message: [...texts].join('\n') }, { dialogTitle: title });
  return action === Share.sharedAction;
}

/** Offers the file to the applications that take it. */
export async function openFile(path: string): Promise<void> {
  await shareAsync(await files.url(path));
}
