import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { AppModal } from '@/components/modal/AppModal';
import type { PhotoInfo } from '@/core/state/types';
import { space } from '@/Themes/tokens';
import { PhotoImage } from './PhotoImage';

interface Props {
  photos: PhotoInfo[];
  /** The photo to begin with; nothing while the window is closed. */
  index: number | undefined;
  onClose: () => void;
}

/** Photos in the whole window. */
export function FullView({ photos, index, onClose }: Props) {
  return (
    <AppModal visible={index !== undefined} onClose={onClose}>
      <View style={styles.page}>
        <PhotoImage photoPath={photos[index ?? 0]?.photoPath} fit="contain" style={StyleSheet.absoluteFill} />
        <View style={styles.close}>
          <ButtonAction iconName="close" onPress={onClose} />
        </View>
      </View>
    </AppModal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  close: { position: 'absolute', top: space.xxl, right: space.l },
});
