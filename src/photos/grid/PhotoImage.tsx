import { Image, type ImageContentFit } from 'expo-image';
import { useEffect, useState } from 'react';
import type { ImageStyle, StyleProp } from 'react-native';
import { useColors } from '@/core/state/store';
import { photoAddress } from '@/storage/photos/address';

interface Props {
  photoPath: string | null | undefined;
  fit?: ImageContentFit;
  style?: StyleProp<ImageStyle>;
}

/** A photo by its stored path. The phone reads it no larger than it is shown, so that many fit into its memory. */
export function PhotoImage({ photoPath, fit = 'cover', style }: Props) {
  const { surface } = useColors();
  const uri = useAddress(photoPath);
  return (
    <Image
      source={uri}
      recyclingKey={photoPath}
      contentFit={fit}
      cachePolicy="memory"
      style={[{ backgroundColor: surface }, style]}
    />
  );
}

function useAddress(photoPath: string | null | undefined) {
  const [found, setFound] = useState<{ photoPath?: string | null; uri?: string }>({});
  useEffect(() => {
    let current = true;
    void photoAddress(photoPath).then((uri) => current && setFound({ photoPath, uri }));
    return () => {
      current = false;
    };
  }, [photoPath]);
  // A row that is used again for another photo must not show the one before.
  return found.photoPath === photoPath ? found.uri : undefined;
}
