import { StyleSheet, View } from 'react-native';
import { type Chip, ChipBar } from '@/components/chips/ChipBar';
import { FormGroup } from '@/components/form/FormGroup';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import type { Places } from '../useModels';
import { type NewModel, noCategory, noSubCategory } from './newModel';

interface Props {
  model: NewModel;
  places: Places;
  onChange: (values: Partial<NewModel>) => void;
}

/** The fields for the name, category and sub-category of a new model. */
export function ModelPlace({ model: { modelName, categoryId, subCatId }, places, onChange }: Props) {
  const rename = (name: string) => onChange({ modelName: name });
  return (
    <>
      <FormGroup
        editable
        selectTextOnFocus
        placeholder="Nhập tên sản phẩm"
        value={modelName}
        handleChangeForm={rename}
      />
      <Choice
        title="Ngành hàng :"
        chips={places.categories.map((row) => chip(row.categoryId, row.categoryName))}
        chosen={categoryId}
        onPress={({ id, name }) =>
          onChange(id === categoryId ? noCategory : { categoryId: id, categoryName: name, ...noSubCategory })
        }
      />
      {!!categoryId && (
        <Choice
          title="Ngành hàng nhỏ :"
          chips={places.subCategories
            .filter((row) => row.categoryId === categoryId)
            .map((row) => chip(row.subCatId, row.subCategory))}
          chosen={subCatId}
          onPress={({ id, name }) => onChange(id === subCatId ? noSubCategory : { subCatId: id, subCategory: name })}
        />
      )}
    </>
  );
}

interface NumberedChip extends Chip {
  id: number;
}
const chip = (id: number | null, name: string | null): NumberedChip => ({ id: id ?? 0, name: name ?? '' });

interface ChoiceProps {
  title: string;
  chips: readonly NumberedChip[];
  chosen: number | null;
  onPress: (chip: NumberedChip) => void;
}

const Choice = ({ title, chips, chosen, onPress }: ChoiceProps) => (
  <View>
    <AppText style={styles.title}>{title}</AppText>
    <View style={styles.chips}>
      <ChipBar chips={chips} chosen={[chosen ?? 0]} onPress={onPress} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  title: { fontWeight: '600' },
  // The chips scroll from edge to edge.
  chips: { marginHorizontal: -space.m },
});
