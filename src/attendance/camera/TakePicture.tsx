import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import type { ScreenProps } from '@/core/navigation/navigation';
import { AppText } from '@/core/view/AppText';
import { useCameraAccess } from '@/photos/camera/useCameraAccess';
import { CameraView } from '@/platform/cameraView';
import { font, space } from '@/Themes/tokens';
import { CountTimeAutoTake } from './CountTimeAutoTake';
import { FlashButton, flashAfter, RoundButton } from './controls';
import type { CameraParams } from './modes';
import { PlaceNotice } from './PlaceNotice';
import { Shutter, shutterSize } from './Shutter';
import { useTakePicture } from './useTakePicture';

/** The camera of attendance and of reports: what it takes is reviewed before it is kept. */
export function TakePicture({ navigation, route }: ScreenProps<CameraParams | undefined>) {
  const shown = useTakePicture(navigation, route.params ?? {});
  const { camera, lens, settings, shutter, take, busy, isScanner, readCode } = shown;
  const insets = useSafeAreaInsets();
  const [flash, setFlash] = useState<'auto' | 'on' | 'off'>('off');
  const mayUse = useCameraAccess('Cấp quyền sử dụng', 'Hệ thống yêu cầu bạn cấp quyền sử dụng máy ảnh?');
  return (
    <View style={styles.page}>
      <HeaderCustom title="Chụp hình" leftFunc={shown.leave} />
      <View style={styles.preview}>
        {mayUse && <CameraView ref={camera} lens={lens} flash={flash} onCode={readCode} allCodes />}
        <View style={styles.middle} pointerEvents="box-none">
          {isScanner && <View style={styles.frame} />}
          <PlaceNotice place={shown.place} onRetry={shown.locate} />
        </View>
      </View>
      <View style={[styles.controls, { paddingBottom: insets.bottom + space.l }]}>
        {!!shown.hint && <AppText style={styles.hint}>{shown.hint}</AppText>}
        <View style={styles.row}>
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
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  preview: { flex: 1, overflow: 'hidden' },
  middle: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
  frame: {
    width: 300,
    height: 200,
    alignSelf: 'center',
    borderWidth: 2,
    borderColor: '#fff',
    borderRadius: 16,
    boxShadow: '0 0 0 2000px rgba(0,0,0,0.45)',
  },
  controls: { paddingTop: space.l, gap: space.l },
  hint: {
    color: 'red',
    backgroundColor: 'rgba(255,255,255,0.5)',
    fontSize: font.body,
    fontWeight: '600',
    textAlign: 'center',
    padding: space.m,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  side: { flex: 1, alignItems: 'center' },
  shutter: { width: shutterSize, height: shutterSize },
});
