/*
 * Puts a list of 500 prices above a short form and checks both when the button is pressed. One
 * form object holds every value, and each edit replaces it through change. The press hands the
 * checks, that object and showPlace to runChecks; the fault from the same useFault call goes to
 * the fields through FaultPlace. A check points at a field by name, so its field text must equal
 * the name prop of the input.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import { FormGroup } from '@/components/form/FormGroup';
import { FormScroll } from '@/components/form/FormScroll';
import { FaultPlace, useFault } from '@/components/form/fault';
import { GroupedList } from '@/components/list/GroupedList';
import { NumberField } from '@/components/number/NumberField';
import { Button } from '@/components/view/Button';
import { type Check, runChecks } from '@/core/checks/checks';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';

/**
 * A null price is an empty field. For note and crowd, empty text has that meaning.
 */
interface Form {
  rows: { id: number; price: number | null }[];
  note: string;
  crowd: string;
}

/**
 * Ids 169 and 339 have remainder 169, so Tivi 170 and Tivi 340 start without a price, both far
 * down the list.
 */
const start: Form = {
  rows: Array.from({ length: 500 }, (_, id) => ({ id, price: id % 170 === 169 ? null : 1000 })),
  note: '',
  crowd: '',
};

/**
 * Reports the first row without a price, at the start Tivi 170, and returns undefined when there
 * is none. A price of 0 counts as missing, just like null. The place needs the row as well as the
 * field, because all rows share the field name "price".
 */
const hasPrices: Check<Form> = ({ rows }) => {
  const row = rows.find(({ price }) => !price);
  return row && { text: `Chưa nhập giá của Tivi ${row.id + 1}`, by: 'toast', at: { row, field: 'price' } };
};
const hasCrowd: Check<Form> = ({ crowd }) =>
  !crowd && { text: 'Chưa chọn lượng khách', by: 'toast', at: { field: 'crowd' } };
const hasNote: Check<Form> = ({ note }) => !note && { text: 'Chưa nhập ghi chú', by: 'toast', at: { field: 'note' } };

/** A refusal takes the user to the missing value, in a long list as well as in a form. */
export function FaultPage() {
  const [form, setForm] = useState(start);
  const [fault, showPlace] = useFault();
  // Merges into the form of the current render, so values that change together must go in one
  // call; a second call in the same event would start from the old form.
  const change = (part: Partial<Form>) => setForm({ ...form, ...part });
  // Builds a new object for the edited row and keeps the others by reference. The new row lists
  // its fields by hand, so a field added to Form's rows must be added here.
  const setPrice = (id: number, price: number | null) =>
    change({ rows: form.rows.map((row) => (row.id === id ? { id, price } : row)) });
  return (
    <FaultPlace value={fault}>
      <Button title="Gửi" onPress={() => runChecks([hasPrices, hasNote, hasCrowd], form, { showPlace })} />
      <View style={styles.half}>
        <GroupedList
          rows={form.rows}
          id="id"
          renderRow={({ id, price }, index) => (
            <View style={styles.row}>
              <AppText style={{ flex: 1 }}>{`Tivi ${id + 1}`}</AppText>
              <NumberField
                name="price"
                label={`Giá Tivi ${id + 1}`}
                value={price}
                index={index}
                totalRow={form.rows.length}
                onChange={(next) => setPrice(id, next)}
              />
            </View>
          )}
        />
      </View>
      <View style={styles.half}>
        <FormScroll contentContainerStyle={styles.form}>
          <MutipleItemSelected
            name="crowd"
            titleName="Lượng khách"
            dataItems={['Vắng khách', 'Đông khách'].map((itemName, code) => ({ code, itemName }))}
            defaultValue={form.crowd}
            onItemChoose={({ itemName }) => change({ crowd: itemName })}
          />
          <FormGroup
            name="note"
            title="Ghi chú"
            editable
            multiline
            value={form.note}
            handleChangeForm={(note) => change({ note })}
          />
        </FormScroll>
      </View>
    </FaultPlace>
  );
}

/**
 * The two halves share the height equally. The wide gap pushes the form's two fields apart, which
 * makes the form longer to scroll.
 */
const styles = StyleSheet.create({
  half: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', padding: space.s, paddingHorizontal: space.l },
  form: { padding: space.l, gap: 240 },
});
