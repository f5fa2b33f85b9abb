import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { FormScroll } from '@/components/form/FormScroll';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { AppModal } from '@/components/modal/AppModal';
import { Button } from '@/components/view/Button';
import { isOn } from '@/core/format/read';
import { space } from '@/Themes/tokens';
import { DRIVING, vehicleCode } from '../choices';
import { ItemTripPointView } from '../editors/ItemTripPointView';
import { RouteMap } from '../route/RouteMap';
import type { TripPoints } from '../useTripPoints';

interface Props {
  points: TripPoints;
  isOpen: boolean;
  onClose: () => void;
}

/** The points of a trip, each with its fields, and the way over them on a map. */
export const ViewCreatePoint = ({ points, isOpen, onClose }: Props) => (
  <AppModal visible={isOpen} hide={onClose} onClose={onClose}>
    <HeaderCustom title="Thông tin chặng đường" titleRight="ĐÓNG" rightFunc={onClose} />
    <PointFields points={points} />
  </AppModal>
);

function PointFields({ points }: { points: TripPoints }) {
  const { trip, isComputing, computeWay } = points;
  const { quota } = points.terms;
  const [isOnMap, setIsOnMap] = useState(false);
  const legs = trip.movingSteps ?? [];
  const hasMap = legs.some(({ steps }) => steps?.length);
  const canCompute = vehicleCode(trip, quota) === DRIVING || isOn(quota.isUseGoogleKm);
  return (
    <View style={styles.sheet}>
      {isOnMap && hasMap ? (
        <RouteMap legs={legs} />
      ) : (
        <FormScroll contentContainerStyle={styles.points}>
          {trip.provinceList?.map((point) => (
            <ItemTripPointView key={point.id} point={point} points={points} />
          ))}
        </FormScroll>
      )}
      {hasMap && (
        <View style={styles.turn}>
          <ButtonAction iconName={isOnMap ? 'close' : 'map'} onPress={() => setIsOnMap(!isOnMap)} />
        </View>
      )}
      {canCompute && (
        <Button
          icon="route"
          title="Tính quảng đường di chuyển"
          busy={isComputing}
          onPress={computeWay}
          style={styles.compute}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  points: { gap: space.l, padding: space.l, paddingBottom: space.xxl },
  turn: { position: 'absolute', top: space.s, right: space.s },
  compute: { margin: space.l },
});
