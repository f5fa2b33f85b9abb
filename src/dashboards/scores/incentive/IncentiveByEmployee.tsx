import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Card } from '@/components/view/Card';
import { groupedBy } from '@/core/format/lists';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { readable } from '@/core/view/readable';
import { font, radius, space, touch } from '@/Themes/tokens';
import { DetailsModal } from './DetailsModal';
import { type IncentiveEmployeeRow, tilesOf } from './tables';

export interface Opened {
  row: IncentiveEmployeeRow;
  /** The members of the row that hold the details. */
  names: string[];
}

/** What each employee earns at each of their stores. */
export function IncentiveByEmployee({ dataKPI }: { dataKPI: IncentiveEmployeeRow[] }) {
  const [opened, setOpened] = useState<Opened>();
  const [isVisible, setVisible] = useState(false);
  const open = (next: Opened) => {
    setOpened(next);
    setVisible(true);
  };
  const people = groupedBy(
    dataKPI.map((row) => ({ ...row, person: String(row.employeeId) })),
    'person',
  );
  return (
    <>
      {[...people].map(
        ([id, [first, ...others]]) =>
          first && (
            <Card key={id}>
              <Line icon="user" text={`${first.employeeName} - ${first.employeeCode}`} />
              {!!first.pG_Type && <AppText style={styles.type}>{`Type : ${first.pG_Type}`}</AppText>}
              {[first, ...others].map((row, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: the rows stay as they came
                <Store key={place} row={row} onOpen={(names) => open({ row, names })} />
              ))}
            </Card>
          ),
      )}
      <DetailsModal opened={opened} isVisible={isVisible} onClose={() => setVisible(false)} />
    </>
  );
}

const Line = ({ icon, text }: { icon: string; text: string }) => (
  <View style={styles.line}>
    <Icon name={icon} size={16} />
    <AppText style={styles.name}>{text}</AppText>
  </View>
);

function Store({ row, onOpen }: { row: IncentiveEmployeeRow; onOpen: (names: string[]) => void }) {
  const colors = useColors();
  return (
    <View style={styles.store}>
      <View style={styles.line}>
        <Icon name="store" size={14} />
        <AppText style={styles.shop}>
          {`${row.shopName} - ${row.shopCode}`}
          {isOn(row.isFinal) && <AppText style={{ color: readable(colors.info, colors.light) }}> - Verify</AppText>}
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
  name: { flex: 1, fontWeight: '700' },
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
