import { NativeCamera } from '@/photos/NativeCamera';
import { base64Cases } from '@/platform/base64/conformance';
import type { Cases } from '@/platform/cases';
import { device } from '@/platform/device';
import { deviceCases } from '@/platform/device/conformance';
import { files } from '@/platform/files';
import { filesCases } from '@/platform/files/conformance';
import { keyValue } from '@/platform/keyValue';
import { keyValueCases } from '@/platform/keyValue/conformance';
import * as location from '@/platform/location';
import * as network from '@/platform/network';
import * as push from '@/platform/push';
import { secrets } from '@/platform/secrets';
import { secretsCases } from '@/platform/secrets/conformance';
import { insertRows, openDatabase } from '@/platform/sqlite';
import { sqliteCases } from '@/platform/sqlite/conformance';
import { uuidCases } from '@/platform/uuid/conformance';
import * as database from '@/storage/database';
import { downloadMasterData } from '@/storage/download/masterData';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosOf } from '@/storage/photos/photoReads';
import { saveJsonData } from '@/storage/rawReports/rawReports';
import { UploadController } from '@/storage/send/UploadController';
import * as tables from '@/storage/tables';
import { navigationRef } from '../navigation/navigation';
import { store } from './store';

/** Resolves once all screens are loaded. */
async function ready() {
  const { routes } = await import('./routes');
  const names = () => navigationRef.getRootState()?.routes[0]?.state?.routeNames ?? [];
  while (names().length < Object.keys(routes).length) await new Promise((resolve) => setTimeout(resolve, 20));
}

// What flows and the console of a development build reach as `lab`; a release does not load this file.
const lab = {
  /** Opens a screen by its route. */
  async open(name: string, params?: object) {
    await ready();
    navigationRef.navigate(name, params);
  },
  /** Changes what all screens share, such as the store of the visit. */
  dispatch: store.dispatch,
  openDatabase,
  platform: { device, files, keyValue, location, network, push, secrets },
  storage: { ...database, downloadMasterData, insertRows, saveJsonData, tables },
  photos: { NativeCamera, UploadController, newPhoto, photosOf },
  /** The cases that each platform module has to pass, run by `e2e/cases.ts`. */
  cases: {
    base64: base64Cases,
    device: deviceCases,
    files: filesCases,
    keyValue: keyValueCases,
    secrets: secretsCases,
    sqlite: sqliteCases,
    uuid: uuidCases,
  } satisfies Record<string, Cases>,
};

export type Lab = typeof lab;

Object.assign(globalThis, { lab });
