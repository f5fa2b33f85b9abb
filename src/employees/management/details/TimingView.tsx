import { StyleSheet, View } from 'react-native';
import { dayjs } from '@/core/format/dates';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, radius, space } from '@/Themes/tokens';
import { monthGone } from './month';

/** How much of the month has gone. */
export function TimingView() {
  const colors = useColors();
  const { text, percent, color } = monthGone(dayjs());
  return (
    <View style={styles.month}>
      <View style={[styles.track, { backgroundColor: colors.grayLight }]}>
        <View style={[styles.fill, { width: `${percent}%`, backgroundColor: colors[color] }]} />
      </View>
      <AppText style={styles.text}>{`Tháng này đã qua ${text}`}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  month: { gap: space.xs },
  track: { height: 12, borderRadius: radius.round, overflow: 'hidden' },
  fill: { height: '100%' },
  text: { fontSize: font.small },
});
