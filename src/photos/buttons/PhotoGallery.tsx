import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { optionConfirm } from '@/core/overlay/dialogs';
import { useColors } from '@/core/state/store';
import type { PhotoInfo } from '@/core/state/types';
import { AppText } from '@/core/view/AppText';
import { font, radius, space } from '@/Themes/tokens';
import { PhotoTile } from '../grid/PhotoTile';
import { deletePhotosOfReport } from '../ownPhotos';
import { usePhotos } from '../usePhotos';
import { viewPhotos } from '../viewer/viewPhotos';
import { ButtonAction } from './ButtonAction';
import { type RowPhotos, rowPhotos } from './useRowPhotos';

interface Payload {
  of: RowPhotos;
  /** Shown until the sheet has read the photos itself. */
  photos: PhotoInfo[];
  titled: string;
  /** False: photos cannot be deleted. */
  isOpen: boolean;
}

/** Lists the photos of a row, to view and delete them. Closes when none is left. */
function PhotoGallery({ payload: { of, titled, isOpen, ...opening }, close }: SheetProps<Payload>) {
  const { height } = useWindowDimensions();
  const [photos = opening.photos] = usePhotos(rowPhotos, of);
  const [isDeleting, setDeleting] = useState(false);
  const count = photos.length;
  const name = photos[0]?.photoDesc ?? '';

  const end = useEffectEvent(() => close());
  useEffect(() => {
    if (!count) end();
  }, [count]);

  const askToDelete = () =>
    optionConfirm('Thông báo', `Bạn có muốn xóa hình ảnh ${name} không ?`, [
      { text: 'Đóng', style: 'cancel' },
      ...(count > 1 ? [{ text: 'Xóa từng tấm', action: () => setDeleting(true) }] : []),
      { text: count > 1 ? `Xóa tất cả ${count} tấm` : 'Đồng ý', action: () => deletePhotosOfReport(photos) },
    ]);
  return (
    <View style={[styles.sheet, { height: count > 3 ? height : height / 1.6 }]}>
      <SheetTitle>{`${titled}${name} - Tổng ${count} tấm`}</SheetTitle>
      <View style={styles.buttons}>
        <ButtonAction type="CANCEL" title="Đóng" handlerPress={() => close()} />
        {isOpen && (
          <ButtonAction
            type="REMOVE_IMAGE"
            title={isDeleting ? 'Hủy xóa' : `Xóa ${count} hình`}
            handlerPress={isDeleting ? () => setDeleting(false) : askToDelete}
          />
        )}
      </View>
      <FlatList
        data={photos}
        extraData={isDeleting}
        keyExtractor={({ id }) => String(id)}
        initialNumToRender={5}
        windowSize={3}
        contentContainerStyle={styles.photos}
        renderItem={({ item, index }) => (
          <PhotoTile
            photoPath={item.photoPath}
            label={isDeleting ? 'Xóa hình' : item.photoDesc}
            onPress={() => void (isDeleting ? deletePhotosOfReport([item]) : viewPhotos(photos, index))}
            style={{ height: height / 5 }}
          >
            {isDeleting && <Bin />}
            <AppText style={styles.time}>{item.photoFullTime?.split(' ').at(-1)}</AppText>
          </PhotoTile>
        )}
      />
    </View>
  );
}

/** Covers a photo that the next press deletes. */
function Bin() {
  const { danger } = useColors();
  return (
    <View style={[StyleSheet.absoluteFill, styles.bin]}>
      <Icon name="trash" size={32} color={danger} />
    </View>
  );
}

export const showGallery = registerSheet('photoGallery', PhotoGallery);

const styles = StyleSheet.create({
  sheet: { flexShrink: 1 },
  buttons: { flexDirection: 'row', gap: space.m, paddingHorizontal: space.l },
  photos: { gap: space.m, padding: space.l },
  bin: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
  time: {
    position: 'absolute',
    top: space.s,
    right: space.s,
    paddingHorizontal: space.s,
    paddingVertical: 2,
    borderRadius: radius.s,
    overflow: 'hidden',
    fontSize: font.small,
    color: '#fff',
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
});
