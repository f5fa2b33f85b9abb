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
  /** `keyGroup` and `keyValue` form the type of the photos. */
  keyGroup: string | null | undefined;
  keyValue: string | number | null | undefined;
  /** The description of the photos, which the gallery shows as their name. */
  keyName: string | null | undefined;
}

export interface RowPhotos extends Pick<PhotoInfo, 'photoType'> {
  shop: Partial<Pick<ShopInfo, 'shopId' | 'auditDate'>>;
  reportId: number | null | undefined;
}

/** The photos of a row, the newest first. */
export const rowPhotos = ({ shop, reportId, photoType }: RowPhotos) => dataPhotoReport(shop, reportId, photoType);

/** Reads the photos of a row and adds new ones, whose files are sent at once. */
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
      // The phone's camera is another application. Opening it must not count as leaving the report.
      await dispatch(AppCreateAction.SET_ActiveCamera(true));
      try {
        const photo = newPhoto({ shop, day: auditDate, reportId, photoType, photoDesc: keyName });
        const kept = await addPhotos(source, photo);
        // Without a network, every waiting file would only cause an error message.
        if (kept.length) void checkNetwork().then((isOnline) => isOnline && UploadFilePhoto());
      } finally {
        await dispatch(AppCreateAction.SET_ActiveCamera(false));
      }
    });
  return { of, photos, add };
}
