import { StyleSheet, View } from 'react-native';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import { kinds } from './rules';

function KindSheet({ payload: chosen, close }: SheetProps<number | null, number>) {
  return (
    <View style={styles.sheet}>
      <SheetTitle>Chọn loại khuyến mãi</SheetTitle>
      <View style={styles.kinds}>
        {kinds.map(({ id, name }) => (
          <Button key={id} title={name} chosen={id === chosen} onPress={() => close(id)} style={{ flex: 1 }} />
        ))}
      </View>
    </View>
  );
}

/** Resolves to the pressed kind, even if it was already chosen. */
export const askForKind = registerSheet('promotionKind', KindSheet);

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: space.l, paddingBottom: space.l },
  kinds: { flexDirection: 'row', gap: space.m },
});
