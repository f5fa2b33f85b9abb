import { dayjs } from '@/core/format/dates';
import { recordIn } from '@/core/format/read';
import { alertConfirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { readSettings } from '@/core/session/settings';
import type { ShopInfo } from '@/core/state/types';
import { letGo, lostPictures, pickPictures, takePicture } from '@/platform/camera';
import type { PickedImage, PickerOptions } from '@/platform/camera/types';
import { device } from '@/platform/device';
import { keyValue } from '@/platform/keyValue';
import { checkPermission, openSettings, requestPermission } from '@/platform/permissions';
import { uuid } from '@/platform/uuid';
import { momentOf, type PhotoTemplate } from '@/storage/photos/newPhoto';
import { writingPhotos } from '@/storage/photos/photoChanges';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { sendOverview } from './overview';
import { resizeImage } from './resizeImage';

export interface KeptImage extends PickedImage {
  fileName: string;
  photoPath: string;
}

export interface CameraResult {
  statusId: 200 | 400;
  messager: string;
  /** All images of this take. */
  data: KeptImage[];
}

/** For the overview photo of a store (`reportId` -1): the store, which comes back with its new picture. */
type StoreToShow = Partial<ShopInfo> & { callBackOverView?: (store: Partial<ShopInfo>) => unknown };

/** Hears once of each photo that is kept, in any order. */
type Taker = ((result: CameraResult) => unknown) | StoreToShow;

const nothingTaken: CameraResult = { statusId: 400, messager: "Photo isn't take", data: [] };

/** The phone's own camera and picture library: each picture becomes a photo made from the template. */
export const NativeCamera = {
  /** A user who cancels is not reported. */
  async cameraStart(template: PhotoTemplate, taker: Taker, options?: PickerOptions) {
    if (!(await mayUseCamera())) return;
    await opening(template, options, takePicture, async (images) => images && store(images, template, taker));
  },

  async imageGalleryLaunch(template: PhotoTemplate, taker: Taker, options?: PickerOptions) {
    await opening(template, options, pickPictures, async (images) => {
      if (images) await store(images, template, taker, picked);
      else if (typeof taker === 'function') taker(nothingTaken);
    });
  },

  resizeImage,
};

const openFor = 'PHOTO_TEMPLATE';
/** What lies there. */
let latest: PhotoTemplate | undefined;

/** Opens the camera or the library, and keeps what comes of it before anything of the report is sent. */
async function opening(
  template: PhotoTemplate,
  options: PickerOptions | undefined,
  open: typeof takePicture,
  keep: (images: PickedImage[] | null) => Promise<unknown>,
) {
  // Android may end the application meanwhile. A full disk must not keep the pictures from whoever took them.
  const onOpen = () => {
    latest = template;
    return keyValue.set(openFor, JSON.stringify(template)).catch(failed);
  };
  const take = async () => open(await optionsOf(options), onOpen).catch(failed);
  const keepAll = async (images: PickedImage[] | null) => {
    // Pictures of the library take their time: a camera may be open by now, with a template of its own.
    if (latest === template) await keyValue.remove(openFor).catch(failed);
    await keep(images);
  };
  // From the start: a camera that has closed may still be working on its picture.
  await writingPhotos(template, take(), keepAll, open === pickPictures);
}

/** Keeps the pictures that the application did not live to receive. */
export async function keepLostPictures(): Promise<void> {
  const template = recordIn<PhotoTemplate>(await keyValue.get(openFor));
  if (!template) return;
  // Before the pictures, which take their time: a camera that is opened meanwhile has a template of its own.
  await keyValue.remove(openFor).catch(failed);
  const images = await lostPictures();
  if (images) await store(images, template, () => undefined);
}

const failed = (error: unknown) => {
  console.log(`camera: ${error}`);
  return null;
};

/** Asks for it where the user has not answered yet, and else leads to the settings. */
export async function mayUseCamera(): Promise<boolean> {
  const state = await checkPermission('camera');
  if (state === 'denied') return (await requestPermission('camera')) === 'granted';
  if (state !== 'granted') {
    alertConfirm(
      'Chú ý',
      'Ứng dụng chưa được cấp quyền, vui lòng cấp quyền để tiếp tục thực hiện',
      () => openSettings('application').catch(failed),
      undefined,
      'Cài đặt',
      'Từ chối',
    );
  }
  return state === 'granted';
}

const optionsOf = async (options: PickerOptions = {}): Promise<PickerOptions> =>
  Object.keys(options).length
    ? options
    : {
        cameraType: device.os === 'android' ? 'front' : 'back',
        quality: 0.9,
        saveToPhotos: (await readSettings()).exportPhotoReport,
      };

/** Photos picked together get moments of their own. */
const picked = ({ guid, pickedAs }: PhotoTemplate): PhotoTemplate => ({
  guid: guid || uuid(),
  ...momentOf(pickedAs, dayjs().add(1 + Math.floor(Math.random() * 100), 'ms')),
});

async function store(images: PickedImage[], template: PhotoTemplate, taker: Taker, own: typeof picked = () => ({})) {
  const keep = typeof taker === 'function' ? InsertPhotosItem : showIn(taker);
  const data: KeptImage[] = [];
  // One after another: a cheap phone has no memory for several pictures of this size.
  for (const image of images) {
    const file = await resizeImage(image.uri);
    letGo(image);
    const kept = file && (await keep({ ...template, ...own(template), photoPath: file.uri }));
    if (kept) data.push({ ...image, uri: file.uri, photoPath: file.uri, fileName: file.name });
    else ToastError('Lỗi dữ liệu trong máy');
  }
  if (typeof taker === 'function') for (const _ of data) taker({ statusId: 200, messager: 'success', data });
}

const showIn = ({ callBackOverView, ...shop }: StoreToShow) => {
  return async (photo: PhotoTemplate) => {
    const shown = await sendOverview(photo, shop);
    if (shown) callBackOverView?.(shown);
    return true;
  };
};
