import { StyleSheet } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace } from '@/components/form/fault';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { Button } from '@/components/view/Button';
import { Page } from '@/components/view/Page';
import { useBackButton } from '@/core/events/hooks';
import { space } from '@/Themes/tokens';
import { isOwnBrand } from './fields';
import { SaleField } from './SaleField';
import { type SaleFormPlan, useSaleForm } from './useSaleForm';

/** Sales of other brands name neither. */
const ofOwnBrand = ['products', 'price'];

/** One sale, in the fields that the server asks for. */
export function SaleForm(plan: SaleFormPlan) {
  const form = useSaleForm(plan);
  const { entry, catalogue, busy, save, leave } = form;
  useBackButton(() => {
    void leave();
    return true;
  });
  return (
    <Page>
      <HeaderCustom title={entry.sellId ? 'Sửa số bán' : 'Nhập số bán'} leftFunc={() => void leave()} />
      <FaultPlace value={form.fault}>
        <FormScroll contentContainerStyle={styles.fields}>
          {catalogue.fields
            .filter(({ key }) => isOwnBrand(entry) || !ofOwnBrand.includes(key))
            .map((field) => (
              <SaleField key={`${field.key} ${field.name}`} field={field} form={form} />
            ))}
        </FormScroll>
      </FaultPlace>
      <Button title="Lưu" icon="save" busy={busy} onPress={save} style={styles.save} />
    </Page>
  );
}

const styles = StyleSheet.create({
  fields: { gap: space.l, padding: space.l, paddingBottom: space.xxl },
  save: { marginHorizontal: space.l, marginVertical: space.s },
});
