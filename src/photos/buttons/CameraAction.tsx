import { View } from 'react-native';
import { PhotoButtons } from './PhotoButtons';
import type { Subject } from './useRowPhotos';

interface Props extends Subject {
  /** Without it only the place is kept. */
  enable?: boolean;
}

/** The photos of a product that is out of stock. */
export const CameraAction = ({ enable = false, ...subject }: Props) => (
  <View style={{ width: 100 }}>{enable && <PhotoButtons {...subject} hasLibrary />}</View>
);
