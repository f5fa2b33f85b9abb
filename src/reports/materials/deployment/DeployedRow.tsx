import { NumberField } from '@/components/number/NumberField';
import { phrase } from '@/core/format/text';
import { AppText } from '@/core/view/AppText';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import type { StoreMaterial } from '@/storage/materials/materials';
import { MaterialRow } from '../stock/MaterialRow';

/** The texts that differ between the reports. */
export interface Words {
  reason: string;
  quantity: string;
  /** Called if more is entered than the employee has. */
  refuse: (stock: number) => void;
}

interface Props {
  item: StoreMaterial;
  title: string | null;
  /** The text about the employee's own stock. */
  stock: string | false;
  /** The employee's own stock, shown on the picture. */
  count?: number | null;
  quantity: number | null;
  reason: string | null | undefined;
  words: Words;
  isOpen: boolean;
  index: number;
  totalRow: number;
  onQuantity: (quantity: number | null) => void;
  onReason: () => void;
}

/** A material, with the number of pieces that a store gets from the employee's own stock, and the reason. */
export function DeployedRow(props: Props) {
  const { item, title, stock, count, quantity, reason, words, isOpen, index, totalRow, onQuantity, onReason } = props;
  const own = item.quantityMyHouse ?? 0;
  return (
    <MaterialRow image={item.image} count={count} title={title}>
      {!!stock && <AppText>{stock}</AppText>}
      <Labelled name="reasonId" answer={reason}>
        <ChosenField
          label={phrase`Lý do ${item.popName}`}
          text={reason}
          hint={words.reason}
          isOpen={isOpen}
          onPress={onReason}
        />
      </Labelled>
      <NumberField
        name="quantity"
        value={quantity}
        index={index}
        totalRow={totalRow}
        placeholder={words.quantity}
        label={phrase`Số lượng ${item.popName}`}
        editable={isOpen}
        onChange={(entered) => (Number(entered) > own ? words.refuse(own) : onQuantity(entered))}
      />
    </MaterialRow>
  );
}
