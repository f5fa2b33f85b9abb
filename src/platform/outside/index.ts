import { File } from 'expo-file-system';
import { startActivityAsync } from 'expo-intent-launcher';
import { composeAsync, isAvailableAsync } from 'expo-mail-composer';
import { shareAsync } from 'expo-sharing';
import { Linking, Platform, Share } from 'react-native';
import { files } from '../files';
import { uuid } from '../uuid';
import { openSystemWindow } from '../windows/system';
import { openAddress } from './links';
import type { Mail, ShareOptions } from './types';

export { call, copyText, openAddress } from './links';

export const canOpen = (url: string): Promise<boolean> => Linking.canOpenURL(url);

/**
 * Opens the mail composer. An iPhone has it only if Apple's mail application has an account. A mail without a text can
 * then still be written in another application; others fail.
 */
export async function sendMail({ to, cc, subject, body, attachments = [] }: Mail): Promise<void> {
  if (!body && !attachments.length && !(await isAvailableAsync()))
    return openAddress(`mailto:${to}?subject=${encodeURIComponent(subject)}`);
  const uris = await Promise.all(attachments.map(files.url));
  const mail = { recipients: to, ccRecipients: cc, subject, body, isHtml: true, attachments: uris };
  await openSystemWindow(() => composeAsync(mail));
}

/** The share sheet needs the address of a file, so the content of a data address is saved as one first. */
async function fileAddress(url: string) {
  if (url.startsWith('file:')) return url;
  if (!url.startsWith('data:')) return files.url(url);
  const kind = url.match(/^data:\w+\/(\w+)/)?.[1] ?? 'bin';
  const path = `cache:share/${uuid()}.${kind}`;
  await files.keep(url, path);
  return files.url(path);
}

/** Opens the share sheet, once for each file. Returns whether something was shared, as far as the phone tells. */
export async function share({ title, message, url, urls = url ? [url] : [], type }: ShareOptions): Promise<boolean> {
  const isLink = (address: string) => /^https?:/.test(address);
  const shared = urls.filter((address) => !isLink(address));
  if (shared.length) {
    for (const file of shared) {
      const address = await fileAddress(file);
      const show = () => shareAsync(address, { dialogTitle: title, mimeType: type }).then(() => true);
      if (!(await openSystemWindow(show))) break;
    }
    // The phone reports the end of its sheet, but not whether the user has shared the file.
    return false;
  }
  const texts = new Set([message, ...urls].filter(Boolean));
  const content = { title, message: [...texts].join('\n') };
  const result = await openSystemWindow(() => Share.share(content, { dialogTitle: title }));
  return result?.action === Share.sharedAction;
}

const mayRead = 1;

/** Opens the file in a viewer of the user's choice; an iPhone offers them in its share sheet. */
export async function openFile(path: string): Promise<void> {
  const uri = await files.url(path);
  const view = () =>
    Platform.OS === 'android'
      ? startActivityAsync('android.intent.action.VIEW', { data: new File(uri).contentUri, flags: mayRead })
      : shareAsync(uri);
  await openSystemWindow<unknown>(view);
}
