import { phrase } from '@/core/format/text';
import { PhotoButtons } from '@/photos/buttons/PhotoButtons';
import { enteredValue } from '@/storage/visitRows/entered';
import { ItemInput } from '../../kit/scan/ItemInput';
import type { CardProps } from './ItemCard';
import { entryOf } from './rows';

/** What shows that an item is there: its serial, count or fault, and photos. */
export function ItemProof({ row, programme, isOpen, onChange }: CardProps) {
  const { asks, displayRef, itemId } = row;
  const isThere = row.kpi3 === 1;
  const isProduct = displayRef === 'PRODUCT';
  const isCounted = Number(asks?.kpi3) > 1;
  const hint = isProduct ? 'Vui lòng nhập IMEI' : isCounted ? 'Vui lòng nhập số lượng' : undefined;
  const hasPhotos = Number(asks?.kpi7) === 1 && (Number(asks?.kpi1) > 0 || Number(asks?.kpi2) > 0);
  // An added item may already have the field for it: that of the items in its group.
  const hasField = Number(asks?.kpi2) > 0 && !Number(asks?.kpi3);
  const change = (text: string) => onChange(row, { kpi2: entryOf(text) });
  return (
    <>
      {isThere && !hasField && (
        <ItemInput
          titleName={enteredValue(asks?.kpi2Holder) ?? hint}
          itemValue={row.kpi2}
          keyboardType={displayRef === 'POSM' && isCounted ? 'numeric' : 'default'}
          editable={isOpen}
          isScanIMEI={isProduct}
          onChangeText={change}
          onReadScanCode={change}
        />
      )}
      {(isThere || hasPhotos) && (
        <PhotoButtons
          keyGroup={`Audit_${programme.id}_${displayRef}`}
          keyValue={itemId}
          keyName={phrase`${programme.name}_${displayRef}_${row.name}`}
          isOpen={isOpen}
        />
      )}
    </>
  );
}
