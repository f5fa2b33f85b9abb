import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { NumberField } from '@/components/number/NumberField';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { groupedBy } from '@/core/format/lists';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { KindOfDay } from '@/storage/posm/installation';
import { font, space } from '@/Themes/tokens';

interface Props {
  rows: readonly KindOfDay[];
  isOpen: boolean;
  onCount: (kind: KindOfDay, posmValue: number | null) => void;
}

/** The kinds of material by their groups, each with the pieces that are installed. */
export function KindTabs({ rows, isOpen, onCount }: Props) {
  const { light, surface, greylight } = useColors();
  const [index, setIndex] = useState(0);
  const groups = [...groupedBy(rows, 'groupName')].map(([name, kinds]) => ({
    key: String(name),
    title: name ?? '',
    kinds,
  }));
  if (!groups.length) return <EmptyState text="Không có vật liệu" />;
  return (
    <Tabs
      tabs={groups}
      index={index}
      onIndex={setIndex}
      renderPage={({ kinds }) => (
        <GroupedList
          rows={kinds}
          extraData={isOpen}
          footer={<AppText style={styles.end}>{kinds.length > 8 ? 'Đã xem hết' : ''}</AppText>}
          renderRow={(kind, place) => (
            <View style={[styles.row, { backgroundColor: light, borderColor: surface }]}>
              <View style={styles.texts}>
                <AppText style={styles.name}>{`${place + 1}. ${kind.itemNameVN || kind.itemName}`}</AppText>
                {!!kind.note && <AppText style={[styles.note, { color: greylight }]}>{kind.note}</AppText>}
              </View>
              <NumberField
                value={kind.posmValue}
                index={place}
                totalRow={kinds.length}
                placeholder="Số lượng lắp đặt"
                label={`Số lượng lắp đặt ${kind.itemNameVN || kind.itemName}`}
                maxLength={8}
                editable={isOpen}
                onChange={(value) => onCount(kind, value)}
                style={styles.count}
              />
            </View>
          )}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.m,
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: 1,
  },
  texts: { flex: 1 },
  name: { fontWeight: '600' },
  note: { fontSize: font.small, fontStyle: 'italic' },
  count: { width: 150, textAlign: 'right' },
  end: { padding: space.l, paddingBottom: 180, textAlign: 'center', fontSize: font.small },
});
