import { GetUrl } from '@/core/request/addresses';
import { files } from '@/platform/files';

/**
 * How `photoPath` names a file of the application: 'file://' and its path, as 'file://Photo/a.jpg'. The phone's folders
 * are left out, since an iPhone moves them with every update; older rows still name them.
 */
export const storedPath = (path: string) => `file://${path}`;

const own = /^(?:file:\/\/)?(?:\/.*\/(?:files|Documents|Library)\/)?((?:Photo|Camera)\/[^/]+)$/;

/** The path of a photo among the files of the application; nothing for any other address. */
export const ownPath = (photoPath: string | null | undefined) => own.exec(photoPath ?? '')?.[1];

const sent = /^\/uploaded\/\d+\/([^/]+)$/;

/**
 * Where a photo is read: the path of a file of the application, or an address; a path without a scheme lies on the
 * server. What this phone has sent is read here for as long as it is here: the file may still be on its way.
 */
export async function photoPlace(photoPath: string | null | undefined): Promise<string | undefined> {
  const own = ownPath(photoPath);
  if (own) return own;
  const [, name] = sent.exec(photoPath ?? '') ?? [];
  const copy = `Photo/${name}`;
  return name && (await files.exists(copy).catch(() => false)) ? copy : GetUrl(photoPath);
}

/** What an image view shows for a stored path. */
export async function photoAddress(photoPath: string | null | undefined): Promise<string | undefined> {
  const place = await photoPlace(photoPath);
  return place && ownPath(place) ? files.url(place).catch(() => undefined) : place;
}

/** The part after the last "/". */
export const fileNameOf = (photoPath: string | null | undefined) =>
  String(photoPath ?? '')
    .split('/')
    .at(-1) ?? '';

/** Where the server keeps a sent file; the records of reports name it so. */
export const serverPath = (day: number | string | null | undefined, photoPath: string | null | undefined) =>
  `/uploaded/${day}/${fileNameOf(photoPath)}`;
