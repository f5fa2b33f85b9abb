import { checkNetwork } from '@/core/network/network';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import type { PhotoInfo, ShopInfo } from '@/core/state/types';
import { useBusy } from '@/core/view/useBusy';
import { newPhoto } from '@/storage/photos/newPhoto';
import { dataPhotoReport } from '@/storage/photos/photoReads';
import { useVisitedStore } from '@/storage/rawReports/useRawReport';
import { UploadFilePhoto } from '@/storage/send/photoFiles';
import { addPhotos, type PhotoSource } from '../ownPhotos';
import { usePhotos } from '../usePhotos';

/** What the photos of a row of the current report show. */
export interface Subject {
  /** With `keyValue` the type of the photos. */
  keyGroup: string | null | undefined;
  keyValue: string | number | null | undefined;
  /** Stands on the photos, and is what they are called. */
  keyName: string | null | undefined;
}

export interface RowPhotos extends Pick<PhotoInfo, 'photoType'> {
  shop: Partial<Pick<ShopInfo, 'shopId' | 'auditDate'>>;
  reportId: number | null | undefined;
}

/** The newest first. */
export const rowPhotos = ({ shop, reportId, photoType }: RowPhotos) => dataPhotoReport(shop, reportId, photoType);

/** The photos of a row, and how more of them come; their files go to the server at once. */
export function useRowPhotos({ keyGroup, keyValue, keyName }: Subject) {
  const dispatch = useAppDispatch();
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const reportId = useAppState((state) => state.kpiinfo.id);
  const { shopId, auditDate } = useVisitedStore();
  const photoType = `${keyGroup}_${keyValue}`;
  const of: RowPhotos = { shop: { shopId, auditDate }, reportId, photoType };
  const [photos = []] = usePhotos(rowPhotos, of);

  const [, run] = useBusy();
  const add = (source: PhotoSource) =>
    run(async () => {
      // Who leaves the application for its camera has not left the report.
      await dispatch(AppCreateAction.SET_ActiveCamera(true));
      try {
        const photo = newPhoto({ shop, day: auditDate, reportId, photoType, photoDesc: keyName });
        const kept = await addPhotos(source, photo);
        // Without a network each waiting file would only tell that it did not go.
        if (kept.length) void checkNetwork().then((isOnline) => isOnline && UploadFilePhoto());
      } finally {
        await dispatch(AppCreateAction.SET_ActiveCamera(false));
      }
    });
  return { of, photos, add };
}
