import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { NumberField } from '@/components/number/NumberField';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { phrase } from '@/core/format/text';
import { ToastError } from '@/core/overlay/toasts';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import type { StockItem } from './StockTile';

interface Payload {
  item: StockItem;
  onChange: (damaged: number | '') => void;
}

/** How many pieces of a material came to the warehouse damaged. */
function DamageSheet({ payload: { item, onChange } }: SheetProps<Payload>) {
  const { POPName, Quantity, DamagedShipping } = item;
  const [damaged, setDamaged] = useState(Number(item.DamagedInWarehouse) || null);
  const enter = (count: number | null) => {
    if (Number(count) > Number(Quantity)) {
      return ToastError('Số lượng hư hỏng không được lớn hơn số lượng trong kho đang có', '', 'top');
    }
    setDamaged(count || null);
    onChange(count || '');
  };
  return (
    <View style={styles.sheet}>
      <SheetTitle>{POPName}</SheetTitle>
      <AppText>{phrase`Số lượng trong kho ${Quantity}`}</AppText>
      <AppText>{`Hư hỏng khi vận chuyển ${DamagedShipping ?? 0}`}</AppText>
      <AppText style={styles.label}>Số lượng hư hỏng khi nhập kho</AppText>
      <NumberField
        value={damaged}
        onChange={enter}
        placeholder="Số lượng"
        label="Số lượng hư hỏng khi nhập kho"
        style={styles.field}
      />
    </View>
  );
}

export const enterDamage = registerSheet('popDamage', DamageSheet);

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', gap: space.s, paddingHorizontal: space.l, paddingBottom: space.xl },
  label: { fontWeight: '700', paddingTop: space.s },
  field: { width: 160, textAlign: 'center' },
});
