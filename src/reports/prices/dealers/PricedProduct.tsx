import { StyleSheet } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { Icon } from '@/components/icon/Icon';
import { phrase } from '@/core/format/text';
import { useColors } from '@/core/state/store';
import { Press } from '@/core/view/Press';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { getMasterlist } from '@/storage/queries/masterLists';
import { space, touch } from '@/Themes/tokens';
import { showFormNote } from '../../kit/notes/FormNote';
import { ProductCard } from '../../kit/productForm/ProductCard';
import { useRowForm } from '../../kit/productForm/rowForm';
import { inputRule } from '../../kit/rules/fields';
import type { PriceNote, PriceRow, Sheet } from './sheet';

interface Props {
  row: PriceRow;
  index: number;
  sheet: Pick<Sheet, 'inputs' | 'notes'>;
}

/** A product with the numbers and notes that its chain asks for. */
export function PricedProduct({ row, index, sheet: { inputs, notes } }: Props) {
  const { onChange } = useRowForm();
  const choose = () => onChange(row, { isCheck: row.isCheck === 1 ? 0 : 1 });
  return (
    <ProductCard
      row={row}
      index={index}
      fields={inputs}
      ruleOf={inputRule}
      beside={<ChoiceBox name={row.productName} isChosen={row.isCheck === 1} onPress={choose} />}
    >
      {notes.map((note) => (
        <NoteField key={note.noteType} row={row} note={note} />
      ))}
    </ProductCard>
  );
}

/** A note. With "selectText", a sheet offers the texts of the master list that is named like the note. */
function NoteField({ row, note: { noteType, name, typeValue } }: { row: PriceRow; note: PriceNote }) {
  const { onChange, canEdit } = useRowForm();
  const text = (row as object as Record<string, string | null>)[noteType];
  const label = phrase`${name} ${row.productName}`;
  const write = (next: string) => onChange(row, { [noteType]: next });
  const choose = async () => {
    const choices = (await getMasterlist(noteType)).map((one) => one.name ?? '');
    void showFormNote({ text, choices, placeholder: 'Nhập ghi chú...', onChange: write });
  };
  return typeValue === 'selectText' ? (
    <Labelled name={noteType} answer={text}>
      <ChosenField label={label} text={text} hint={name} isOpen={canEdit(row)} onPress={choose} />
    </Labelled>
  ) : (
    <FormGroup
      name={noteType}
      label={label}
      multiline
      selectTextOnFocus
      iconName="comment-alt"
      placeholder="Nhập ghi chú..."
      editable={canEdit(row)}
      value={text ?? ''}
      handleChangeForm={write}
    />
  );
}

interface BoxProps {
  name: string | null;
  isChosen: boolean;
  onPress: () => void;
}

function ChoiceBox({ name, isChosen, onPress }: BoxProps) {
  const { accent, greylight } = useColors();
  return (
    <Press
      role="checkbox"
      aria-checked={isChosen}
      aria-label={phrase`Chọn ${name}`}
      onPress={onPress}
      style={styles.box}
    >
      <Icon
        type="ionicon"
        name={isChosen ? 'checkbox' : 'square-outline'}
        size={24}
        color={isChosen ? accent : greylight}
      />
    </Press>
  );
}

const styles = StyleSheet.create({
  box: { minWidth: touch, minHeight: touch, alignItems: 'flex-end', justifyContent: 'center', paddingLeft: space.s },
});
