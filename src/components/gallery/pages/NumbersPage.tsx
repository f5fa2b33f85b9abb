import { FlashList } from '@shopify/flash-list';
import { useState } from 'react';
import { View } from 'react-native';
import { NumberField } from '@/components/number/NumberField';
import { NumPad_V2 } from '@/components/number/NumPad_V2';
import type { AmountRule } from '@/components/number/rules';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';

interface Row {
  id: number;
  count: number | null;
  price: number | null;
  refused?: boolean;
}

const priceRule: AmountRule = {
  min: 1000,
  step: 1000,
  texts: { low: { text: 'Nhập số tiền không được nhỏ hơn 1000!' }, odd: { text: 'Nhập số tiền không được lẻ!' } },
};

const start: Row[] = Array.from({ length: 60 }, (_, id) => ({ id, count: id % 3 ? null : id, price: null }));

/** The submit key goes from count to count down the list. */
export function NumbersPage() {
  const { light, surface } = useColors();
  const [rows, setRows] = useState(start);
  const change = (id: number, part: Partial<Row>) =>
    setRows((old) => old.map((row) => (row.id === id ? { ...row, ...part } : row)));
  return (
    <FlashList
      data={rows}
      keyExtractor={(row) => String(row.id)}
      keyboardShouldPersistTaps="handled"
      renderItem={({ item, index }) => (
        <View
          style={{ padding: space.m, gap: space.s, backgroundColor: light, borderBottomWidth: 1, borderColor: surface }}
        >
          <AppText>{`${index + 1}. Tivi QLED ${43 + index} inch`}</AppText>
          <View style={{ flexDirection: 'row', gap: space.m }}>
            <NumPad_V2
              item={item}
              value={item.count}
              index={index}
              totalRow={rows.length}
              placeholderText="SL"
              upload={index === 1}
              handerNumberChange={({ id }, count) => change(id, { count })}
              containerStyle={{ flex: 1 }}
              inputStyle={{ backgroundColor: surface }}
            />
            <NumberField
              value={item.price}
              placeholder="Giá"
              keepZero={false}
              rule={priceRule}
              isWrong={item.refused}
              onChange={(price) => change(item.id, { price })}
              onLeave={(_, refused) => change(item.id, { refused })}
              style={{ flex: 1 }}
            />
          </View>
        </View>
      )}
    />
  );
}
