import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormScroll } from '@/components/form/FormScroll';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import type { ModelInput } from '../inputs';
import { NumberKeys } from '../keypad/NumberKeys';
import type { Places } from '../useModels';
import { ModelPlace } from './ModelPlace';
import type { NewModel } from './newModel';
import { isComplete, saveNew } from './saving';
import { useNewModel } from './useNewModel';

interface Adding {
  /** The name of the draft that holds the model until it is added. */
  draft: string;
  places: Places;
  inputs: readonly ModelInput[];
  add: (model: NewModel) => Promise<boolean | undefined>;
}

function InputNewProduct({ payload: { draft, places }, close }: SheetProps<Adding>) {
  const { model, change } = useNewModel(draft);
  return (
    // The sheet itself rises above the keyboard. If the form scrolled, too, the field would go out of view.
    <FormScroll enabled={false} contentContainerStyle={styles.sheet}>
      <ModelPlace model={model} places={places} onChange={change} />
      <Button title="Tiếp" onPress={() => isComplete(model) && close('next')} />
    </FormScroll>
  );
}

function AddNewListInput({ payload: { draft, inputs, add }, close }: SheetProps<Adding>) {
  const { model, change, end } = useNewModel(draft);
  const [chosen, setChosen] = useState<ModelInput>();
  const save = async () => {
    if (!(await saveNew(model, add))) return;
    end();
    close('saved');
  };
  return (
    <NumberKeys inputs={inputs} numbers={model} chosen={chosen} onChoose={setChosen} onChange={change}>
      <View style={styles.buttons}>
        <Button kind="quiet" title="Quay lại" onPress={() => close('back')} style={styles.button} />
        <Button title="Lưu" onPress={save} style={styles.button} />
      </View>
    </NumberKeys>
  );
}

const askForPlace = registerSheet('SheetNewProduct', InputNewProduct);
const askForNumbers = registerSheet('numbersOfNewProduct', AddNewListInput, { locked: true, staysPut: true });

/** Adds a model in two steps: its name and category, then its numbers. Returns whether it was added. */
export async function addByHand(adding: Adding): Promise<boolean> {
  while ((await askForPlace(adding)) === 'next') {
    const answer = await askForNumbers(adding);
    if (answer !== 'back') return answer === 'saved';
  }
  return false;
}

const styles = StyleSheet.create({
  sheet: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.l },
  buttons: { flexDirection: 'row', gap: space.m },
  button: { flex: 1 },
});
