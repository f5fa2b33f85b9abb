import { StyleSheet, View } from 'react-native';
import { Animation } from '@/components/animation/Animation';
import { updateAnimation } from '@/components/animation/animations';
import { ProgressBarCustom } from '@/components/form/ProgressBarCustom';
import { Button } from '@/components/view/Button';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { space } from '@/Themes/tokens';

interface Props {
  /** How much has been fetched, from 0 to 1. */
  percent: number;
  onUpdated: () => unknown;
}

const running = 'Đang tiến hành cập nhật hệ thống';
const ready = '(*) Nếu ứng dụng bạn chưa được cập nhật mới, vui lòng tắt đa nhiệm (đóng app) mở app lên lại';

/** Fills the update sheet while a package is fetched. */
export function UpdateSystem({ percent, onUpdated }: Props) {
  const { surface, dark, danger, primary } = useColors();
  const isReady = percent === 1;
  return (
    <View style={[styles.page, { backgroundColor: surface }]}>
      <View style={styles.above}>
        <Animation source={updateAnimation} style={styles.picture} />
      </View>
      <View style={styles.below}>
        <AppText style={[styles.text, { color: isReady ? readable(danger, surface) : dark }]}>
          {isReady ? ready : running}
        </AppText>
        <ProgressBarCustom viewPercent progressValue={Math.round(percent * 100)} colorPercent={`${primary}80`} />
        {isReady && <Button kind="danger" title="Hoàn thành " onPress={onUpdated} style={styles.button} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  above: { height: '70%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: '50%', aspectRatio: 1 },
  below: { flex: 1, gap: space.l, paddingHorizontal: space.l },
  text: { fontSize: 12, textAlign: 'center' },
  button: { alignSelf: 'center', borderRadius: 999, paddingHorizontal: space.xxl },
});
