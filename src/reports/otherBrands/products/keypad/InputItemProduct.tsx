import { type RefObject, useState } from 'react';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import type { ModelInput, Numbers } from '../inputs';
import type { Model } from '../useModels';
import { NumberKeys } from './NumberKeys';

interface Entry {
  row: Model;
  inputs: readonly ModelInput[];
  /** The number that was chosen last. It is still chosen when the sheet opens for another model. */
  chosen: RefObject<ModelInput | undefined>;
  onChange: (row: Model, values: Partial<Numbers>) => void;
}

/** The numbers of a model. Each press on a key is saved at once. */
function InputItemProduct({ payload }: SheetProps<Entry>) {
  const { row, inputs, chosen: last, onChange } = payload;
  const [numbers, setNumbers] = useState<Numbers>(row);
  const [chosen, setChosen] = useState(last.current);
  return (
    <NumberKeys
      inputs={inputs}
      numbers={numbers}
      chosen={chosen}
      onChoose={(input) => {
        last.current = input;
        setChosen(input);
      }}
      onChange={(values) => {
        setNumbers((now) => ({ ...now, ...values }));
        onChange(row, values);
      }}
    />
  );
}

export const enterNumbers = registerSheet('sheetInputProduct', InputItemProduct, { staysPut: true });
