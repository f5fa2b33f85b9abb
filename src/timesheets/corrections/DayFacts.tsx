/*
 * Renders the upper part of a day's card from one `IssueDay`: its date and deadline, four short
 * facts, and a button for the stores visited. The texts are shown as the day brings them; only the
 * deadline goes through a formatter. The store list stays JSON text until the button is pressed,
 * and is then parsed and handed to `showShops`. The only state kept here is whether that sheet is
 * open.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Badge } from '@/components/view/Badge';
import { calendarTime } from '@/core/format/dates';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { font, radius, space, touch } from '@/Themes/tokens';
import type { IssueDay } from './days';
import { type IssueShop, showShops } from './ShopsSheet';

/** What the server knows of a day. */
export function DayFacts({ day }: { day: IssueDay }) {
  const { red, greylight } = useColors();
  return (
    <>
      <View style={styles.head}>
        <AppText style={styles.date}>{day.workDate}</AppText>
        <View style={styles.end}>
          <AppText style={{ fontSize: font.small, color: greylight }}>{calendarTime(day.endTime)}</AppText>
          <Icon name="stopwatch" size={14} color={greylight} />
        </View>
      </View>
      <View style={styles.facts}>
        <Fact name="Tổng thời gian : ">
          <Badge text={day.totalActual ?? ''} color={red} />
        </Fact>
        <Fact name="Tại cửa hàng : " value={day.timeInStore} />
        <Fact name="Thời gian bắt đầu : " value={day.timeCI} />
        <Fact name="Thời gian kết thúc : " value={day.timeCO} />
      </View>
      <ShopsButton day={day} />
    </>
  );
}

interface FactProps {
  name: string;
  value?: string | null;
  children?: ReactNode;
}

/**
 * The fallback is `??`, so `value` is rendered only if `children` is null or undefined. The total
 * passes a `Badge` as its child and needs no `value`.
 */
const Fact = ({ name, value, children }: FactProps) => (
  <View style={styles.fact}>
    <AppText style={styles.name}>{name}</AppText>
    {children ?? <AppText style={styles.value}>{value}</AppText>}
  </View>
);

function ShopsButton({ day }: { day: IssueDay }) {
  const { grayLight } = useColors();
  // Drives both the chevron and `aria-expanded`, so what is seen and what a screen reader says
  // agree.
  const [isOpen, setOpen] = useState(false);
  const open = async () => {
    // Set before the await and taken back after it, so the chevron points down from the press
    // until the promise of `showShops` resolves.
    setOpen(true);
    // Without a readable list the sheet gets an empty array, since it maps over its payload at
    // once.
    await showShops(listIn<IssueShop>(day.shopDetail) ?? []);
    setOpen(false);
  };
  return (
    <Press aria-expanded={isOpen} onPress={open} style={[styles.shops, { borderColor: grayLight }]}>
      <Icon name={isOpen ? 'chevron-down' : 'chevron-right'} size={14} />
      <AppText style={styles.shopsName}>{'Cửa hàng đi trong ngày '}</AppText>
      <AppText style={styles.value}>{`${day.totalShopActual ?? ''} `}</AppText>
    </Press>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: space.s },
  date: { flexGrow: 1, fontSize: font.title, fontWeight: '700' },
  end: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  facts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: space.s },
  fact: { width: '50%', flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' },
  name: { fontSize: font.small },
  value: { fontWeight: '600' },
  shops: {
    minHeight: touch,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.s,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderRadius: radius.s,
  },
  shopsName: { flex: 1 },
});
