import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GroupedList } from '@/components/list/GroupedList';
import { NumberField } from '@/components/number/NumberField';
import { Tabs } from '@/components/tabs/Tabs';
import { EmptyState } from '@/components/view/EmptyState';
import { ListRow } from '@/components/view/ListRow';
import { groupedBy } from '@/core/format/lists';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import type { KindOfDay } from '@/storage/materials/installation';
import { font, space } from '@/Themes/tokens';

interface Props {
  rows: readonly KindOfDay[];
  isOpen: boolean;
  onCount: (kind: KindOfDay, posmValue: number | null) => void;
}

/** The kinds of material by their groups, each with the pieces that are installed. */
export function KindTabs({ rows, isOpen, onCount }: Props) {
  const { greylight } = useColors();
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
          renderRow={(kind, index) => (
            <ListRow>
              <View style={styles.texts}>
                <AppText style={styles.name}>{phrase`${index + 1}. ${kind.itemNameVN || kind.itemName}`}</AppText>
                {!!kind.note && <AppText style={[styles.note, { color: greylight }]}>{kind.note}</AppText>}
              </View>
              <NumberField
                value={kind.posmValue}
                index={index}
                totalRow={kinds.length}
                placeholder="Số lượng lắp đặt"
                label={phrase`Số lượng lắp đặt ${kind.itemNameVN || kind.itemName}`}
                maxLength={9}
                editable={isOpen}
                onChange={(value) => onCount(kind, value)}
                style={styles.count}
              />
            </ListRow>
          )}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1 },
  name: { fontWeight: '600' },
  note: { fontSize: font.small, fontStyle: 'italic' },
  count: { width: 150, textAlign: 'right', paddingRight: space.m },
  end: { padding: space.l, paddingBottom: 180, textAlign: 'center', fontSize: font.small },
});
