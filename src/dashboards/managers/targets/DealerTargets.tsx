/*
 * Lists target rows as cards below the overall figures, with a search field on top. The search
 * text both filters the rows and decides how they are grouped. Pressing a card hands its row to
 * `showDetails`, which opens the sheet with the details.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { SearchLine } from '../../parts/SearchLine';
import { DashboardHeaderStock } from './DashboardHeaderStock';
import { showDetails } from './SheetByItem';
import type { DealerTargetRow, Targets } from './targets';

interface Props {
  targets: Targets;
  reload: () => void;
}

/** The targets in groups with headings. Once the user has searched, the groups are the dealers. */
export function DealerTargets({ targets: { total, rows }, reload }: Props) {
  // Sizes the empty footer, which lets the last cards scroll well up the screen: a window 800 high
  // gets a footer of 560.
  const { height } = useWindowDimensions();
  // Undefined means that the user has not typed yet, and the rows are grouped by `g1`. After the
  // first change it is a string, and even an empty one keeps the grouping by `DealerId`. For this
  // reason the field gets `search ?? ''`, but the comparison is with undefined.
  const [search, setSearch] = useState<string>();
  return (
    <>
      <SearchLine placeholder="Tìm kiếm" value={search ?? ''} onChange={setSearch} />
      <GroupedList
        rows={rows}
        levels={[{ by: search === undefined ? 'g1' : 'DealerId', title: ({ n1 }) => n1 ?? '' }]}
        search={search}
        searchIn={['c1', 'n1', 'n2']}
        onRefresh={reload}
        header={
          total && (
            <View style={styles.total}>
              <DashboardHeaderStock dataMain={total} />
            </View>
          )
        }
        renderRow={(row) => <TargetCard row={row} />}
        footer={<View style={{ height: height * 0.7 }} />}
      />
    </>
  );
}

/**
 * The same row feeds the card and the sheet: the card shows its summary figures, and `showDetails`
 * reads the JSON that it carries.
 */
function TargetCard({ row }: { row: DealerTargetRow }) {
  const { greylight } = useColors();
  return (
    <Card onPress={() => showDetails(row)} style={styles.card}>
      <View style={styles.head}>
        <AppText style={styles.name}>{row.n2}</AppText>
        <AppText style={[styles.stores, { color: greylight }]}>{phrase`${row.titleStore}${row.TotalStore}`}</AppText>
      </View>
      <DashboardHeaderStock dataMain={row} />
    </Card>
  );
}

const styles = StyleSheet.create({
  total: { gap: space.s, paddingHorizontal: space.l, paddingVertical: space.s },
  card: { marginHorizontal: space.l, marginVertical: space.s },
  head: { flexDirection: 'row', gap: space.s },
  name: { flex: 3, fontWeight: '700' },
  stores: { flex: 2, fontSize: font.small, textAlign: 'right' },
});
