import type { Facts } from './facts';

export interface Device {
  /** 'android' or 'ios'; the browser stands in for an Android phone. */
  os: 'android' | 'ios';
  /** The same for every run of this installation on this phone. */
  uniqueId(): Promise<string>;
  /** The version text of the application, such as '1.4.0'. */
  version: string;
  buildNumber: string;
  /** Build id of the phone's system. */
  systemBuildId: string;
  apiLevel: number;
  isTablet: boolean;
  model: string;
  brand: string;
  systemVersion: string;
  /** Facts about the phone for the device log; null for those that it does not provide. */
  facts(): Promise<Facts>;
}
