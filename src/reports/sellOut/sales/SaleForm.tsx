import { RecordPage } from '@/components/record/RecordPage';
import { isOwnBrand } from './fields';
import { SaleField } from './SaleField';
import { type SaleFormPlan, useSaleForm } from './useSaleForm';

/** Fields that sales of other brands do not have. */
const ofOwnBrand = ['products', 'price'];

/** One sale, in the fields that the server asks for. */
export function SaleForm(plan: SaleFormPlan) {
  const form = useSaleForm(plan);
  const { entry, catalogue } = form;
  return (
    <RecordPage form={form} title={entry.sellId ? 'Sửa số bán' : 'Nhập số bán'} savesBelow>
      {catalogue.fields
        .filter(({ key }) => isOwnBrand(entry) || !ofOwnBrand.includes(key))
        .map((field) => (
          <SaleField key={`${field.key} ${field.name}`} field={field} form={form} />
        ))}
    </RecordPage>
  );
}
