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
import { openDatabase } from '@/platform/sqlite';
import { sqliteCases } from '@/platform/sqlite/conformance';
import { uuidCases } from '@/platform/uuid/conformance';
import { navigationRef } from '../navigation/navigation';

// What browser flows reach as `lab`: only their build loads this file.
const lab = {
  /** Opens a screen by its route. */
  open: (name: string, params?: object) => navigationRef.navigate(name, params),
  openDatabase,
  platform: { device, files, keyValue, location, network, push, secrets },
  /** The cases that each platform module has to pass, played by `e2e/cases.ts`. */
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
