import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { useColors } from '@/core/state/store';
import { pinShape } from './pinShape';

/** A pin whose tip marks the middle of the map. */
export function CentrePin() {
  const { primary, white } = useColors();
  return (
    <View style={styles.middle} pointerEvents="none">
      <View style={styles.pin}>
        <Svg width={36} height={46} viewBox="0 0 28 36">
          <Path d={pinShape} fill={primary} stroke={white} strokeWidth={1.5} />
          <Circle cx={14} cy={13} r={5} fill={white} />
        </Svg>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  pin: { marginBottom: 46 },
});
