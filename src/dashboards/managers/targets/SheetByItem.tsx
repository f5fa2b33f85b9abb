/*
 * Opens a sheet with the details that a target row carries as JSON. `showDetails` parses them
 * first and passes both the row and the parsed list as payload, so the sheet needs no request of
 * its own. The row gives the title and the totals, and the list below can be searched by `n1`.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SearchField } from '@/components/form/SearchField';
import { GroupedList } from '@/components/list/GroupedList';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Card } from '@/components/view/Card';
import { phrase } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import { Figure } from '../../parts/Figure';
import { DashboardHeaderStock } from './DashboardHeaderStock';
import { type DealerTargetRow, detailsOf, type TargetDetailRow } from './targets';

/**
 * The list is already parsed here, so the sheet never has to deal with unreadable JSON.
 */
interface Payload {
  itemSelect: DealerTargetRow;
  dataSheet: TargetDetailRow[];
}

/** The details behind the figures of a row. */
function SheetByItem({ payload: { itemSelect, dataSheet } }: SheetProps<Payload>) {
  const { height } = useWindowDimensions();
  const [search, setSearch] = useState('');
  // Totals may be texts or missing, so they are compared as numbers: null becomes 0 and undefined
  // becomes NaN, and neither is above 0. The number of employees is shown only beside a number of
  // stores, never alone.
  const { n2, titleStore, TotalStore, titleEmployee, TotalEmployee } = itemSelect;
  return (
    <>
      <SheetTitle>{n2 ?? ''}</SheetTitle>
      <View style={styles.top}>
        {Number(TotalStore) > 0 && (
          <View style={styles.totals}>
            <Figure isTile title={titleStore} value={TotalStore} />
            {Number(TotalEmployee) > 0 && <Figure isTile title={titleEmployee} value={TotalEmployee} />}
          </View>
        )}
        <SearchField placeholder="Tìm kiếm" value={search} onChange={setSearch} />
      </View>
      <GroupedList
        rows={dataSheet}
        search={search}
        searchIn={['n1']}
        renderRow={(row) => <DetailCard row={row} />}
        footer={<View style={{ height: height / 2 }} />}
      />
    </>
  );
}

/**
 * Registered once, when the module is loaded, so that `showDetails` can use it from any row.
 */
const show = registerSheet('sheetDetail', SheetByItem, { full: true });

/** Does nothing for a row whose details cannot be read. */
export function showDetails(itemSelect: DealerTargetRow) {
  const dataSheet = detailsOf(itemSelect);
  // An empty array is truthy, so a row with a readable but empty list still opens the sheet.
  if (dataSheet) void show({ itemSelect, dataSheet });
}

/**
 * The `!!` turns an empty text into false. React Native can't render a bare string outside a text
 * element, not even an empty one.
 */
const DetailCard = ({ row }: { row: TargetDetailRow }) => (
  <Card style={styles.card}>
    <AppText style={styles.name}>
      {phrase`${row.n1} - `}
      <AppText style={styles.code}>{row.c1}</AppText>
    </AppText>
    {!!row.s1 && <AppText style={styles.text}>{row.s1}</AppText>}
    {!!row.EmployeeName && <AppText style={styles.text}>{phrase`${row.EmployeeName}${row.EmployeeCode}`}</AppText>}
    <DashboardHeaderStock dataMain={row} />
  </Card>
);

const styles = StyleSheet.create({
  top: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.s },
  totals: { flexDirection: 'row', gap: space.s },
  card: { marginHorizontal: space.l, marginTop: space.m },
  name: { fontWeight: '700' },
  code: { fontWeight: '400', fontStyle: 'italic' },
  text: { fontSize: font.small },
});
