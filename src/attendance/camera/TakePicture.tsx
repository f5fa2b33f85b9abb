import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { APPNAME } from '@/editions/config';
import { useCameraAccess } from '@/photos/camera/useCameraAccess';
import { CameraView } from '@/platform/cameraView';
import { device } from '@/platform/device';
import { radius, space } from '@/Themes/tokens';
import { CountTimeAutoTake } from './CountTimeAutoTake';
import { FlashButton, flashAfter, RoundButton } from './controls';
import type { CameraParams } from './modes';
import { PlaceNotice } from './PlaceNotice';
import { Shutter, shutterSize } from './Shutter';
import { usePinch } from './usePinch';
import { useTakePicture } from './useTakePicture';

/** An iPhone's user is told where the switch is. */
const accessTexts = {
  android: ['Cấp quyền sử dụng', 'Hệ thống yêu cầu bạn cấp quyền sử dụng máy ảnh?'],
  ios: [
    'Thông báo',
    `Vui lòng cho phép App sử dụng camera, Quyền riêng tư -> camera -> tìm đến App ${APPNAME} -> cho phép (Bật).`,
  ],
} as const;

/** The camera of attendance and of reports: what it takes is reviewed before it is kept. */
export function TakePicture({ navigation, route }: ScreenProps<CameraParams | undefined>) {
  const shown = useTakePicture(navigation, route.params ?? {});
  const { camera, lens, settings, shutter, take, busy, isScanner, readCode } = shown;
  const insets = useSafeAreaInsets();
  const { zoom, pinch } = usePinch();
  const [flash, setFlash] = useState<'auto' | 'on' | 'off'>('off');
  const [title, why] = accessTexts[device.os];
  const mayUse = useCameraAccess(title, why);
  return (
    <View style={styles.page}>
      <HeaderCustom title="Chụp hình" leftFunc={shown.leave} />
      <GestureDetector gesture={pinch}>
        <View style={styles.preview}>
          {mayUse && <CameraView ref={camera} lens={lens} flash={flash} zoom={zoom} onCode={readCode} allCodes />}
          {isScanner && <View style={styles.frame} />}
          <PlaceNotice place={shown.place} onRetry={shown.locate} />
          {!!shown.hint && <AppText style={styles.hint}>{shown.hint}</AppText>}
        </View>
      </GestureDetector>
      <View style={[styles.controls, { paddingBottom: insets.bottom + space.l }]}>
        <View style={styles.side}>
          {!isScanner && <FlashButton mode={flash} onPress={() => setFlash(flashAfter[flash])} />}
        </View>
        <View style={styles.shutter}>
          {shutter === 'button' && <Shutter onPress={take} busy={busy} />}
          {shutter === 'countdown' && (
            <CountTimeAutoTake cameraConfig={settings} time={settings.timeAutoTake} actionResult={take} busy={busy} />
          )}
        </View>
        <View style={styles.side}>
          {shown.flip && <RoundButton icon="flip-camera-ios" label="Đổi máy ảnh" onPress={shown.flip} />}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  preview: { flex: 1, justifyContent: 'center', overflow: 'hidden' },
  frame: {
    width: 300,
    height: 200,
    alignSelf: 'center',
    borderWidth: 2,
    borderColor: '#fff',
    borderRadius: radius.l,
    // Darkens all that lies outside.
    boxShadow: '0 0 0 2000px rgba(0,0,0,0.45)',
  },
  hint: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    padding: space.m,
    backgroundColor: 'rgba(255,255,255,0.8)',
    color: '#b00020',
    fontWeight: '700',
    textAlign: 'center',
  },
  controls: { flexDirection: 'row', alignItems: 'center', paddingTop: space.l },
  side: { flex: 1, alignItems: 'center' },
  shutter: { width: shutterSize, height: shutterSize },
});
