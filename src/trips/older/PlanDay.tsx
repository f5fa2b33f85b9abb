import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { NumberField } from '@/components/number/NumberField';
import { Card } from '@/components/view/Card';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, space, touch } from '@/Themes/tokens';
import { dayOf, type TripDay } from '../model/days';
import { kmField } from './checks';
import type { PlanVisitRow } from './plan';

interface Props {
  day: TripDay;
  visits: readonly PlanVisitRow[];
  km: number | null | undefined;
  onKm: (km: number | null) => void;
}

/** A day of the plan with its kilometres; a press shows its stores. */
export function PlanDay({ day, visits, km, onKm }: Props) {
  const { greylight } = useColors();
  const [isOpen, setIsOpen] = useState(false);
  const title = dayOf(day).format('dddd, DD\u00a0MM\u00a0YY');
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Press aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)} style={styles.day}>
          <AppText style={styles.title}>{title}</AppText>
          <View style={styles.count}>
            <AppText style={[styles.small, { color: greylight }]}>{`Cửa hàng (${visits.length})`}</AppText>
            <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={10} color={greylight} />
          </View>
        </Press>
        <NumberField
          name={kmField(day)}
          label={`Số km ${title}`}
          placeholder="Nhập số km trong ngày"
          value={km}
          onChange={onKm}
          style={styles.km}
        />
      </View>
      {isOpen &&
        visits.map(({ shopName, address }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a store may be planned twice
          <View key={index}>
            <AppText style={[styles.small, styles.title]}>{shopName}</AppText>
            <AppText style={[styles.small, { color: greylight }]}>{address}</AppText>
          </View>
        ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: space.s },
  head: { flexDirection: 'row', alignItems: 'center', gap: space.m },
  day: { flex: 1, minHeight: touch, justifyContent: 'center' },
  title: { fontWeight: '600' },
  count: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  small: { fontSize: font.small },
  km: { width: 178, fontSize: font.small, textAlign: 'right' },
});
