import { keyValue } from '@/platform/keyValue';
import { recordIn } from '../format/read';

/** The user's own preferences; a sign-out forgets them. */
export interface Settings {
  /** The dark palette. */
  mode: boolean;
  /** Sign in by face or fingerprint. */
  faceId: boolean;
  /** Signed in once with an account of that provider. */
  google: boolean;
  facebook: boolean;
  /** Check-in photos are saved to the gallery too. */
  exportAttendant: boolean;
  /** Report photos are saved to the gallery too. */
  exportPhotoReport: boolean;
  /** Deletes photos that the server has, after `cleanFrom` months, or weeks. */
  cleanDataPhoto: { isOpenClean: boolean; cleanFrom: 1 | 2 | 3; isWeek: boolean };
}

const key = 'SETTINGS';

export const defaultSetting: Settings = {
  mode: false,
  faceId: false,
  google: false,
  facebook: false,
  exportAttendant: false,
  exportPhotoReport: false,
  cleanDataPhoto: { isOpenClean: false, cleanFrom: 1, isWeek: false },
};

export const readSettings = async (): Promise<Settings> => ({
  ...defaultSetting,
  ...recordIn<Settings>(await keyValue.get(key)),
});

let saving: Promise<unknown> = Promise.resolve();

/** Changes some preferences and returns all of them. Changes wait for one another, so that none is lost. */
export function saveSettings(change: Partial<Settings>): Promise<Settings> {
  const saved = saving.then(async () => {
    const settings = { ...(await readSettings()), ...change };
    await keyValue.set(key, JSON.stringify(settings));
    return settings;
  });
  saving = saved.catch(() => undefined);
  return saved;
}
