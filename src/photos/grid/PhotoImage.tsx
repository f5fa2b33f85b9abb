import { Image, type ImageContentFit } from 'expo-image';
import type { ImageStyle, StyleProp } from 'react-native';
import { useColors } from '@/core/state/store';
import { useThumbnail } from '../usePhotoAddress';

interface Props {
  photoPath: string | null | undefined;
  fit?: ImageContentFit;
  style?: StyleProp<ImageStyle>;
}

/** A photo by its stored path. The phone reads it no larger than it is shown, so that many fit into its memory. */
export function PhotoImage({ photoPath, fit = 'cover', style }: Props) {
  const { surface } = useColors();
  const address = useThumbnail(photoPath);
  return (
    <Image
      source={address}
      recyclingKey={photoPath}
      contentFit={fit}
      // Files of our own need no second copy.
      cachePolicy={address?.startsWith('http') ? 'memory-disk' : 'memory'}
      style={[{ backgroundColor: surface }, style]}
    />
  );
}
