import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { Button } from '@/components/view/Button';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { EvidenceStrip } from '@/photos/evidence/EvidenceStrip';
import { useEvidence } from '@/photos/evidence/useEvidence';
import { newPhoto } from '@/storage/photos/newPhoto';
import { space } from '@/Themes/tokens';
import { ItemInput } from '../../kit/scan/ItemInput';
import { hasDetails, type Kind, kinds, nextStatus, typeOf } from './evidence';
import { type EvidenceSale, fieldsOf, type InfoField } from './evidenceSales';
import type { SaleProps } from './SaleCard';

/** The fields for the evidence of a sale: photos, details and marks. */
export function ControlActionData({ sale, entry, onEdit }: SaleProps) {
  const turned = (mark: 0 | 1 | undefined) => (mark ? 0 : 1);
  return (
    <View style={styles.panel}>
      {kinds.map((kind) => (
        // Notes the month of the sale, so that the next send includes its new photo.
        <KindPhotos key={kind} kind={kind} sale={sale} onAdd={() => onEdit({})} />
      ))}
      {isOn(sale.infoVerify) && <Details sale={sale} entry={entry} onEdit={onEdit} />}
      <View style={styles.marks}>
        <Button
          title={entry.statusVerify ?? 'Trạng thái'}
          kind="quiet"
          icon="sync"
          onPress={() => onEdit({ statusVerify: nextStatus(entry.statusVerify) })}
        />
        <Button
          title="Đơn đã huỷ"
          chosen={!!entry.isCancel}
          onPress={() => onEdit({ isCancel: turned(entry.isCancel) })}
        />
        <Button
          title="Không xác minh được"
          chosen={!!entry.isNotVerify}
          onPress={() => onEdit({ isNotVerify: turned(entry.isNotVerify) })}
        />
      </View>
    </View>
  );
}

const photosOfKind: Record<Kind, { title: string; asked?: keyof EvidenceSale }> = {
  VAT: { title: 'Hoá đơn VAT', asked: 'isImageVAT' },
  BILL: { title: 'Biên nhận', asked: 'isImageBill' },
  CRM: { title: 'CRM', asked: 'isImageCRM' },
  FSM: { title: 'FSM' },
};

interface KindProps {
  kind: Kind;
  sale: EvidenceSale;
  onAdd: () => void;
}

function KindPhotos({ kind, sale, onAdd }: KindProps) {
  const { title, asked } = photosOfKind[kind];
  const photoType = typeOf(kind, sale);
  const evidence = useEvidence({
    filter: { photoType, unsent: 'record' },
    newPhoto: () => {
      onAdd();
      return newPhoto({ shop: { shopId: sale.ShopId }, day: null, reportId: 0, photoType });
    },
  });
  const isAsked = asked && isOn(sale[asked]);
  return (
    // The strip reaches the edges of the card.
    <View style={styles.strip}>
      <EvidenceStrip
        title={isAsked ? `${title} *` : title}
        name={kind}
        photos={evidence.photos}
        columns={4}
        evidence={evidence}
        camera={isAsked ? 'tile' : undefined}
      />
    </View>
  );
}

const scanned = {
  IMEI: { isScanIMEI: true },
  BillCode: { isScanBarCode: true },
  QR: { isScanBarCode: true },
};

function Details({ sale, entry, onEdit }: SaleProps) {
  const { green } = useColors();
  const write = (text: string, code: string) => onEdit({ info: { ...entry.info, [code]: text } });
  return (
    <>
      <View style={styles.heading}>
        <AppText style={styles.title}>Thông tin xác minh</AppText>
        {hasDetails(sale, entry) && <Icon name="check" size={16} color={green} />}
      </View>
      {fieldsOf(sale).map(({ Code, Ref_Code, ItemName, IsRequired }: InfoField) => (
        <ItemInput
          key={Code}
          titleName={ItemName}
          isRequire={isOn(IsRequired)}
          typeFilter={Ref_Code}
          itemValue={entry.info?.[Ref_Code]}
          onChangeText={write}
          onReadScanCode={write}
          {...scanned[Ref_Code as keyof typeof scanned]}
        />
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  panel: { gap: space.s },
  strip: { marginHorizontal: -space.l },
  heading: { flexDirection: 'row', alignItems: 'center', gap: space.s },
  title: { fontWeight: '600' },
  marks: { flexDirection: 'row', flexWrap: 'wrap', gap: space.s },
});
