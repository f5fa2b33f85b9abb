/** What the device log lists, in its order. */
export const factNames = [
  'getApiLevel',
  'getAndroidId',
  'getApplicationName',
  'getBatteryLevel',
  'getBrand',
  'getBuildNumber',
  'getBundleId',
  'isCameraPresent',
  'getCarrier',
  'getDeviceId',
  'getDeviceType',
  'getDeviceName',
  'getFirstInstallTime',
  'getLastUpdateTime',
  'getManufacturer',
  'getModel',
  'getPhoneNumber',
  'getSystemName',
  'getSystemVersion',
  'getVersion',
  'isAirplaneMode',
  'isLocationEnabled',
  'getSerialNumber',
  'getAvailableLocationProviders',
  'getFreeDiskStorage',
  'getIpAddress',
  'getInstallerPackageName',
  'getMaxMemory',
  'getTotalDiskCapacity',
  'getTotalMemory',
  'getUsedMemory',
  'isLandscape',
  'isEmulator',
  'getPowerState',
  'isBatteryCharging',
  'getUserAgent',
  'isHeadphonesConnected',
] as const;

type FactName = (typeof factNames)[number];
export type Facts = Record<FactName, unknown>;

/** Reads the facts one after another. A fact that the platform does not provide is null. */
export async function readFacts(sources: Partial<Record<FactName, () => unknown>>): Promise<Facts> {
  const facts: Partial<Facts> = {};
  for (const name of factNames) facts[name] = (await sources[name]?.()) ?? null;
  return facts as Facts;
}
