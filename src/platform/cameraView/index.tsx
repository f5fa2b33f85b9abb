import { CameraView as ExpoCamera } from 'expo-camera';
import { useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import './qrReader';
import type { CameraViewProps } from './types';

// Expo has had no face detection since its version 52, so `onFace` is never called.
export function CameraView({ ref, lens, flash, zoom, onCode, onFailure }: CameraViewProps) {
  const camera = useRef<ExpoCamera>(null);
  useImperativeHandle(
    ref,
    () => ({
      async takePicture(options) {
        const shot = await camera.current?.takePictureAsync({ ...options, imageType: 'jpg' });
        if (!shot) throw new Error('the camera is closed');
        const { uri, width, height, base64 } = shot;
        return { uri, width, height, base64 };
      },
    }),
    [],
  );
  return (
    <ExpoCamera
      ref={camera}
      style={StyleSheet.absoluteFill}
      facing={lens}
      flash={flash}
      zoom={zoom}
      barcodeScannerSettings={onCode && { barcodeTypes: ['qr'] }}
      onBarcodeScanned={onCode && (({ data }) => onCode(data))}
      onMountError={({ message }) => onFailure?.(message)}
    />
  );
}
