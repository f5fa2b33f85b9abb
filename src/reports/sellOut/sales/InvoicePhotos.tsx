import { View } from 'react-native';
import { pickOne } from '@/components/pick/PickSheet';
import { useAppState } from '@/core/state/store';
import { ChoiceBox } from '@/inputs/ChoiceBox';
import { EvidenceStrip } from '@/photos/evidence/EvidenceStrip';
import { useEvidence } from '@/photos/evidence/useEvidence';
import { addPhotos } from '@/photos/ownPhotos';
import { viewPhotos } from '@/photos/viewer/viewPhotos';
import { inSeconds, newPhoto } from '@/storage/photos/newPhoto';
import { space } from '@/Themes/tokens';
import type { FieldProps } from './SaleField';
import type { SaleFormState } from './useSaleForm';

/** The photos of the sale's invoice, which are sent with the report. */
function useInvoice({ visit, entry }: SaleFormState) {
  const shop = useAppState((state) => state.shopinfo) ?? {};
  const { shopId, workDate: day, reportId } = visit;
  const guid = entry.guiId;
  const photo = () => newPhoto({ shop, day, reportId, photoType: 'SELLOUT_INVOICE', guid, pickedAs: inSeconds });
  const evidence = useEvidence({
    filter: { guid, shopId, verification: false },
    newPhoto: photo,
    closesAfterCamera: true,
  });
  return { ...evidence, photo };
}

export function InvoicePhotos({ field, form }: FieldProps) {
  const invoice = useInvoice(form);
  return (
    <View style={{ marginHorizontal: -space.l }}>
      <EvidenceStrip
        title={field.name}
        columns={4}
        photos={invoice.photos}
        evidence={form.isOpen ? invoice : undefined}
      />
    </View>
  );
}

/** Like `InvoicePhotos`, but as a field that opens a list of actions. */
export function InvoiceActions({ field, form }: FieldProps) {
  const { photos, photo, add } = useInvoice(form);
  const { name, choices } = field;
  const choose = async () => {
    if (!choices) return add();
    const rows = choices as { id: number; name: string }[];
    const action = await pickOne({ title: name, rows, id: 'id', name: 'name', numbering: '. ' });
    if (action?.id === 1) await addPhotos('camera', photo());
    else if (action?.id === 2) await viewPhotos(photos);
    else if (action) await addPhotos('library', photo());
  };
  return (
    <ChoiceBox
      label={field.name}
      isRequired={field.required === 1}
      icon="camera"
      value={`${photos.length} hình`}
      isOpen={form.isOpen}
      onPress={choose}
    />
  );
}
