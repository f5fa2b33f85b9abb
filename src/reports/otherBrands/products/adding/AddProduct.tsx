import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/view/Button';
import { space } from '@/Themes/tokens';
import { ProductCard } from '../../../kit/productForm/ProductCard';
import { RowFormContext } from '../../../kit/productForm/rowForm';
import { allInputs } from '../inputs';
import type { Places } from '../useModels';
import { ModelPlace } from './ModelPlace';
import type { NewModel } from './newModel';
import { saveNew } from './saving';
import { useNewModel } from './useNewModel';

interface Props {
  /** The name of the draft that holds the model until it is added. */
  draft: string;
  places: Places;
  /** Returns whether the model was added. */
  add: (model: NewModel) => Promise<boolean | undefined>;
}

/** The form above the models of a brand that adds a new one. */
export function AddProduct({ draft, places, add }: Props) {
  const { model, change, end } = useNewModel(draft);
  const form = {
    onChange: (_: object, values: object) => change(values),
    onMark: (_: object, marks: object) => change(marks),
    canEdit: () => true,
  };
  const save = async () => {
    if (await saveNew(model, add)) end();
  };
  const row = { ...model, productId: null, productName: model.modelName, productCode: null };
  return (
    <RowFormContext value={form}>
      <View style={styles.top}>
        <ProductCard
          row={row}
          // The submit key leads from here to the first model in the list, whose index is 0.
          index={-1}
          head={<ModelPlace model={model} places={places} onChange={change} />}
          fields={allInputs}
        >
          <Button title="Thêm" icon="plus" onPress={save} />
        </ProductCard>
      </View>
    </RowFormContext>
  );
}

const styles = StyleSheet.create({ top: { paddingTop: space.m } });
