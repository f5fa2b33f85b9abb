import { GetUrl } from '@/core/request/addresses';
import { files } from '@/platform/files';

/**
 * How `photoPath` names a file of the application: 'file://' and its path, as 'file://Photo/a.jpg'. The phone's folders
 * are left out, since an iPhone moves them with every update; older rows still name them.
 */
export const storedPath = (path: string) => `file://${path}`;

const own = /^(?:file:\/\/)?(?:\/.*\/(?:files|Documents|Library)\/)?((?:Photo|Camera)\/[^/]+)$/;

/** The path of a photo among the files of the application; undefined for any other address. */
export const ownPath = (photoPath: string | null | undefined) => own.exec(photoPath ?? '')?.[1];

const sent = /^\/uploaded\/\d+\/([^/]+)$/;

/**
 * Where to read a photo: the path of a file of the application, or an address. A path without a scheme is on the
 * server. A photo that this phone has sent is read from the phone while its file is still there, because the server may
 * not have it yet.
 */
export async function photoPlace(photoPath: string | null | undefined): Promise<string | undefined> {
  const own = ownPath(photoPath);
  if (own) return own;
  const [, name] = sent.exec(photoPath ?? '') ?? [];
  const copy = `Photo/${name}`;
  return name && (await files.exists(copy).catch(() => false)) ? copy : GetUrl(photoPath);
}

/** The address with which an image view shows a `photoPath`. */
export async function photoAddress(photoPath: string | null | undefined): Promise<string | undefined> {
  const place = await photoPlace(photoPath);
  return place && ownPath(place) ? files.url(place).catch(() => undefined) : place;
}

/** The part after the last "/". */
export const fileNameOf = (photoPath: string | null | undefined) =>
  String(photoPath ?? '')
    .split('/')
    .at(-1) ?? '';

/** The path of a sent file on the server, by which the records of reports name it. */
export const serverPath = (day: number | string | null | undefined, photoPath: string | null | undefined) =>
  `/uploaded/${day}/${fileNameOf(photoPath)}`;
