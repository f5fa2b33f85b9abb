import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { fitContainer } from 'react-native-zoom-toolkit';
import { Icon } from '@/components/icon/Icon';
import { usePhotoAddress } from '../usePhotoAddress';

interface Props {
  photoPath?: string | null;
}

/** A photo as large as the window allows. Under it lies an icon, for as long as the photo does not show. */
export function ViewerPage({ photoPath }: Props) {
  const window = useWindowDimensions();
  const address = usePhotoAddress(photoPath);
  const [shape, setShape] = useState(1);
  return (
    <View style={[styles.page, fitContainer(shape, window)]}>
      <Icon name="image" size={48} color="#555" />
      <Image
        source={address}
        contentFit="contain"
        // It is going to be zoomed.
        allowDownscaling={false}
        cachePolicy={address?.startsWith('http') ? 'disk' : 'none'}
        onLoad={({ source }) => setShape(source.width / source.height)}
        accessibilityLabel="Hình ảnh"
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', justifyContent: 'center' } });
