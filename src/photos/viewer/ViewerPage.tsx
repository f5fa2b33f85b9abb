import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Svg from 'react-native-svg';
import { fitContainer } from 'react-native-zoom-toolkit';
import { Icon } from '@/components/icon/Icon';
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
  const [size, setSize] = useState({ width: 1, height: 1 });
  const picture = { uri: address ?? '', ...size };
  return (
    <View style={[styles.page, fitContainer(size.width / size.height, window)]}>
      <Icon name="image" size={48} color="#555" />
      <Image
        source={address}
        contentFit="contain"
        // The user may zoom in.
        allowDownscaling={false}
        cachePolicy={address?.startsWith('http') ? 'disk' : 'none'}
        onLoad={({ source }) => setSize(source)}
        accessibilityLabel="Hình ảnh"
        style={StyleSheet.absoluteFill}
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
