import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import type { TripPoint } from '../model/trip';
import { PointList } from '../parts/PointList';

interface Props {
  points: readonly TripPoint[];
  /** Kilometres that each store of a point adds, in editions that count stores. */
  storeKm?: number;
}

/** Shows how many points the trip has. A press unfolds their list. */
export function Points({ points, storeKm }: Props) {
  const { accent } = useColors();
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Press aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.count}>
        <AppText style={[styles.text, { color: accent }]}>{`Tổng số điểm đến : ${points.length}`}</AppText>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={14} color={accent} />
      </Press>
      {isOpen && (
        <Card>
          <PointList points={points} storeKm={storeKm} />
        </Card>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  count: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.s },
  text: { fontSize: font.title, fontWeight: '700' },
});
