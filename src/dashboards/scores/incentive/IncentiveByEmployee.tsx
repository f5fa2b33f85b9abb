/*
 * Lists employees as cards with their stores, and opens the details behind a tapped tile. The flat
 * rows are grouped by employee, and each row of a person is drawn as one store, whose tiles are
 * derived from the row itself. A tap hands the tile's member names upwards, the row is added on
 * the way, and the pair becomes the opened state. The details are then read from that same row.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { groupedBy } from '@/core/format/lists';
import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { font, space, touch } from '@/Themes/tokens';
import { DetailsWindow } from '../../parts/DetailsWindow';
import { Figure } from '../../parts/Figure';
import { TitledCard } from '../../parts/TitledCard';
import { Details } from './Details';
import { detailsOf, type IncentiveEmployeeRow, tilesOf } from './tables';

/**
 * The names mean something only together with their row, because `detailsOf` looks them up as
 * members of it.
 */
interface Opened {
  row: IncentiveEmployeeRow;
  /** The members of the row that hold the details. */
  names: string[];
}

interface Props {
  dataKPI: IncentiveEmployeeRow[];
  /** Shown above the list. */
  children: ReactNode;
}

/** What each employee earns at each of their stores. */
export function IncentiveByEmployee({ dataKPI, children }: Props) {
  // Undefined means that no details are open; closing the window sets it back to that.
  const [opened, setOpened] = useState<Opened>();
  // An id may be a number or a text. As texts, 7 and "7" are the same person. The rows are copied,
  // so `dataKPI` itself stays unchanged.
  const people = groupedBy(
    dataKPI.map((row) => ({ ...row, employeeId: String(row.employeeId) })),
    'employeeId',
  );
  return (
    <>
      <GroupedList
        rows={[...people.values()]}
        empty=""
        header={<View>{children}</View>}
        renderRow={(rows) => <Person rows={rows} onOpen={setOpened} />}
      />
      <DetailsWindow
        of={opened}
        title={({ row }) => row.employeeName || 'Incentive nhân viên'}
        onClose={() => setOpened(undefined)}
      >
        {({ row, names }) => <Details groups={detailsOf(row, names)} />}
      </DetailsWindow>
    </>
  );
}

function Person({ rows, onOpen }: { rows: IncentiveEmployeeRow[]; onOpen: (opened: Opened) => void }) {
  // The first row speaks for the person: a name, code or type that differs in a later row is not
  // shown.
  const [first] = rows;
  return (
    <TitledCard icon="user" title={phrase`${first?.employeeName} - ${first?.employeeCode}`}>
      {!!first?.pG_Type && <AppText style={styles.type}>{`Type : ${first.pG_Type}`}</AppText>}
      {rows.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the order of the rows does not change
        <Store key={index} row={row} onOpen={(names) => onOpen({ row, names })} />
      ))}
    </TitledCard>
  );
}

/**
 * Passes on only the names of the tapped tile: one whose `group` is ["a","b"] calls `onOpen` with
 * these two. A tile without a group passes an empty list, for which `detailsOf` returns no groups.
 */
function Store({ row, onOpen }: { row: IncentiveEmployeeRow; onOpen: (names: string[]) => void }) {
  const colors = useColors();
  return (
    <View style={styles.store}>
      <View style={styles.line}>
        <Icon name="store" size={14} />
        <AppText style={styles.shop}>
          {phrase`${row.shopName} - ${row.shopCode}`}
          {isOn(row.isFinal) && (
            <AppText style={[styles.shop, { color: readable(colors.info, colors.light) }]}> - Verify</AppText>
          )}
        </AppText>
      </View>
      <View style={styles.tiles}>
        {tilesOf(row).map(({ title, text, names }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the server's titles may repeat
          <Figure isTile key={index} title={title} value={text} onPress={() => onOpen(names)} style={styles.tile} />
        ))}
      </View>
    </View>
  );
}

/**
 * The minimum height keeps a tile easy to hit although its texts may be small.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  type: { fontSize: font.small },
  store: { gap: space.s, paddingTop: space.s },
  shop: { flex: 1, fontSize: font.small },
  tiles: { flexDirection: 'row', gap: space.xs },
  tile: { minHeight: touch },
});
