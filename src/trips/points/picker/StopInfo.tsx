import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loading/Spinner';
import type { Flag } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { placeOf, type Stop, shownWay } from './stores';

interface Props {
  stop: Stop | undefined;
  /** The position of the store is being looked up. */
  isLooking: boolean;
  /** The length of the route in metres. */
  kmValue: Flag | undefined;
}

/** The stop that is being chosen, and its distance from the other one. */
export function StopInfo({ stop, isLooking, kmValue }: Props) {
  const { accent } = useColors();
  const place = stop && placeOf(stop);
  const lines = stop
    ? [
        phrase`Thông tin : ${stop.shopName}`,
        phrase`Địa chỉ : ${stop.address}`,
        phrase`Vị trí : ${place && `${place.latitude},${place.longitude}`}`,
      ]
    : ['Chưa có thông tin'];
  return (
    <View style={styles.info}>
      <View style={styles.lines}>
        {lines.map((line) => (
          <AppText key={line} style={styles.line}>
            {line}
          </AppText>
        ))}
        {!!Number(kmValue) && <AppText style={styles.distance}>{shownWay(kmValue)}</AppText>}
      </View>
      {isLooking && <Spinner size={18} width={2} color={accent} />}
    </View>
  );
}

const styles = StyleSheet.create({
  info: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  lines: { flex: 1 },
  line: { fontSize: font.small },
  distance: { fontSize: font.small, fontWeight: '600' },
});
