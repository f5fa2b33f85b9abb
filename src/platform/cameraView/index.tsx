import { type BarcodeType, CameraView as ExpoCamera } from 'expo-camera';
import { useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet, View, type ViewInstance } from 'react-native';
import { hasPicture } from './picture';
import './qrReader';
import type { CameraViewProps } from './types';

const others = 'ean13 ean8 upc_a upc_e code39 code93 code128 itf14 codabar datamatrix pdf417 aztec';
const allKinds = ['qr', ...others.split(' ')] as BarcodeType[];

/** Repeats a failed attempt up to `tries` times, ten times a second. */
async function soon<Result>(attempt: () => Promise<Result>, tries: number): Promise<Result> {
  try {
    return await attempt();
  } catch (error) {
    if (!tries) throw error;
    await new Promise((later) => setTimeout(later, 100));
    return soon(attempt, tries - 1);
  }
}

// Expo has had no face detection since its version 52, so `onFace` is never called.
export function CameraView({ ref, lens, flash, zoom, onCode, allCodes = false, onFailure }: CameraViewProps) {
  const view = useRef<ViewInstance>(null);
  const camera = useRef<ExpoCamera>(null);
  const isReady = useRef(false);
  const [renewals, renew] = useState(0);
  useImperativeHandle(
    ref,
    () => ({
      async takePicture(options) {
        // Android never answers a shot that is requested before the camera has opened, which takes seconds on a cheap
        // phone.
        await soon(async () => {
          const hasOpened = isReady.current && hasPicture(view.current);
          if (camera.current && !hasOpened) throw new Error('Máy ảnh chưa sẵn sàng, vui lòng thử lại');
        }, 80);
        // If an Android phone has too little memory for the whole picture, it returns a smaller one.
        const how = { ...options, imageType: 'jpg', maxDownsampling: 4 } as const;
        const shooting = camera.current;
        // A camera that has just been opened refuses its first shots.
        const taken = soon(async () => shooting?.takePictureAsync(how), 15);
        // A phone may never answer if the user leaves the application during the shot, for example for a call.
        const shot = await Promise.race([taken, new Promise<'late'>((end) => setTimeout(end, 30_000, 'late'))]);
        if (shot === 'late' && Platform.OS === 'ios') {
          // Until it has answered, an iPhone refuses all other shots of the same view. An Android phone doesn't, but might
          // close the new camera together with the old view.
          isReady.current = false;
          renew((known) => known + 1);
        }
        if (!shot || shot === 'late') throw new Error('Máy ảnh đã đóng');
        const { uri, width, height, base64 } = shot;
        return { uri, width, height, base64 };
      },
    }),
    [],
  );
  return (
    <View ref={view} style={StyleSheet.absoluteFill}>
      <ExpoCamera
        key={renewals}
        ref={camera}
        style={StyleSheet.absoluteFill}
        facing={lens}
        flash={flash}
        zoom={zoom}
        // Otherwise an iPhone that is held sideways takes pictures that lie on their side.
        responsiveOrientationWhenOrientationLocked
        barcodeScannerSettings={onCode && { barcodeTypes: allCodes ? allKinds : ['qr'] }}
        onBarcodeScanned={onCode && (({ data }) => onCode(data))}
        onCameraReady={() => {
          isReady.current = true;
        }}
        onMountError={({ message }) => onFailure?.(message)}
      />
    </View>
  );
}
