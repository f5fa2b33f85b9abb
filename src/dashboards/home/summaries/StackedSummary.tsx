import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Navigation } from '@/core/navigation/navigation';
import { useColors } from '@/core/state/store';
import { TYPE_DASHBOARD } from '@/storage/dashboard/DashboardAPI';
import { radius, shadow, space } from '@/Themes/tokens';
import type { CardProps } from '../cards/card';
import { useFigures } from '../cards/useFigures';
import { codesWithin, type DashboardMenuRow } from './menu';

/** Those of some codes that a menu offers; a reply without a row leaves what is known. */
export const useOfferedCodes = (codes: readonly string[]) =>
  useFigures(TYPE_DASHBOARD.Menu, (rows: DashboardMenuRow[] | undefined) =>
    rows?.length ? codesWithin(rows[0]?.menuList, codes) : undefined,
  );

interface Props {
  navigation: Navigation;
  /** By their codes, in the order in which they stand. */
  cards: Record<string, ComponentType<CardProps>>;
}

/** The cards that the menu offers, one below the other. */
export function StackedSummary({ navigation, cards }: Props) {
  const { surface } = useColors();
  const { data: codes = [] } = useOfferedCodes(Object.keys(cards));
  return codes.map((code) => {
    const Card = cards[code];
    return (
      <View key={code} style={[styles.box, { backgroundColor: surface }]}>
        {Card && <Card navigation={navigation} typeDashboard={code} />}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  box: { margin: space.s, borderRadius: radius.m, boxShadow: shadow.card, overflow: 'hidden' },
});
