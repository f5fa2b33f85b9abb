import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { EmptyState } from '@/components/view/EmptyState';
import { Page } from '@/components/view/Page';
import type { ScreenProps } from '@/core/navigation/navigation';
import type { PhotoInfo } from '@/core/state/types';
import { space } from '@/Themes/tokens';
import { PhotoGrid } from '../grid/PhotoGrid';
import { SentMark } from '../grid/SentMark';
import { sentOf } from '../grid/sent';
import { viewPhotos } from '../viewer/viewPhotos';
import { DeleteButton } from './DeleteButton';
import { type AlbumParams, useAlbum } from './useAlbum';

/**
 * Shows the photos that a report has on the phone and sends files that the server lacks. After a long press, photos can
 * be deleted.
 */
export function AlbumPhoto({ navigation, route }: ScreenProps<AlbumParams>) {
  const { photos, remove, hasUnsent, send, busy } = useAlbum(navigation, route.params);
  const [isDeleting, setDeleting] = useState(false);
  const stop = () => setDeleting(false);

  const open = (photo: PhotoInfo) => (isDeleting ? stop() : void viewPhotos(photos ?? [], photos?.indexOf(photo)));
  const markOf = (photo: PhotoInfo) => {
    if (isDeleting && photo.dataUpload !== 1) return <DeleteButton onPress={() => remove(photo)} />;
    return (
      sentOf(photo) !== 'nothing' && (
        <View style={styles.mark}>
          <SentMark photo={photo} />
        </View>
      )
    );
  };
  return (
    <Page>
      <HeaderCustom
        title={route.params.titlePage || 'Quản lý hình ảnh'}
        leftFunc={() => navigation.goBack()}
        iconRight={isDeleting ? 'check' : 'cloud-upload-alt'}
        rightFunc={isDeleting ? stop : (hasUnsent || busy) && send}
        busy={busy}
      />
      <Pressable accessible={false} onLongPress={stop} style={styles.page}>
        {photos && (
          <PhotoGrid
            groups={[{ photos }]}
            columns={2}
            onOpen={open}
            onLongPress={() => busy || setDeleting(true)}
            delayLongPress={1000}
            marks={markOf}
            empty={<EmptyState icon="images" text="Chưa có dữ liệu hình ảnh" />}
          />
        )}
      </Pressable>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  mark: { position: 'absolute', top: space.s, right: space.s },
});
