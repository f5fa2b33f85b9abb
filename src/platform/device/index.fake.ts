import { readFacts } from './facts';
import type { Device } from './types';

/** Tests write what they need into it: `Object.assign(device, { os: 'ios' })`. */
export const device: Device = {
  os: 'android',
  uniqueId: async () => 'test-phone',
  version: '1.0.0',
  buildNumber: '1',
  systemBuildId: 'TEST.1',
  apiLevel: 34,
  isTablet: false,
  model: 'Test',
  brand: 'Test',
  systemVersion: '14',
  facts: () => readFacts({ getApiLevel: () => device.apiLevel, getDeviceId: device.uniqueId }),
};
