import { StyleSheet, View } from 'react-native';
import { FieldHead } from '@/components/form/FieldHead';
import { NumberField } from '@/components/number/NumberField';
import { shownNumber, typedNumber } from '@/components/number/rules';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import { TYPE } from '../../model/modes';
import { hasDistance } from '../../parts/distance';
import { ItemInput } from '../../parts/ItemInput';
import { withKm, withMeals, withNights } from '../costs';
import { asksForKm } from '../way';
import { ArrivalDay } from './ArrivalDay';
import { PointCard, PointNote, type PointProps } from './PointCard';
import { PointCosts } from './PointCosts';

interface Props extends PointProps {
  hasWay?: boolean;
  /** Nights and meals can be entered only when the kilometres are known. */
  needsKmFirst?: boolean;
  /** Hides costs whose nights or days are 0. */
  hidesNone?: boolean;
  hotelHint?: string;
}

/** A point with its day, its nights, its meals, and what they cost. */
export function LodgingPoint({ hasWay, needsKmFirst, hidesNone, hotelHint, ...props }: Props) {
  const { point, points } = props;
  const isOpen = !needsKmFirst || hasDistance(point);
  return (
    <PointCard {...props} hasWay={hasWay}>
      <ArrivalDay {...props} />
      <PointNote {...props} isRequire />
      <AppText role="heading" style={styles.section}>
        Thông tin lưu trú
      </AppText>
      {asksForKm(points.terms) && (
        <ItemInput
          titleName="Số Km di chuyển"
          placeholder={`Tổng Km di chuyển (${Number(point.eatDay) || 0} Ngày)`}
          iconName="road"
          isRequire
          keyboardType="number-pad"
          // The distance that is being computed would replace what the user types.
          editable={!points.isComputing}
          typeFilter={TYPE.TYPE_KM_DISTANCE}
          itemValue={shownNumber(point.distance)}
          onChangeText={(text) => points.change(point.id, (now, terms) => withKm(now, typedNumber(text), terms))}
        />
      )}
      <View style={styles.counts}>
        <View style={styles.count}>
          <FieldHead title="Đêm lưu trú" isRequire />
          <NumberField
            label="Đêm lưu trú"
            placeholder="Số đêm lưu trú"
            value={point.numberDay as number | null}
            editable={isOpen}
            onChange={(nights) => points.change(point.id, (now, terms) => withNights(now, nights, terms))}
          />
        </View>
        <View style={styles.count}>
          <FieldHead title="Ngày ăn" isRequire />
          <NumberField
            label="Ngày ăn"
            placeholder="Số ngày ăn"
            value={point.eatDay as number | null}
            editable={isOpen}
            onChange={(days) => points.change(point.id, (now, terms) => withMeals(now, days, terms))}
          />
        </View>
      </View>
      <PointCosts {...props} hidesNone={hidesNone} hotelHint={hotelHint} />
    </PointCard>
  );
}

const styles = StyleSheet.create({
  section: { fontWeight: '700' },
  counts: { flexDirection: 'row', gap: space.m },
  count: { flex: 1, gap: space.xs },
});
