import { View } from 'react-native';
import { space } from '@/Themes/tokens';
import { PhotoButtons } from './PhotoButtons';
import type { Subject } from './useRowPhotos';

interface Props extends Subject {
  /** By default, only empty space is shown. */
  enable?: boolean;
}

/** The photos of a product that is out of stock. */
export const CameraAction = ({ enable = false, ...subject }: Props) => (
  <View style={{ width: 100, paddingTop: enable ? space.s : 0 }}>
    {enable && <PhotoButtons {...subject} hasLibrary />}
  </View>
);
