import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Card } from '@/components/view/Card';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { readable } from '@/core/view/readable';
import { namedColor } from '@/Themes/palettes';
import { font, space } from '@/Themes/tokens';
import { ItemInput } from '../../kit/scan/ItemInput';
import { ControlActionData } from './ControlActionData';
import type { Entry } from './evidence';
import type { EvidenceSale } from './evidenceSales';

export interface SaleProps {
  sale: EvidenceSale;
  entry: Entry;
  onEdit: (changes: Entry) => void;
}

/** A sale with the fields that the server asks for. */
export function SaleCard({ sale, entry, onEdit }: SaleProps) {
  const isOpen = isOn(sale.isLockEvident, 0);
  return (
    <View style={styles.sale}>
      {isOn(sale.billCodeFilter) && (
        <ItemInput
          titleName="Mã tra cứu"
          isRequire
          typeFilter="billCodeFilter"
          placeholder="Nhập mã tra cứu biên nhận (bắt buộc nhập tối thiểu 1 kí tự)"
          itemValue={entry.billCodeFilter ?? sale.BillCodeFilterName}
          editable={isOpen}
          onChangeText={(billCodeFilter) => onEdit({ billCodeFilter })}
        />
      )}
      {isOn(sale.isBillFromLink) && (
        <ItemInput
          titleName="Link hoá đơn"
          isRequire
          typeFilter="billFromLink"
          placeholder="Nhập đường dẫn hoá đơn"
          itemValue={entry.billFromLink ?? sale.BillFromLink}
          editable={isOpen}
          onChangeText={(billFromLink) => onEdit({ billFromLink })}
        />
      )}
      <Status sale={sale} />
      <Card>
        <Facts sale={sale} />
        <FormGroup
          nonBorder
          multiline
          useClearAndroid={false}
          editable={isOpen}
          placeholder="Ghi chú (Nếu có)"
          value={entry.note ?? sale.note}
          handleChangeForm={(note) => onEdit({ note })}
        />
        {isOpen && <ControlActionData sale={sale} entry={entry} onEdit={onEdit} />}
      </Card>
    </View>
  );
}

function Status({ sale: { statusEvident, colorStatus } }: Pick<SaleProps, 'sale'>) {
  const colors = useColors();
  if (!statusEvident) return null;
  const color = namedColor(colorStatus, colors) ?? colors.dark;
  return <AppText style={{ color: readable(color, colors.light) }}>{`Trạng thái: ${statusEvident}`}</AppText>;
}

const Facts = ({ sale }: Pick<SaleProps, 'sale'>) => (
  <>
    <AppText style={styles.store}>{`${sale.SaleId}. Cửa hàng: ${sale.ShopName ?? ''}`}</AppText>
    <AppText style={styles.line}>{`Đc: ${sale.AddressName ?? ''}`}</AppText>
    <Divider />
    <AppText style={styles.line}>{`Sản phẩm: ${sale.ProductName ?? ''}`}</AppText>
    <AppText style={styles.line}>{`Số lượng: ${sale.Quantity ?? ''}`}</AppText>
    <AppText style={styles.line}>{`Khách hàng: ${sale.CustomerName ?? ''}`}</AppText>
    <AppText style={styles.line}>{`Đc: ${sale.CustomerAddress ?? ''}`}</AppText>
    <AppText style={styles.line}>{`SĐT: ${sale.CustomerPhone ?? ''}`}</AppText>
  </>
);

function Divider() {
  const { grayLight } = useColors();
  return <View style={{ height: 1, backgroundColor: grayLight }} />;
}

const styles = StyleSheet.create({
  sale: { marginHorizontal: space.l, marginBottom: space.l, gap: space.s },
  store: { fontWeight: '700' },
  line: { fontSize: font.small },
});
