import { Image } from 'expo-image';
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg from 'react-native-svg';
import { fitContainer, ResumableZoom } from 'react-native-zoom-toolkit';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { usePhotoAddress } from '@/photos/usePhotoAddress';
import { device } from '@/platform/device';
import { radius, space } from '@/Themes/tokens';
import { Caption } from './Caption';
import { type ReviewParams, useReview } from './useReview';

/** Shows the photo just taken; it is kept, and an attendance photo sent, when the user saves it. */
export function ImageReview({ navigation, route }: ScreenProps<ReviewParams>) {
  const { isBusy, save, close, caption } = useReview(navigation, route.params);
  const { light } = useColors();
  const { bottom } = useSafeAreaInsets();
  const address = usePhotoAddress(route.params.photo.photoPath);
  const [area, setArea] = useState({ width: 0, height: 0 });
  const [size, setSize] = useState({ width: 3, height: 4 });
  const measure = ({ nativeEvent }: LayoutChangeEvent) => setArea(nativeEvent.layout);
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      <HeaderCustom leftFunc={close} iconRight="save" titleRight="Lưu" rightFunc={save} />
      <View style={styles.area} onLayout={measure}>
        <ResumableZoom maxScale={3}>
          <View style={fitContainer(size.width / size.height, area)}>
            <Image
              source={address}
              contentFit="fill"
              // The user may zoom in. With "fill", Android reduces only a picture that is too large to be drawn, which
              // would end the application.
              allowDownscaling={device.os === 'android'}
              cachePolicy="none"
              onLoad={({ source }) => setSize(source)}
              accessibilityLabel="Hình ảnh"
              style={StyleSheet.absoluteFill}
            />
            {caption && (
              <Svg style={StyleSheet.absoluteFill} viewBox={`0 0 ${size.width} ${size.height}`}>
                <Caption picture={{ uri: '', ...size }} texts={caption} />
              </Svg>
            )}
          </View>
        </ResumableZoom>
        <View style={styles.busy} pointerEvents="none">
          <LoadingView
            isLoading={isBusy}
            title={'Đang gửi hình ảnh...\u00a0'}
            styles={[styles.note, { backgroundColor: light }]}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  busy: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  note: { borderRadius: radius.m, padding: space.l, maxWidth: 280 },
});
