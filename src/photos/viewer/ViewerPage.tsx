import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg from 'react-native-svg';
import { fitContainer } from 'react-native-zoom-toolkit';
import { Icon } from '@/components/icon/Icon';
import { device } from '@/platform/device';
import { Stamp } from '../drawing/Stamp';
import { usePhotoAddress } from '../usePhotoAddress';
import { stampTexts, type ViewerPhoto } from './stamped';

interface Props {
  photo: ViewerPhoto;
  /** Shows the photo as it is going to be saved. */
  isStamped: boolean;
}

/** A photo as large as the window allows. An icon is shown until the photo is loaded. */
export function ViewerPage({ photo, isStamped }: Props) {
  const window = useWindowDimensions();
  const address = usePhotoAddress(photo.photoPath);
  const [loaded, setLoaded] = useState<{ width: number; height: number }>();
  const size = loaded ?? { width: 1, height: 1 };
  const picture = { uri: address ?? '', ...size };
  return (
    <View style={[styles.page, fitContainer(size.width / size.height, window)]}>
      <Icon name="image" size={48} color="#555" />
      <Image
        source={address}
        contentFit="fill"
        // The user may zoom in. With "fill", Android reduces only a picture that is too large to be drawn, which would
        // end the application.
        allowDownscaling={device.os === 'android'}
        cachePolicy={address?.startsWith('http') ? 'disk' : 'none'}
        onLoad={({ source }) => setLoaded(source)}
        accessibilityLabel="Hình ảnh"
        // Until the page has the shape of the photo, the photo would be distorted.
        style={[StyleSheet.absoluteFill, !loaded && { opacity: 0 }]}
      />
      {isStamped && (
        <Svg style={[StyleSheet.absoluteFill]} viewBox={`0 0 ${size.width} ${size.height}`}>
          <Stamp picture={picture} texts={stampTexts(photo)} />
        </Svg>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { alignItems: 'center', justifyContent: 'center' } });
