/*
 * Shows the picture in the shared `photoinfo` over the whole page, with a bar to go back, see the
 * time left and save. The page closes itself when the countdown ends or once the picture is in the
 * album. On opening, it also strips the picture's base64 content from the shared state; the file's
 * `uri` is what both the view and the album use.
 */
import { Image } from 'expo-image';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Icon } from '@/components/icon/Icon';
import { closeScreen, type ScreenProps } from '@/core/navigation/navigation';
import { ToastSuccess } from '@/core/overlay/toasts';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState, useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { useBusy } from '@/core/view/useBusy';
import type { Shot } from '@/platform/cameraView/types';
import { font, radius, space, touch } from '@/Themes/tokens';
import { saveToAlbum } from '../saveToAlbum';
import { useCountdown } from './useCountdown';

/** Shows the picture just taken, until it is saved or half a minute is over. */
export function PhotoReview({ navigation }: ScreenProps) {
  const colors = useColors();
  const insets = useSafeAreaInsets();
  const { uri } = useTaken();
  // `useCountdown` calls back one second after it shows 0, so the page closes after 31 seconds,
  // not 30.
  const left = useCountdown(30, () => closeScreen(navigation));
  const [busy, run] = useBusy();
  const save = () =>
    run(async () => {
      // Without a `uri`, or when `saveToAlbum` returns a falsy result, the page stays open and the
      // user can press again while time is left.
      if (!uri || !(await saveToAlbum(uri))) return;
      ToastSuccess('Lưu ảnh thành công!!');
      closeScreen(navigation);
    });
  return (
    <View style={styles.page}>
      <Image source={uri} contentFit="cover" style={StyleSheet.absoluteFill} />
      <View style={[styles.bar, { top: Math.max(40, insets.top), backgroundColor: colors.white }]}>
        <BarButton icon="arrow-back" label="Quay lại" onPress={navigation.goBack} />
        <AppText role="timer" style={[styles.text, { color: colors.danger }]}>
          Hình sẽ bị huỷ sau {left}s
        </AppText>
        <BarButton icon="save" label="Lưu" disabled={busy} onPress={save} />
      </View>
    </View>
  );
}

/** Returns the picture of the camera screen. Removes its content from the shared state, because the file is enough. */
function useTaken(): Partial<Shot> {
  const dispatch = useAppDispatch();
  const taken = useAppState((state) => state.photoinfo as Partial<Shot>);
  // An effect event reads the current `taken` without being a dependency, so the effect below can
  // run just once, on mount.
  const lighten = useEffectEvent(() => {
    const { base64, ...rest } = taken;
    // The other fields, such as `shopId`, must go back in, because this object becomes the whole
    // `photoinfo`. Without base64 there is nothing to remove and no dispatch.
    if (base64) void dispatch(AppCreateAction.SetPhotoInfo(rest as object));
  });
  useEffect(() => lighten(), []);
  return taken;
}

interface ButtonProps {
  icon: string;
  label: string;
  disabled?: boolean;
  onPress: () => unknown;
}

/**
 * `onPress` is called without arguments, so the press event does not reach handlers such as
 * `navigation.goBack`.
 */
const BarButton = ({ icon, label, disabled, onPress }: ButtonProps) => (
  <Press
    aria-label={label}
    disabled={disabled}
    onPress={() => onPress()}
    style={[styles.button, disabled && { opacity: 0.5 }]}
  >
    <Icon type="material" name={icon} size={26} color="#000" />
  </Press>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  bar: {
    position: 'absolute',
    left: space.l,
    right: space.l,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: radius.round,
  },
  text: { flexShrink: 1, fontSize: font.body, fontWeight: '700', textAlign: 'center' },
  button: { width: touch + 4, height: touch + 4, alignItems: 'center', justifyContent: 'center' },
});
