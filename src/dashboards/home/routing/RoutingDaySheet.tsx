/*
 * Opens a full sheet for one day of travel, with the route on one tab and the visits on the other.
 * Everything shown comes from the day in the payload; nothing is loaded here. `showRoutingDay` is
 * the way in, and its second argument decides how the route's totals behave.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Tabs } from '@/components/tabs/Tabs';
import { listIn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { Detail } from './Detail';
import type { RoutingDay, RoutingLeg, RoutingVisit } from './days';
import { Routing } from './Routing';

interface Payload {
  day: RoutingDay;
  /** The sheet was opened from the monthly report. */
  isOfMonth?: boolean;
}

/**
 * The keys matter: `renderPage` compares with "route" and draws the visits for anything else, so a
 * third tab would need a branch of its own.
 */
const tabs = [
  { key: 'route', title: 'Lộ trình' },
  { key: 'visits', title: 'Chi tiết' },
];

function RoutingDaySheet({ payload: { day, isOfMonth }, close }: SheetProps<Payload>) {
  const { accent } = useColors();
  // Starts on the first tab, the route.
  const [index, setIndex] = useState(0);
  // A day without a readable route or visit list gives an empty page, through the `?? []` on both.
  // `onClose` stays undefined unless the sheet belongs to the monthly report, and `Routing`
  // depends on that. Closing is wrapped in a function so that no press event reaches `close` as an
  // argument.
  return (
    <>
      <View style={styles.head}>
        <AppText role="heading" style={[styles.title, { color: accent }]}>
          {phrase`Cửa hàng đi ngày ${day.workDate}`}
        </AppText>
        <ButtonAction iconName="close" sizeView={36} iconSize={20} onPress={() => close()} />
      </View>
      <Tabs
        filled
        tabs={tabs}
        index={index}
        onIndex={setIndex}
        renderPage={({ key }) =>
          key === 'route' ? (
            <Routing
              legs={listIn<RoutingLeg>(day.routeInfo) ?? []}
              distance={day.distance}
              onClose={isOfMonth ? () => close() : undefined}
            />
          ) : (
            <Detail visitList={listIn<RoutingVisit>(day.details) ?? []} />
          )
        }
      />
    </>
  );
}

/**
 * Runs on import, so the sheet is registered before `showRoutingDay` can be called.
 */
const show = registerSheet('shopList', RoutingDaySheet, { full: true });

/** Shows the route and the visits of a day. */
export const showRoutingDay = (day: RoutingDay, isOfMonth?: boolean) => show({ day, isOfMonth });

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: space.l, paddingBottom: space.s },
  title: { flex: 1, fontSize: font.title, fontWeight: '700', textAlign: 'center' },
});
