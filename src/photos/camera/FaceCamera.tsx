import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { closeScreen, type ScreenProps } from '@/core/navigation/navigation';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled } from '@/core/view/readable';
import { useBusy } from '@/core/view/useBusy';
import { CameraView } from '@/platform/cameraView';
import type { CameraHandle, Face, ShotOptions } from '@/platform/cameraView/types';
import { font, radius, space } from '@/Themes/tokens';
import { changeSettings } from './CameraSettings';
import { FaceFrame } from './FaceFrame';
import { type CamOption, defaultCamOption } from './options';
import { useCameraAccess } from './useCameraAccess';
import { useCountdown } from './useCountdown';

interface Props extends ScreenProps {
  fileOption?: ShotOptions;
  camOption?: Partial<CamOption>;
}

/** A camera that closes by itself after a minute. A shot opens the review screen. */
export function FaceCamera({ navigation, route, fileOption = { quality: 0.7, base64: true }, camOption }: Props) {
  const colors = useColors();
  const insets = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const camera = useRef<CameraHandle>(null);
  const [option, setOption] = useState<CamOption>({ ...defaultCamOption, ...camOption });
  const [face, setFace] = useState<Face | null>(null);
  const [busy, run] = useBusy();
  const left = useCountdown(60, () => closeScreen(navigation));
  const mayUse = useCameraAccess('Cho phép truy cập máy ảnh', 'Bạn cần cho phép ứng dụng quyền truy cập máy ảnh');

  const { type, flashMode, zoom, useFace } = option;
  const change = (part: Partial<CamOption>) => setOption((known) => ({ ...known, ...part }));
  const shoot = () =>
    run(async () => {
      const shot = await camera.current?.takePicture(fileOption);
      if (!shot) return;
      await dispatch(AppCreateAction.SetPhotoInfo({ ...route.params, ...(shot as object) }));
      navigation.navigate('reviewphoto');
    });

  return (
    <View style={styles.page}>
      {mayUse && (
        <CameraView ref={camera} lens={type} flash={flashMode} zoom={zoom} onFace={useFace ? setFace : undefined} />
      )}
      {face && <FaceFrame face={face} color={colors.red} />}
      <AppText role="timer" style={[styles.countdown, { top: insets.top + 50, color: colors.warning }]}>
        {left}s
      </AppText>
      {zoom > 0 && (
        <AppText style={[styles.zoom, { top: insets.top + 120, color: colors.danger }]}>
          Đang phóng to {Math.round(zoom * 10)}x
        </AppText>
      )}
      <View style={[styles.buttons, { bottom: insets.bottom + space.xl }]}>
        <CameraButton
          icon="settings"
          label="Cài đặt"
          size={52}
          onPress={() => void changeSettings({ option, change })}
        />
        <CameraButton icon="camera" label="Chụp hình" size={76} disabled={!mayUse || busy} onPress={shoot} />
        <CameraButton
          icon="flip-camera-ios"
          label="Đổi máy ảnh"
          size={52}
          onPress={() => change({ type: type === 'back' ? 'front' : 'back' })}
        />
      </View>
    </View>
  );
}

interface ButtonProps {
  icon: string;
  label: string;
  size: number;
  disabled?: boolean;
  onPress: () => unknown;
}

function CameraButton({ icon, label, size, disabled, onPress }: ButtonProps) {
  const { fill, ink } = filled(useColors().primary);
  return (
    <Press
      aria-label={label}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, { width: size, height: size, backgroundColor: fill }, disabled && { opacity: 0.6 }]}
    >
      <Icon type="material" name={icon} size={size / 2} color={ink} />
    </Press>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  countdown: {
    position: 'absolute',
    alignSelf: 'center',
    paddingHorizontal: space.l,
    borderRadius: radius.l,
    backgroundColor: 'rgba(0,0,0,0.6)',
    fontSize: 50,
    fontWeight: '700',
  },
  zoom: {
    position: 'absolute',
    alignSelf: 'center',
    paddingHorizontal: space.m,
    paddingVertical: space.xs,
    borderRadius: radius.round,
    backgroundColor: '#fff',
    fontSize: font.body,
    fontWeight: '600',
  },
  buttons: {
    position: 'absolute',
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    borderWidth: 2,
    borderColor: '#fff',
  },
});
