// What Expo's native modules return on a phone that allows everything. Functions that are missing here return undefined.
import { Buffer } from 'node:buffer';
import { randomUUID } from 'node:crypto';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { centre } from '../fieldserver/data/stores.ts';
import { FilePath, NativeDatabase, NativeStatement } from './expoClasses.ts';

// The next export clears this folder. The run itself can't, because Windows doesn't delete the file of an open database.
const folder = mkdtempSync(join(import.meta.dirname, '../dist-release/files-'));
/**
 * The closing slash lets a file name be appended directly.
 */
const folderUri = `${pathToFileURL(folder)}/`;

/**
 * Photos are real files, because `FilePath` reads size and contents from the disk. A random name
 * keeps each from overwriting the one before. Width and height are fixed and not taken from the
 * four bytes written.
 */
async function newPhoto() {
  const file = join(folder, `${randomUUID()}.jpg`);
  writeFileSync(file, Buffer.from('ffd8ffd9', 'hex'));
  return { uri: `${pathToFileURL(file)}`, width: 960, height: 1280 };
}

const secrets = new Map<string, string>();
/**
 * One answer serves camera, location, media library and notifications, so a change here reaches
 * all four.
 */
const granted = async () => ({ granted: true, status: 'granted', android: { accuracy: 'fine' } });
/**
 * Puts the phone at the door of the promoter's first store, where the run checks in.
 */
const position = async () => ({ coords: { ...centre, accuracy: 10 }, timestamp: Date.now() });

/**
 * The outer names are those of the modules, the inner ones their members. Taking and editing a
 * picture both end in `newPhoto`, so an edited picture is a new file and not a changed one.
 */
export const answers: Record<string, Record<string, unknown>> = {
  ExpoApplication: { nativeApplicationVersion: '1.0.0', nativeBuildVersion: '1' },
  ExpoCamera: {
    getCameraPermissionsAsync: granted,
    requestCameraPermissionsAsync: granted,
    ViewPrototypes: { ExpoCamera: { takePicture: newPhoto } },
  },
  ExpoCrypto: { randomUUID },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExpoImageManipulator: { manipulate: () => ({ renderAsync: async () => ({ saveAsync: newPhoto }) }) },
  ExpoLocation: {
    getCurrentPositionAsync: position,
    getForegroundPermissionsAsync: granted,
    getLastKnownPositionAsync: position,
    hasServicesEnabledAsync: async () => true,
  },
  ExpoMediaLibraryNext: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
  ExpoNetwork: { getNetworkStateAsync: async () => ({ isConnected: true, isInternetReachable: true }) },
  ExpoNotificationPermissionsModule: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
  ExpoPushTokenManager: { getDevicePushTokenAsync: async () => 'push-token' },
  ExpoSecureStore: {
    // A `Map` gives undefined for an unknown key; the caller gets null instead.
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    // The value comes before the key here.
    setValueWithKeyAsync: async (value: string, key: string) => void secrets.set(key, value),
  },
  ExpoSQLite: { defaultDatabaseDirectory: folder, NativeDatabase, NativeStatement },
  FileSystem: {
    cacheDirectory: folderUri,
    documentDirectory: folderUri,
    FileSystemDirectory: FilePath,
    FileSystemFile: FilePath,
  },
};
