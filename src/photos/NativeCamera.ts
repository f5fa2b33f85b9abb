import { dayjs } from '@/core/format/dates';
import { recordIn } from '@/core/format/read';
import { alertConfirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { readSettings } from '@/core/session/settings';
import type { ShopInfo } from '@/core/state/types';
import { holding } from '@/core/view/unsaved';
import { letGo, lostPictures, pickPictures, takePicture } from '@/platform/camera';
import type { PickedImage, PickerOptions } from '@/platform/camera/types';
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
  /** All pictures that were saved. Each call gets the same list. */
  data: KeptImage[];
}

/**
 * For the overview photo of a store (`reportId` -1): the store. The callback gets it with its new picture once the
 * server has that.
 */
type StoreToShow = Partial<ShopInfo> & { callBackOverView?: (store: Partial<ShopInfo>) => unknown };

/** A function is called once for each saved photo. */
type Taker = ((result: CameraResult) => unknown) | StoreToShow;

const nothingTaken: CameraResult = { statusId: 400, messager: "Photo isn't take", data: [] };

/** Opens the phone's camera or picture library. Each picture is saved as a photo with the values of the template. */
export const NativeCamera = {
  /** If the user cancels, `taker` is not called. */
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
/** The template that was last saved under `openFor`. */
let latest: PhotoTemplate | undefined;

/** Opens the camera or the library and saves the pictures. A send of the report waits for them. */
async function opening(
  template: PhotoTemplate,
  options: PickerOptions | undefined,
  open: typeof takePicture,
  keep: (images: PickedImage[] | null) => Promise<unknown>,
) {
  // Android may end the application meanwhile. If a full disk prevents saving the template, the pictures are taken
  // anyway.
  const onOpen = () => {
    latest = template;
    // Pictures of the library are not searched for later: they still exist there, and their copies may be incomplete.
    const openedAt = open === takePicture ? Date.now() : undefined;
    return keyValue.set(openFor, JSON.stringify({ ...template, openedAt })).catch(failed);
  };
  const take = async () =>
    open(await optionsOf(options), onOpen).catch((error) => {
      // On a full phone, for example, the camera closes as usual, but its picture is gone.
      ToastError('Không lấy được hình ảnh');
      return failed(error);
    });
  const keepAll = async (images: PickedImage[] | null) => {
    // Pictures from the library arrive late. A camera may be open by now, and its template must stay.
    if (latest === template) await keyValue.remove(openFor).catch(failed);
    await keep(images);
  };
  // Registered before the picture arrives, because a camera that has closed may still be processing it.
  await writingPhotos(template, take(), (images) => holding(keepAll(images)), open === pickPictures);
}

/** Saves the pictures that are lost because Android ended the application while the camera or library was open. */
export async function keepLostPictures(): Promise<void> {
  const saved = recordIn<PhotoTemplate & { openedAt?: number }>(await keyValue.get(openFor));
  if (!saved) return;
  // Done before the pictures are fetched, which takes time: a camera that is opened meanwhile saves its own template.
  await keyValue.remove(openFor).catch(failed);
  const { openedAt = Number.POSITIVE_INFINITY, ...template } = saved;
  const images = await lostPictures(openedAt);
  if (images) await store(images, template, () => undefined);
}

const failed = (error: unknown) => {
  console.log(`camera: ${error}`);
  return null;
};

/** Asks for permission to use the camera. If that is blocked, offers to open the settings. */
export async function mayUseCamera(): Promise<boolean> {
  const state = await checkPermission('camera');
  // Android may still ask if it reports 'blocked', for example after Back has closed its question.
  const answer = state === 'granted' ? state : await requestPermission('camera');
  if (state === 'blocked' && answer === 'blocked') {
    alertConfirm(
      'Chú ý',
      'Ứng dụng chưa được cấp quyền, vui lòng cấp quyền để tiếp tục thực hiện',
      () => openSettings('application').catch(failed),
      undefined,
      'Cài đặt',
      'Từ chối',
    );
  }
  return answer === 'granted';
}

const optionsOf = async (options: PickerOptions = {}): Promise<PickerOptions> =>
  Object.keys(options).length
    ? options
    : {
        cameraType: 'back',
        quality: 0.9,
        saveToPhotos: (await readSettings()).exportPhotoReport,
      };

/** Gives each of several picked photos a time of its own. */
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
