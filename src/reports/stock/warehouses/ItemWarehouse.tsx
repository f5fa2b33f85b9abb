import { StyleSheet, View } from 'react-native';
import { Pill } from '@/components/chips/Pill';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { font, space } from '@/Themes/tokens';
import type { WarehouseReportRow } from './rows';

interface Props {
  item: WarehouseReportRow;
  index: number;
  onChange: (item: WarehouseReportRow) => void;
}

/** A warehouse, with the choice of its role for the store. */
export function ItemWarehouse({ item, index, onChange }: Props) {
  const { light, surface, greylight } = useColors();
  const line = [styles.line, { color: greylight }];
  return (
    <View style={[styles.row, { backgroundColor: light, borderColor: surface }]}>
      <AppText style={styles.name}>{`${index + 1}. ${item.WareHouseName ?? ''}`}</AppText>
      <AppText style={line}>{`Mã kho: ${item.WareHouseCode ?? ''}`}</AppText>
      <AppText style={line}>{`ĐC: ${item.Address ?? ''}`}</AppText>
      <View style={styles.types}>
        {listIn<{ ItemName: string }>(item.WareHouseType)?.map(({ ItemName }) => {
          const isChosen = item.WareType === ItemName;
          return (
            <Pill
              key={ItemName}
              role="button"
              text={ItemName}
              chosen={isChosen}
              onPress={() => onChange({ ...item, WareType: isChosen ? null : ItemName })}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: space.l, paddingVertical: space.s, borderBottomWidth: 1 },
  name: { fontWeight: '700' },
  line: { fontSize: font.small },
  types: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: space.s },
});
