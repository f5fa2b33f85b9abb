import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { AppModal } from '@/components/modal/AppModal';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import { ItemTripPointView } from '../editors/ItemTripPointView';
import { RouteMap } from '../route/RouteMap';
import type { TripPoints } from '../useTripPoints';
import { isComputable } from '../way';

interface Props {
  points: TripPoints;
  isOpen: boolean;
  onClose: () => void;
}

/** Shows the fields of all points, or the route through them on a map. */
export function ViewCreatePoint({ points, isOpen, onClose }: Props) {
  const { trip, isComputing, computeWay } = points;
  const [isOnMap, setIsOnMap] = useState(false);
  const legs = trip.movingSteps ?? [];
  const hasMap = legs.some(({ steps }) => steps?.length);
  const showsMap = isOnMap && hasMap;
  const close = () => {
    setIsOnMap(false);
    onClose();
  };
  return (
    <AppModal visible={isOpen} onClose={close}>
      <HeaderCustom
        title="Thông tin chặng đường"
        iconLeft={showsMap ? 'list' : 'map'}
        leftFunc={hasMap && (() => setIsOnMap(!isOnMap))}
        titleRight="ĐÓNG"
        rightFunc={close}
      />
      {showsMap ? (
        <RouteMap legs={legs} />
      ) : (
        <FormScroll contentContainerStyle={styles.points}>
          {trip.provinceList?.map((point) => (
            <ItemTripPointView key={point.id} point={point} points={points} />
          ))}
        </FormScroll>
      )}
      {isComputable(points.terms) && (
        <Button
          icon="route"
          title="Tính quảng đường di chuyển"
          busy={isComputing}
          onPress={computeWay}
          style={styles.compute}
        />
      )}
    </AppModal>
  );
}

const styles = StyleSheet.create({
  points: { gap: space.l, padding: space.l, paddingBottom: space.xxl },
  compute: { margin: space.l },
});
