import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { storeListAnimation } from '@/components/animation/animations';
import { Icon } from '@/components/icon/Icon';
import { AppModal } from '@/components/modal/AppModal';
import { LocalSignIn, SERCURITY, unlockWith } from '@/core/session/biometrics';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled, readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';

/** Covers the home until the phone recognises the user's face or finger. Not shown on phones that can't do that. */
export function Unlock() {
  const { danger, light } = useColors();
  const [isSec, setSec] = useState<number>(SERCURITY.isEMPTY);
  useEffect(() => void LocalSignIn.isSupportID(setSec), []);
  const open = () => setSec(SERCURITY.isEMPTY);
  const ask = () => unlockWith(open, setSec);
  const isFace = isSec === SERCURITY.isFACEID;
  return (
    <AppModal visible={isSec > SERCURITY.isEMPTY} isLocked onClose={open}>
      <View style={styles.page}>
        <Sign name="shield-checkmark-outline" size={220} />
        <AppText role="heading" style={styles.title}>
          Xác thực thông tin bảo mật 2 lớp
        </AppText>
        <Press aria-label={isFace ? 'Xác thực khuôn mặt' : 'Xác thực vân tay'} onPress={ask}>
          <Sign name={isFace ? 'scan-outline' : 'finger-print'} size={110} />
        </Press>
        <AppText style={[styles.text, { color: readable(danger, light) }]}>
          {`Xác thực ${isFace ? ' khuôn mặt' : ' vân tay'} mở khóa ứng dụng`}
        </AppText>
      </View>
    </AppModal>
  );
}

/** An icon on a disc that pulses. */
function Sign({ name, size }: { name: string; size: number }) {
  const { fill, ink } = filled(useColors().primary);
  return (
    <View style={[styles.sign, { width: size, height: size }]}>
      <Animation source={storeListAnimation} loop color={fill} style={StyleSheet.absoluteFill} />
      <Icon type="ionicon" name={name} size={size * 0.35} color={ink} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.l, padding: space.l },
  sign: { alignItems: 'center', justifyContent: 'center' },
  title: { fontSize: font.title, fontWeight: '700', textAlign: 'center' },
  text: { textAlign: 'center' },
});
