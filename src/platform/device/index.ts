import * as Application from 'expo-application';
import { BatteryState, getBatteryLevelAsync, getBatteryStateAsync, getPowerStateAsync } from 'expo-battery';
import Constants from 'expo-constants';
import * as Phone from 'expo-device';
import { Paths } from 'expo-file-system';
import { getProviderStatusAsync, hasServicesEnabledAsync } from 'expo-location';
import { getIpAddressAsync, isAirplaneModeEnabledAsync } from 'expo-network';
import { Dimensions, Platform } from 'react-native';
import { type Facts, readFacts } from './facts';
import type { Device } from './types';

const onAndroid = Platform.OS === 'android';
/** For a fact that only Android provides: undefined on an iPhone. */
const android = (source: () => unknown) => (onAndroid ? source : undefined);

export const device: Device = {
  os: onAndroid ? 'android' : 'ios',
  uniqueId: async () => (onAndroid ? Application.getAndroidId() : ((await Application.getIosIdForVendorAsync()) ?? '')),
  version: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  systemBuildId: Phone.osBuildId ?? '',
  apiLevel: Phone.platformApiLevel ?? 0,
  isTablet: Phone.deviceType === Phone.DeviceType.TABLET,
  model: Phone.modelName ?? '',
  brand: Phone.brand ?? '',
  systemVersion: Phone.osVersion ?? '',
  facts,
};

function facts(): Promise<Facts> {
  return readFacts({
    getApiLevel: () => Phone.platformApiLevel,
    getAndroidId: android(Application.getAndroidId),
    getApplicationName: () => Application.applicationName,
    getBatteryLevel: async () => `${Math.trunc((await getBatteryLevelAsync()) * 100)}%`,
    getBrand: () => Phone.brand,
    getBuildNumber: () => Application.nativeBuildVersion,
    getBundleId: () => Application.applicationId,
    isCameraPresent: android(() => Phone.hasPlatformFeatureAsync('android.hardware.camera.any')),
    getDeviceId: device.uniqueId,
    getDeviceType: () => (device.isTablet ? 'Tablet' : 'Handset'),
    getDeviceName: () => Phone.deviceName,
    getFirstInstallTime: async () => (await Application.getInstallationTimeAsync()).toISOString(),
    getLastUpdateTime: android(async () => (await Application.getLastUpdateTimeAsync()).toISOString()),
    getManufacturer: () => Phone.manufacturer,
    getModel: () => Phone.modelName,
    getSystemName: () => Phone.osName,
    getSystemVersion: () => Phone.osVersion,
    getVersion: () => Application.nativeApplicationVersion,
    isAirplaneMode: android(isAirplaneModeEnabledAsync),
    isLocationEnabled: hasServicesEnabledAsync,
    getAvailableLocationProviders: getProviderStatusAsync,
    getFreeDiskStorage: () => Paths.availableDiskSpace,
    getIpAddress: getIpAddressAsync,
    getMaxMemory: android(Phone.getMaxMemoryAsync),
    getTotalDiskCapacity: () => Paths.totalDiskSpace,
    getTotalMemory: () => Phone.totalMemory,
    isLandscape: () => Dimensions.get('window').width > Dimensions.get('window').height,
    isEmulator: () => !Phone.isDevice,
    getPowerState: getPowerStateAsync,
    isBatteryCharging: async () => (await getBatteryStateAsync()) === BatteryState.CHARGING,
    getUserAgent: () => Constants.getWebViewUserAgentAsync(),
  });
}
