import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { lockAnimation, storeListAnimation } from '@/components/animation/animations';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Icon } from '@/components/icon/Icon';
import { Page } from '@/components/view/Page';
import { SERCURITY } from '@/core/session/biometrics';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled, readable } from '@/core/view/readable';
import { font, space } from '@/Themes/tokens';
import type { Lock } from './useLock';

interface Props {
  title: string;
  lock: Lock;
  onBack: () => void;
}

const face = { icon: 'face-recognition', user: 'khuôn mặt', way: 'FaceID' };
const finger = { icon: 'fingerprint', user: 'vân tay', way: 'vân tay' };

/** Replaces a screen with salaries while it is locked. */
export function LockPage({ title, lock: { sensor, unlock }, onBack }: Props) {
  const { accent, danger, backgroundContent } = useColors();
  const { fill, ink } = filled(accent);
  const { icon, user, way } = sensor === SERCURITY.isFACEID ? face : finger;
  return (
    <Page>
      <HeaderCustom title={title} leftFunc={onBack} />
      {!!sensor && (
        <View style={styles.content}>
          <Animation source={lockAnimation} style={styles.picture} />
          <AppText role="heading" style={styles.title}>
            Xác thực thông tin
          </AppText>
          <AppText style={styles.text}>Nhằm nâng cao tính bảo mật về lương bạn cần xác thực 2 bước</AppText>
          <Press aria-label="Mở khoá" onPress={unlock} style={styles.sensor}>
            <Animation source={storeListAnimation} color={fill} style={StyleSheet.absoluteFill} />
            <Icon name={icon} type="material-community" size={40} color={ink} />
          </Press>
          <AppText style={[styles.text, { color: readable(danger, backgroundContent) }]}>
            {`Ấn vào biểu tượng ${user} => Sử dụng ${way} để mở khoá`}
          </AppText>
        </View>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.m, padding: space.xl },
  picture: { width: 160, height: 160 },
  title: { fontSize: font.title, fontWeight: '700' },
  text: { textAlign: 'center' },
  sensor: { width: 140, height: 140, alignItems: 'center', justifyContent: 'center' },
});
