import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
import { FormGroup } from '@/components/form/FormGroup';
import { GroupedList } from '@/components/list/GroupedList';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import type { LevelItem } from '@/storage/sellOut/CategoryContext';
import { font, space, touch } from '@/Themes/tokens';
import { levels, useLevels } from './useLevels';

interface Props {
  /** The levels that are shown from the start. The others appear after a choice above them. */
  config: readonly { name: string }[];
  onProduct: (product: LevelItem) => void;
}

/** Lets the user find a product by its brand, category and further levels. */
export function CategoryControl({ config, onProduct }: Props) {
  const { height } = useWindowDimensions();
  const { grayLight, accent } = useColors();
  const { lists, chosen, choose } = useLevels(config);
  const [search, setSearch] = useState('');
  const products = lists.product ?? [];
  return (
    <View style={{ height: height * 0.6 }}>
      {levels.map((level) => {
        const items = level.key === 'product' ? [] : (lists[level.key] ?? []);
        const chips = items.map((item) => ({ ...item, id: item.code ?? '', name: item.name ?? '' }));
        const code = chosen[level.key]?.code;
        return (
          chips.length > 0 && (
            <View key={level.key}>
              <AppText style={styles.title}>{level.title}</AppText>
              <ChipBar chips={chips} chosen={code ? [code] : []} onPress={(item) => choose(level, item)} />
            </View>
          )
        );
      })}
      <View style={styles.search}>
        <FormGroup
          editable
          title={`Tổng số sản phẩm ${products.length}`}
          placeholder="Nhập sản phẩm cần tìm... "
          value={search}
          handleChangeForm={setSearch}
        />
      </View>
      <GroupedList
        rows={products}
        search={search}
        searchIn={['name']}
        extraData={chosen}
        renderRow={(product) => (
          <Press
            onPress={() => {
              choose(levels[5], product);
              onProduct(product);
            }}
            style={[styles.row, { borderColor: grayLight }]}
          >
            <AppText style={chosen.product?.code === product.code && { color: accent, fontWeight: '700' }}>
              {product.name}
            </AppText>
          </Press>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: font.small, fontWeight: '700', paddingHorizontal: space.l },
  search: { paddingHorizontal: space.l, paddingVertical: space.s },
  row: {
    minHeight: touch,
    justifyContent: 'center',
    paddingHorizontal: space.l,
    paddingVertical: space.s,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
