import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { groupedBy } from '@/core/format/lists';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { font, radius, space, touch } from '@/Themes/tokens';
import { TitledCard } from '../../parts/TitledCard';
import { DetailsModal } from './DetailsModal';
import { type IncentiveEmployeeRow, tilesOf } from './tables';

export interface Opened {
  row: IncentiveEmployeeRow;
  /** The members of the row that hold the details. */
  names: string[];
}

interface Props {
  dataKPI: IncentiveEmployeeRow[];
  /** Stands above. */
  children: ReactNode;
}

/** What each employee earns at each of their stores. */
export function IncentiveByEmployee({ dataKPI, children }: Props) {
  const [opened, setOpened] = useState<Opened>();
  const [isVisible, setVisible] = useState(false);
  const open = (next: Opened) => {
    setOpened(next);
    setVisible(true);
  };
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
        renderRow={(rows) => <Person rows={rows} onOpen={open} />}
      />
      <DetailsModal opened={opened} isVisible={isVisible} onClose={() => setVisible(false)} />
    </>
  );
}

function Person({ rows, onOpen }: { rows: IncentiveEmployeeRow[]; onOpen: (opened: Opened) => void }) {
  const [first] = rows;
  return (
    <TitledCard icon="user" title={`${first?.employeeName} - ${first?.employeeCode}`}>
      {!!first?.pG_Type && <AppText style={styles.type}>{`Type : ${first.pG_Type}`}</AppText>}
      {rows.map((row, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the rows stay as they came
        <Store key={place} row={row} onOpen={(names) => onOpen({ row, names })} />
      ))}
    </TitledCard>
  );
}

function Store({ row, onOpen }: { row: IncentiveEmployeeRow; onOpen: (names: string[]) => void }) {
  const colors = useColors();
  return (
    <View style={styles.store}>
      <View style={styles.line}>
        <Icon name="store" size={14} />
        <AppText style={styles.shop}>
          {`${row.shopName} - ${row.shopCode}`}
          {isOn(row.isFinal) && (
            <AppText style={[styles.shop, { color: readable(colors.info, colors.light) }]}> - Verify</AppText>
          )}
        </AppText>
      </View>
      <View style={styles.tiles}>
        {tilesOf(row).map(({ title, text, names }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the server's titles may repeat
          <Press key={place} onPress={() => onOpen(names)} style={[styles.tile, { backgroundColor: colors.surface }]}>
            <AppText style={styles.label}>{title}</AppText>
            <AppText style={styles.value}>{text}</AppText>
          </Press>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  type: { fontSize: font.small },
  store: { gap: space.s, paddingTop: space.s },
  shop: { flex: 1, fontSize: font.small },
  tiles: { flexDirection: 'row', gap: space.xs },
  tile: {
    flex: 1,
    minHeight: touch,
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: space.xs,
    padding: space.s,
    paddingHorizontal: space.xs,
    borderRadius: radius.s,
  },
  label: { fontSize: font.small, textAlign: 'center' },
  value: { fontSize: font.small, fontWeight: '700', textAlign: 'center' },
});
