import { StyleSheet } from 'react-native';
import { Button } from '@/components/view/Button';
import { Press } from '@/core/view/Press';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { radius, space } from '@/Themes/tokens';
import { StorePicture } from '../list/StorePicture';

interface Props {
  imageUrl: string | null | undefined;
  onShoot: () => unknown;
  /** What a press does while there is no picture. */
  onEmpty?: () => unknown;
}

/** The overview photo of a store, which a press enlarges, and a button to take a new one. */
export const OverviewPicture = ({ imageUrl, onShoot, onEmpty }: Props) => (
  <>
    <Press
      aria-label={imageUrl || !onEmpty ? 'Xem hình tổng quan' : 'Chụp hình tổng quan'}
      disabled={!imageUrl && !onEmpty}
      onPress={imageUrl ? () => viewPhotos([{ photoPath: imageUrl }]) : onEmpty}
      style={styles.fill}
    >
      <StorePicture imageUrl={imageUrl} style={styles.fill} />
    </Press>
    <Button title="Chụp hình" icon="camera" kind="quiet" onPress={onShoot} style={styles.shoot} />
  </>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  shoot: { position: 'absolute', top: space.s, right: space.s, minHeight: 44, borderRadius: radius.round },
});
