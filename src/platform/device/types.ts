/** One answer of the phone about itself; null where the platform does not tell. */
export type DeviceFact = string | number | boolean | null | string[];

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
  /** Every fact that the device log lists, by the log's names and in its order. */
  facts(): Promise<Record<string, DeviceFact>>;
}
