import Constants from 'expo-constants';
import { APPNAME, BUNDLE_ANDROID } from '@/editions/config';
import { readFacts } from './facts';
import type { Device } from './types';

const idRecord = 'device-id';

/** The browser stands in for an Android phone. */
export const device: Device = {
  os: 'android',
  async uniqueId() {
    const id = localStorage.getItem(idRecord) ?? crypto.randomUUID();
    localStorage.setItem(idRecord, id);
    return id;
  },
  version: Constants.expoConfig?.version ?? '',
  buildNumber: String(Constants.expoConfig?.android?.versionCode ?? 1),
  systemBuildId: 'BROWSER',
  apiLevel: 35,
  isTablet: Math.min(window.innerWidth, window.innerHeight) >= 600,
  model: 'Browser',
  brand: 'Web',
  systemVersion: '15',
  facts: () =>
    readFacts({
      getApiLevel: () => device.apiLevel,
      getApplicationName: () => APPNAME,
      getBrand: () => device.brand,
      getBuildNumber: () => device.buildNumber,
      getBundleId: () => BUNDLE_ANDROID,
      getDeviceId: device.uniqueId,
      getDeviceType: () => (device.isTablet ? 'Tablet' : 'Handset'),
      getModel: () => device.model,
      getSystemName: () => 'Android',
      getSystemVersion: () => device.systemVersion,
      getVersion: () => device.version,
      isAirplaneMode: () => !navigator.onLine,
      isLocationEnabled: () => 'geolocation' in navigator,
      getFreeDiskStorage: async () => {
        const { quota = 0, usage = 0 } = await navigator.storage.estimate();
        return quota - usage;
      },
      isLandscape: () => window.innerWidth > window.innerHeight,
      isEmulator: () => false,
      getUserAgent: () => navigator.userAgent,
    }),
};
