/*
 * Offers the codes that the menu lists as chips and shows the cards that belong to the chosen one.
 * A press on a chip stores its index, the code at that index is the selected one, and `shownUnder`
 * picks the codes to show under it. `cardOf` then finds the component for each of them in `cards`,
 * and that component receives the code as its `typeDashboard`. The choice is kept in
 * `StatisticsSummary`, which can therefore be used without the header that `Statistics` adds.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { LoadingView } from '@/components/loading/LoadingView';
import { Card } from '@/components/view/Card';
import { Page } from '@/components/view/Page';
import { convertNameTypeMenu } from '@/core/format/text';
import type { ScreenProps } from '@/core/navigation/navigation';
import { TYPE_DASHBOARD } from '@/storage/dashboard/DashboardAPI';
import { deviceHeight } from '@/Themes/sizes';
import { space } from '@/Themes/tokens';
import { DashboardAttendant } from '../attendance/AttendanceCard';
import { DashboardSellOutByWeek } from '../bars/BarChartSummary';
import { DashboardSellOutByCate } from '../sellOut/SellOutByCate';
import { DashboardSellOut } from '../sellOut/SellOutCard';
import { cardOf, useListedCodes } from '../summaries/cards';
import { DashBoardSellStore } from '../targets/DashBoardSellStore';
import { StatisticsDaily } from './StatisticsDaily';
import { shownUnder } from './tabs';

/**
 * Two codes may share a component, as SELLOUT and SELLOUTBYHIEND do: each card is still given its
 * own code to load its figures with. A null entry has no component to draw.
 */
const cards = {
  STATISTICSDAILY: StatisticsDaily,
  ATTENDANT: DashboardAttendant,
  SELLOUT: DashboardSellOut,
  SELLOUTBYHIEND: DashboardSellOut,
  SELLOUTBYCATE: DashboardSellOutByCate,
  SUMMARYSELLBYDAY: DashBoardSellStore,
  SELLOUTBYWEEK: DashboardSellOutByWeek,
  SELLIN: null,
};

export const Statistics = ({ navigation }: ScreenProps) => (
  <Page>
    <HeaderCustom title="Thống kê" leftFunc={navigation.goBack} />
    <StatisticsSummary navigation={navigation} />
  </Page>
);

/** The employee's figures, one kind at a time. */
export function StatisticsSummary({ navigation }: Pick<ScreenProps, 'navigation'>) {
  const { data: codes = [], isLoading } = useListedCodes(TYPE_DASHBOARD.MenuForm);
  const [chosenIndex, setChosenIndex] = useState(0);
  // Undefined as long as the list is empty; `shownUnder` then has no codes to filter and no card
  // is drawn.
  const selected = codes[chosenIndex];
  return (
    <>
      <LoadingView isLoading={isLoading} title=" " />
      <ChipBar
        // The index is the id, because a code may come twice.
        chips={codes.map((code, id) => ({ id, name: convertNameTypeMenu(code) }))}
        chosen={[chosenIndex]}
        onPress={({ id }) => setChosenIndex(id)}
      />
      <ScrollView contentContainerStyle={styles.cards}>
        {shownUnder(selected, codes).map((code, index) => {
          // With the codes SELLOUT and SELLOUTBYHIEND and the first one selected, both pass the
          // filter and two cards appear, one below the other.
          const Shown = cardOf(cards, code);
          // The check encloses the `Card` as well, so that a code without a component leaves no
          // empty box.
          return (
            Shown && (
              // biome-ignore lint/suspicious/noArrayIndexKey: a code may come twice
              <Card key={`${index} ${code}`} style={styles.card}>
                <Shown navigation={navigation} typeDashboard={code} viewHeight={deviceHeight / 2} />
              </Card>
            )
          );
        })}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  cards: { padding: space.m, gap: space.m },
  card: { padding: 0, overflow: 'hidden' },
});
