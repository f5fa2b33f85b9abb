import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { Icon } from '@/components/icon/Icon';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { removeOne } from '@/core/view/doubleTap';
import { Press } from '@/core/view/Press';
import { useBusy } from '@/core/view/useBusy';
import { PhotoTile } from '@/photos/grid/PhotoTile';
import type { PhotoSource } from '@/photos/ownPhotos';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { font, radius, space, touch } from '@/Themes/tokens';

interface Photo {
  id: number;
  photoPath: string | null;
  photoDesc?: string | null;
  /** 1: the server has it. */
  dataUpload: number | null;
}

interface Props<Shown> {
  photos: readonly Shown[];
  onTake: (source: PhotoSource) => unknown;
  onRemove: (photo: Shown) => unknown;
  onSend: () => Promise<unknown>;
  /** Shown above the camera button. */
  children?: ReactNode;
}

/** Photos that prove the reasons of a day: taken or picked, then sent. */
export function PhotoCards<Shown extends Photo>({ photos, onTake, onRemove, onSend, children }: Props<Shown>) {
  const { width } = useWindowDimensions();
  const [isSending, run] = useBusy();
  return (
    <>
      <FormScroll pointerEvents={isSending ? 'none' : 'auto'} contentContainerStyle={styles.form}>
        {children}
        <View style={styles.sources}>
          <Button kind="quiet" icon="camera" title="Chụp hình" onPress={() => onTake('camera')} style={styles.source} />
          <Button
            kind="quiet"
            icon="images"
            title="Chọn hình từ thư viện"
            onPress={() => onTake('library')}
            style={styles.source}
          />
        </View>
        {photos.map((photo, index) => (
          <View key={photo.id} style={styles.photo}>
            {!!photo.photoDesc && <AppText style={styles.note}>{photo.photoDesc}</AppText>}
            <PhotoTile
              photoPath={photo.photoPath}
              label={photo.photoDesc}
              onPress={() => void viewPhotos(photos, index)}
              style={{ height: width / 2 }}
            />
            <Corner isSent={photo.dataUpload === 1} onRemove={() => removeOne(() => onRemove(photo))} />
          </View>
        ))}
      </FormScroll>
      <Button
        icon="paper-plane"
        title="Gửi hình ảnh"
        busy={isSending}
        onPress={() => run(onSend)}
        style={styles.send}
      />
    </>
  );
}

function Corner({ isSent, onRemove }: { isSent: boolean; onRemove: () => unknown }) {
  const { danger, success, white } = useColors();
  const disc = [styles.disc, { backgroundColor: isSent ? success : danger }];
  if (isSent) {
    return (
      <View role="img" aria-label="Đã gửi" style={styles.corner}>
        <View style={disc}>
          <Icon name="check" size={14} color={white} />
        </View>
      </View>
    );
  }
  return (
    <Press aria-label="Xoá hình" onPress={() => void onRemove()} style={styles.corner}>
      <View style={disc}>
        <Icon name="times" size={14} color={white} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.l },
  sources: { flexDirection: 'row', gap: space.s },
  source: { flex: 1 },
  photo: { gap: space.xs },
  note: { fontSize: font.small },
  corner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: touch,
    height: touch,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: { width: 28, height: 28, borderRadius: radius.round, alignItems: 'center', justifyContent: 'center' },
  send: { marginHorizontal: space.l, marginVertical: space.s },
});
