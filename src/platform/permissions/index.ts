import { Camera } from 'expo-camera';
import * as Location from 'expo-location';
import * as MediaLibrary from 'expo-media-library';
import * as Notifications from 'expo-notifications';
import { Linking, Platform } from 'react-native';
import { onAppState } from '../appState';
import type { Permission, PermissionState, SettingsPage } from './types';

type Answer = Promise<{ granted: boolean; canAskAgain: boolean }>;

/**
 * Treats the permission for an approximate position as refused, because that may be kilometres off. Only the phone's
 * settings change it.
 */
async function exact(answer: Promise<Location.LocationPermissionResponse>) {
  const { granted, canAskAgain, android, ios } = await answer;
  const isVague = android?.accuracy === 'coarse' || ios?.accuracy === 'reduced';
  return granted && isVague ? { granted: false, canAskAgain: false } : { granted, canAskAgain };
}

let answerEarlier: ((answer: Answer) => void) | undefined;

/**
 * Asks for the location. If it is asked for again before the user has answered, an iPhone answers only the latest
 * request, so that answer counts for the earlier ones, too.
 */
function requestLocation(): Answer {
  const answerBefore = answerEarlier;
  const later = new Promise<Awaited<Answer>>((answered) => {
    answerEarlier = answered;
  });
  const answer = Promise.race([exact(Location.requestForegroundPermissionsAsync()), later]);
  answerBefore?.(answer);
  return answer;
}

const checkLocation = () => exact(Location.getForegroundPermissionsAsync());

// An iPhone closes its question and never answers the request if the user leaves the application, for example for a
// call. On Android, the question itself counts as leaving.
if (Platform.OS === 'ios') onAppState((state) => state === 'background' && answerEarlier?.(checkLocation()));

const permissions: Record<Permission, { check: () => Answer; request: () => Answer }> = {
  location: { check: checkLocation, request: requestLocation },
  camera: { check: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync },
  notifications: { check: Notifications.getPermissionsAsync, request: () => Notifications.requestPermissionsAsync() },
  photos: {
    check: () => MediaLibrary.getPermissionsAsync(false, ['photo']),
    request: () => MediaLibrary.requestPermissionsAsync(false, ['photo']),
  },
  storage: {
    check: () => MediaLibrary.getPermissionsAsync(true),
    request: () => MediaLibrary.requestPermissionsAsync(true),
  },
};

async function read(answer: Answer): Promise<PermissionState> {
  const { granted, canAskAgain } = await answer;
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

export const checkPermission = (permission: Permission) => read(permissions[permission].check());
export const requestPermission = (permission: Permission) => read(permissions[permission].request());

/**
 * Opens the application's own page, which also has its location permission. Apple refuses applications that open other
 * pages of an iPhone's settings.
 */
export const openSettings = (page: SettingsPage): Promise<void> =>
  page === 'location' && Platform.OS === 'android'
    ? Linking.sendIntent('android.settings.LOCATION_SOURCE_SETTINGS')
    : Linking.openSettings();
