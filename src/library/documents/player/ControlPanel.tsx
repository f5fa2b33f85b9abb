import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Slider } from '@/components/form/Slider';
import { Icon } from '@/components/icon/Icon';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, radius, space, touch } from '@/Themes/tokens';
import { lengthText, positionText } from './progress';
import type { useViewing } from './useViewing';

type Props = Pick<
  ReturnType<typeof useViewing>,
  'duration' | 'seconds' | 'isPlaying' | 'hasViewed' | 'play' | 'pause' | 'seek'
>;

export function ControlPanel({ duration, seconds, isPlaying, hasViewed, play, pause, seek }: Props) {
  const { bottom, left, right } = useSafeAreaInsets();
  return (
    <View style={[styles.panel, { bottom: bottom + space.l, left: left + side, right: right + side }]}>
      <View style={styles.line}>
        <AppText style={styles.time}>{positionText(seconds)}</AppText>
        <View style={styles.way}>
          {hasViewed ? (
            <Slider
              label="Vị trí trong video"
              value={Math.floor(seconds)}
              maximum={Math.floor(duration)}
              onChange={seek}
            />
          ) : (
            <Played part={seconds / duration} />
          )}
        </View>
        <AppText style={styles.time}>{lengthText(duration)}</AppText>
      </View>
      <Press aria-label={isPlaying ? 'Tạm dừng' : 'Phát'} onPress={isPlaying ? pause : play} style={styles.button}>
        <Icon name={isPlaying ? 'pause' : 'play'} size={24} color="#fff" />
      </Press>
    </View>
  );
}

const Played = ({ part }: { part: number }) => (
  <View role="progressbar" aria-valuenow={Math.round(part * 100)} style={styles.track}>
    <View style={[styles.played, { width: `${part * 100}%` }]} />
  </View>
);

const side = 20;
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    paddingHorizontal: space.l,
    paddingTop: space.s,
    borderRadius: radius.l,
    backgroundColor: 'rgba(0,0,0,0.6)',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.m, minHeight: touch },
  time: { color: '#fff', fontSize: font.small, fontVariant: ['tabular-nums'] },
  way: { flex: 1 },
  track: { height: 4, borderRadius: radius.round, backgroundColor: 'rgba(255,255,255,0.3)' },
  played: { height: 4, borderRadius: radius.round, backgroundColor: '#fff' },
  button: { alignSelf: 'center', width: touch, height: touch, alignItems: 'center', justifyContent: 'center' },
});
