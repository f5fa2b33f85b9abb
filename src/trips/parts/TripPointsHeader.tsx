import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { ModalNotify } from '@/components/notice/ModalNotify';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';
import type { TripPoint } from '../model/trip';
import { PointList } from './PointList';

interface Props {
  points: readonly TripPoint[];
  /** Kilometres that each store of a point adds, in editions that count stores. */
  storeKm?: number;
  /** Also shows the days of arrival and the costs. */
  isFull?: boolean;
}

/** Shows how many points a trip has. A press opens a list of them. */
export function TripPointsHeader(props: Props) {
  const { accent } = useColors();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Press onPress={() => setOpen(true)} style={styles.count}>
        <AppText style={[styles.text, { color: accent }]}>{`Tổng số điểm đến : ${props.points.length}`}</AppText>
        <Icon name="chevron-right" size={12} color={accent} />
      </Press>
      {isOpen && <TripPointsDialog {...props} onClose={() => setOpen(false)} />}
    </>
  );
}

const TripPointsDialog = ({ onClose, ...points }: Props & { onClose: () => void }) => (
  <ModalNotify
    visible
    titleConfirm="Đóng"
    handleVisibleModal={onClose}
    messager={
      <View style={styles.list}>
        <PointList {...points} />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  // The area that takes presses is larger than the text.
  count: { minHeight: touch, marginVertical: -space.m, flexDirection: 'row', alignItems: 'center', gap: space.s },
  text: { fontWeight: '600' },
  list: { alignSelf: 'stretch' },
});
