import { StyleSheet } from 'react-native';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { filled, readable } from '@/core/view/readable';
import type { MonthPlanShop } from '@/storage/plans/WorkingPlanAPI';
import { font, space } from '@/Themes/tokens';

interface Props {
  shop: MonthPlanShop;
  number: number;
  /** The days of the month on which the store is visited. */
  days: readonly number[];
  isChosen: boolean;
  isLocked: boolean;
  onPress: () => void;
}

/** More visits in a month stand out. */
const usualVisits = 4;

export function ShopRow({ shop, number, days, isChosen, isLocked, onPress }: Props) {
  const { light, grayLight, dark, success, danger, tomato } = useColors();
  const { fill, ink } = isChosen ? filled(success) : { fill: light, ink: dark };
  const inColor = (color: string, isMarked: boolean) => ({
    color: isMarked && !isChosen ? readable(color, fill) : ink,
  });
  const isMissed = days.length < Number(shop.monthlyFrequency);
  return (
    <Press
      aria-pressed={isChosen}
      disabled={isLocked}
      onPress={onPress}
      style={[styles.row, { backgroundColor: fill, borderColor: grayLight }, isLocked && !isChosen && styles.locked]}
    >
      <AppText style={[styles.name, { color: ink }]}>{phrase`${number})  ${shop.shopCode} - ${shop.shopName}`}</AppText>
      <AppText style={[styles.line, { color: ink }]}>{phrase`${shop.shopAddress} ${shop.province}`}</AppText>
      <AppText style={[styles.line, inColor(danger, days.length > usualVisits)]}>
        {days.length > 0 && `Đã đăng kí ngày: ${days.map((day) => `${day},`).join('')} `}
        {`Tổng: ${days.length}`}
      </AppText>
      {isOn(shop.highlightFrequency) && (
        <AppText style={[styles.frequency, inColor(tomato, isMissed)]}>
          {`${shop.frequencyView ?? ''}${days.length}`}
        </AppText>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 2,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  locked: { opacity: 0.45 },
  name: { fontWeight: '600' },
  line: { fontSize: font.small },
  frequency: { fontSize: font.small, fontStyle: 'italic', textAlign: 'right' },
});
