import type { Mail, ShareOptions } from './types';

const record =
  <Name extends string>(name: Name) =>
  async (given: unknown) => {
    if (fakeOutside.failure) throw new Error(fakeOutside.failure);
    fakeOutside.done.push([name, given]);
  };

export const sendMail: (mail: Mail) => Promise<void> = record('sendMail');
export const call: (phone: string) => Promise<void> = record('call');
export const openAddress: (url: string) => Promise<void> = record('openAddress');
export const copyText: (text: string) => Promise<void> = record('copyText');
export const openFile: (path: string) => Promise<void> = record('openFile');
export const canOpen = async (_url: string) => !fakeOutside.failure;

/** Acts as if the user had shared it. */
export async function share(options: ShareOptions) {
  await record('share')(options);
  return true;
}

export const fakeOutside = {
  /** What was handed to other applications, in order: `['call', '0900123456']`. */
  done: [] as [name: string, given: unknown][],
  /** When set, every operation fails with this text. */
  failure: '',
};
