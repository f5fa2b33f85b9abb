import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import type { Trip } from '../../model/trip';
import { shownWay } from './stores';

interface Props {
  itemTrips: Trip;
  handleSelectItem: () => void;
}

/** The start and the end of a trip, and the distance between them. */
export function TripInfoCard({ itemTrips, handleSelectItem }: Props) {
  const { accent, greylight } = useColors();
  const { locationStart, addressFrom, locationEnd, addressTo, kmValue } = itemTrips;
  const isEmpty = !locationStart && !locationEnd;
  const ends = [
    { name: '🚀 Điểm đi', location: locationStart, address: addressFrom },
    { name: '📍 Điểm đến', location: locationEnd, address: addressTo },
  ].filter(({ location }) => location);
  return (
    <Card onPress={handleSelectItem}>
      <View style={styles.head}>
        <AppText style={styles.title}>Vị trí điểm đi,điểm đến</AppText>
        <Icon name="map-marked-alt" size={18} color={accent} />
      </View>
      {isEmpty && <AppText style={{ color: greylight }}>chọn điểm đi và điểm đến</AppText>}
      {ends.map(({ name, location, address }) => (
        <View key={name}>
          <AppText style={styles.name}>{name}</AppText>
          {!!address && <AppText style={styles.line}>{address}</AppText>}
          <AppText style={[styles.line, { color: greylight }]}>{location}</AppText>
        </View>
      ))}
      {!!Number(kmValue) && <AppText style={styles.distance}>{shownWay(kmValue)}</AppText>}
    </Card>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: { flex: 1, fontWeight: '700' },
  name: { fontWeight: '600' },
  line: { fontSize: font.small },
  distance: { fontWeight: '600', textAlign: 'right' },
});
