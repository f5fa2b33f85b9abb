import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { Card } from '@/components/view/Card';
import type { Navigation } from '@/core/navigation/navigation';
import { TYPE_DASHBOARD } from '@/storage/dashboard/DashboardAPI';
import { space } from '@/Themes/tokens';
import type { CardProps } from '../cards/card';
import { useFigures } from '../cards/useFigures';
import { codesWithin, type DashboardMenuRow } from './menu';

/** Those of the given codes that the menu offers. A reply without a row keeps the known ones. */
export const useOfferedCodes = (codes: readonly string[]) =>
  useFigures(TYPE_DASHBOARD.Menu, (rows: DashboardMenuRow[] | undefined) =>
    rows?.length ? codesWithin(rows[0]?.menuList, codes) : undefined,
  );

interface Props {
  navigation: Navigation;
  /** The cards by code, in the order in which they are shown. */
  cards: Record<string, ComponentType<CardProps>>;
}

/** The cards that the menu offers, one below the other. */
export function StackedSummary({ navigation, cards }: Props) {
  const { data: codes = [] } = useOfferedCodes(Object.keys(cards));
  return codes.map((code) => {
    const Shown = cards[code];
    return (
      <Card key={code} style={styles.box}>
        {Shown && <Shown navigation={navigation} typeDashboard={code} />}
      </Card>
    );
  });
}

const styles = StyleSheet.create({
  box: { margin: space.s, padding: 0, overflow: 'hidden' },
});
