import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Gallery } from 'react-native-zoom-toolkit';
import { Icon } from '@/components/icon/Icon';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import { mayDrawOn } from '../drawing/keepCopy';
import { ActionBar } from './ActionBar';
import { ChooseButton } from './ChooseButton';
import { sharePhotos } from './photoActions';
import type { ViewerPhoto } from './stamped';
import { useViewer } from './useViewer';
import { ViewerPage } from './ViewerPage';

export interface ViewerProps<Photo extends ViewerPhoto = ViewerPhoto> {
  /** Rows without a photo are left out. */
  listItem: readonly Photo[] | null | undefined;
  /** The index in `listItem` of the photo shown first. */
  indexItem: number;
  closeShowImage: () => unknown;
  isShowTitle?: boolean;
  /** The field that holds the title. */
  titleFeild?: keyof Photo;
  /** Offers to share, save, draw on and delete the photo. */
  isUseTool?: boolean;
  useEditImage?: boolean;
  useDeleteTool?: boolean;
  /** Saved pictures say where and when they were taken. */
  isShowText?: boolean;
  /** The field with a number by which the photos are sorted after a drawn copy is added. */
  sortFeild?: keyof Photo;
  /** Offers to choose photos; the caller keeps which are chosen. */
  isZaloButton?: boolean;
  handlerSelectPhoto?: (PhotoID: unknown) => unknown;
  dataPhoto?: readonly { PhotoID: unknown; isChoose?: boolean }[];
}

/** Photos in the whole window, to be swiped and zoomed; a tap hides what lies on them. */
export function MultipleShowImage<Photo extends ViewerPhoto>({
  isShowTitle = false,
  titleFeild,
  isUseTool = false,
  useEditImage = true,
  useDeleteTool = true,
  isShowText = false,
  isZaloButton = false,
  handlerSelectPhoto,
  dataPhoto,
  ...opening
}: ViewerProps<Photo>) {
  const insets = useSafeAreaInsets();
  const { photos, index, setIndex, isSaving, close, save, draw, remove } = useViewer({ isShowText, ...opening });
  const [isBare, setBare] = useState(false);
  const photo = photos[index];
  const title = isShowTitle && titleFeild && photo?.[titleFeild];
  return (
    <View style={styles.window}>
      {photo && (
        <Gallery
          // The gallery has to start anew when a photo is added or deleted.
          key={photos.length}
          data={photos}
          initialIndex={index}
          keyExtractor={({ photoPath }, index) => `${index} ${photoPath}`}
          renderItem={(shown) => <ViewerPage photo={shown} isStamped={isSaving && isShowText} />}
          windowSize={3}
          maxScale={2.5}
          tapOnEdgeToItem={false}
          onIndexChange={setIndex}
          onTap={() => setBare((known) => !known)}
        />
      )}
      {!isBare && (
        <View style={[styles.top, { paddingTop: insets.top }]}>
          <View style={styles.row}>
            <Press aria-label="Đóng" onPress={close} style={styles.close}>
              <Icon type="ionicon" name="close" size={26} color="#fff" />
            </Press>
            {photos.length > 1 && <AppText style={styles.place}>{`${index + 1} / ${photos.length}`}</AppText>}
            <View style={styles.close} />
          </View>
          {!!title && <AppText style={styles.title}>{String(title)}</AppText>}
        </View>
      )}
      {!isBare && photo && (
        <View style={styles.bottom} pointerEvents="box-none">
          {isZaloButton && (
            <ChooseButton
              isChosen={!!dataPhoto?.some(({ PhotoID, isChoose }) => isChoose && PhotoID === photo.PhotoID)}
              onPress={() => handlerSelectPhoto?.(photo.PhotoID)}
            />
          )}
          {isUseTool && (
            <ActionBar
              onPicture
              actions={[
                { icon: 'share-alt', title: 'Chia sẻ', onPress: () => sharePhotos([photo]) },
                { icon: 'download', title: 'Lưu', onPress: () => save(photo) },
                useEditImage && mayDrawOn(photo) && { icon: 'pen', title: 'Sửa', onPress: () => draw(photo) },
                useDeleteTool && { icon: 'trash', title: 'Xoá', onPress: () => remove(photo) },
              ]}
            />
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, backgroundColor: '#000' },
  top: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: 'rgba(0,0,0,0.5)' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  close: { width: touch + space.s, height: touch + space.s, alignItems: 'center', justifyContent: 'center' },
  place: { color: '#fff', fontSize: font.small, fontVariant: ['tabular-nums'] },
  title: {
    color: '#fff',
    fontSize: 18,
    fontWeight: '700',
    textAlign: 'center',
    paddingHorizontal: space.l,
    paddingBottom: space.m,
  },
  bottom: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
