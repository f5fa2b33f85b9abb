import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withRepeat, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ButtonAction } from '@/components/form/ButtonAction';
import { emit } from '@/core/events/events';
import type { ScreenProps } from '@/core/navigation/navigation';
import { ToastError } from '@/core/overlay/toasts';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { CameraView } from '@/platform/cameraView';
import { radius, space } from '@/Themes/tokens';
import { useCameraAccess } from '../camera/useCameraAccess';
import { isExpected, type ScanParams } from './accept';

/** Reads one QR code and hands it to whoever opened the screen. */
export function QRCodeScan({ navigation, route }: ScreenProps<ScanParams>) {
  const { onSuccess, isSendEvent, eventName = 'QR_SEND_DATA', typeCheck, titleQR } = route.params;
  const { primary } = useColors();
  const insets = useSafeAreaInsets();
  const isFocused = useIsFocused();
  const refuse = useRefusal(route.params.errorNotify);
  const accepted = useRef(false);
  const mayUse = useCameraAccess('Cấp quyền truy cập máy ảnh', 'Phần mềm cần sự dụng máy ảnh cho tính năng này');

  // The camera reports a code again and again while it is in view.
  const read = (code: string) => {
    if (accepted.current || !code) return;
    if (!isExpected(route.params, code)) return refuse();
    accepted.current = true;
    navigation.goBack();
    if (isSendEvent) emit(eventName as 'QR_SEND_DATA', code);
    else onSuccess?.(code);
  };

  return (
    <View style={styles.page}>
      {mayUse && isFocused && <CameraView lens="back" onCode={read} />}
      <View style={styles.around}>
        <View style={styles.box}>
          <ScanLine />
        </View>
      </View>
      {typeCheck !== undefined && !!titleQR && (
        <View style={[styles.heading, { top: insets.top + 100 }]}>
          <AppText role="heading" style={[styles.title, { color: primary }]}>
            {titleQR}
          </AppText>
        </View>
      )}
      <View style={[styles.close, { bottom: insets.bottom + space.xxl }]}>
        <ButtonAction iconName="close" sizeView={56} iconSize={28} onPress={() => navigation.goBack()} />
      </View>
    </View>
  );
}

/** Tells the user that a code is the wrong one, at most once in 3 seconds. */
function useRefusal(text = 'Sai mã QR!') {
  const told = useRef(0);
  return () => {
    if (Date.now() - told.current < 3000) return;
    told.current = Date.now();
    ToastError(text, 'Thông báo', 'top');
  };
}

function ScanLine() {
  const down = useSharedValue(0);
  useEffect(() => {
    down.set(withRepeat(withTiming(250, { duration: 1500, easing: Easing.inOut(Easing.quad) }), -1, true));
  }, [down]);
  const moving = useAnimatedStyle(() => ({ transform: [{ translateY: down.get() }] }));
  return <Animated.View style={[styles.line, moving]} />;
}

const side = 220;

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#000' },
  around: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  box: {
    width: side,
    height: side,
    borderWidth: 2,
    borderColor: '#fff',
    borderRadius: radius.l,
    overflow: 'hidden',
    // Darkens all that lies outside.
    boxShadow: '0 0 0 2000px rgba(0,0,0,0.5)',
  },
  line: { height: 4, backgroundColor: 'red' },
  heading: { position: 'absolute', left: space.l, right: space.l, alignItems: 'center' },
  title: {
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderRadius: radius.m,
    backgroundColor: '#fff',
    fontSize: 24,
    fontWeight: '700',
    textAlign: 'center',
  },
  close: { position: 'absolute', alignSelf: 'center' },
});
