import { StackActions } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { storeListAnimation } from '@/components/animation/animations';
import { Icon } from '@/components/icon/Icon';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { filled } from '@/core/view/readable';
import { space } from '@/Themes/tokens';
import type { CameraParams } from '../camera/modes';
import { useSampling } from './useSampling';

export interface TrackingParams extends CameraParams {
  /** How many different positions the mark needs. */
  lengthJson?: number;
}

/** Collects positions while the user moves the phone about, and goes on to the camera with them. */
export function LocationTracking({ navigation, route: { params } }: ScreenProps<TrackingParams>) {
  const { height } = useWindowDimensions();
  const { fill, ink } = filled(useColors().primary);
  const count = params.lengthJson ?? 0;
  const samples = useSampling(count, (found) =>
    navigation.dispatch(StackActions.replace('Camera', { ...params, dataLocation: JSON.stringify(found) })),
  );
  return (
    <View role="status" style={[styles.page, { backgroundColor: fill, paddingBottom: height / 3 }]}>
      <View style={styles.middle}>
        <Animation source={storeListAnimation} color={ink} style={styles.pulse} />
        <View style={styles.icon}>
          <Icon type="material" name="screen-rotation" size={56} color={fill} />
        </View>
      </View>
      <View style={styles.dots}>
        {Array.from({ length: count }, (_, index) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot has nothing but its index
            key={index}
            style={[styles.dot, { borderColor: ink }, index < samples.length && { backgroundColor: ink }]}
          />
        ))}
      </View>
      <AppText style={[styles.text, { color: ink }]}>
        Vui lòng di chuyển thiết bị qua lại trong phạm vi vài mét để hệ thống xác định đúng vị trí hiện tại của bạn
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', gap: space.xl, paddingHorizontal: space.xl },
  middle: { width: 240, height: 240 },
  pulse: { width: 240, height: 240 },
  icon: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  dots: { flexDirection: 'row', gap: space.s },
  dot: { width: 10, height: 10, borderRadius: 5, borderWidth: 2 },
  text: { fontSize: 18, fontWeight: '700', textAlign: 'center' },
});
