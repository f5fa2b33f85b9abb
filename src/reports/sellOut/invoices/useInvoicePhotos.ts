import { today } from '@/core/format/dates';
import { addPhotos, type PhotoSource, removePhotos } from '@/photos/ownPhotos';
import { usePhotos } from '@/photos/usePhotos';
import { newPhoto, withSlashes } from '@/storage/photos/newPhoto';
import { photosOf as readPhotos } from '@/storage/photos/photoReads';
import { type Invoice, type InvoicePhoto, photosOf } from './invoice';

/** The photos of invoices, with functions to add and remove them. */
export function useInvoicePhotos() {
  const [waiting = []] = usePhotos(readPhotos, { verification: true, unsent: 'record' });
  const isOf =
    ({ guiId, shopId }: Invoice) =>
    (photo: InvoicePhoto) =>
      photo.guid === guiId && photo.shopId === shopId;
  return {
    photosOf: (invoice: Invoice) => photosOf(invoice, waiting.filter(isOf(invoice))),
    add: ({ shopId, shopCode, guiId: guid }: Invoice, source: PhotoSource) =>
      addPhotos(
        source,
        newPhoto({
          shop: { shopId, shopCode, latitude: null, longitude: null },
          day: today(),
          reportId: 5,
          photoType: 'SELLOUT_INVOICE',
          photoDesc: 'VERIFY',
          guid,
          pickedAs: withSlashes,
        }),
      ),
    remove: (photo: InvoicePhoto) => void removePhotos(waiting.filter(({ id }) => id === photo.id)),
  };
}
