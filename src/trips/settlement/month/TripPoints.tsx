import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { ModalNotify } from '@/components/notice/ModalNotify';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';
import type { TripPoint } from '../../model/trip';
import { PointList } from '../../parts/PointList';

/** How many points a trip leads over; a press shows them. */
export function TripPoints({ points }: { points: readonly TripPoint[] }) {
  const { accent } = useColors();
  const [isOpen, setOpen] = useState(false);
  const list = (
    <View style={styles.list}>
      <PointList points={points} />
    </View>
  );
  return (
    <>
      <Press onPress={() => setOpen(true)} style={styles.count}>
        <AppText style={[styles.text, { color: accent }]}>{`Tổng số điểm đến : ${points.length}`}</AppText>
        <Icon name="chevron-right" size={12} color={accent} />
      </Press>
      {isOpen && <ModalNotify visible titleConfirm="Đóng" handleVisibleModal={setOpen} messager={list} />}
    </>
  );
}

const styles = StyleSheet.create({
  count: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s },
  text: { fontWeight: '600' },
  list: { alignSelf: 'stretch' },
});
