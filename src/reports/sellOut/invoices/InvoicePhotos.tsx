import { View } from 'react-native';
import { isOn } from '@/core/format/read';
import { DeleteButton } from '@/photos/album/DeleteButton';
import { PhotoStrip } from '@/photos/grid/PhotoStrip';
import { space } from '@/Themes/tokens';
import type { InvoicePhoto } from './invoice';

interface Props {
  photos: readonly InvoicePhoto[];
  /** Offered only for photos that the server does not have. */
  onDelete?: (photo: InvoicePhoto) => void;
}

/** The photos of an invoice, at the server or on the phone. */
export function InvoicePhotos({ photos, onDelete }: Props) {
  if (!photos.length) return null;
  // Photos from the server may have no id.
  const shown = photos.map((photo, index) => ({
    ...photo,
    id: photo.id ?? -index,
    photoPath: photo.photoPath ?? null,
  }));
  return (
    <View style={{ marginHorizontal: -space.l }}>
      <PhotoStrip
        photos={shown}
        columns={5}
        marks={(photo) => !!onDelete && !isOn(photo.isPhotoSystem) && <DeleteButton onPress={() => onDelete(photo)} />}
      />
    </View>
  );
}
