import { StyleSheet, View } from 'react-native';
import { ChipBar } from '@/components/chips/ChipBar';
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

const chip = (id: number | null, name: string | null) => ({ id: id ?? 0, name: name ?? '' });

/** The name of a new model, and where it belongs. */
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
        onClearTextAndroid={rename}
        containerStyle={styles.edge}
      />
      <View>
        <AppText style={[styles.edge, styles.title]}>Ngành hàng :</AppText>
        <ChipBar
          chips={places.categories.map((row) => chip(row.categoryId, row.categoryName))}
          chosen={[categoryId ?? 0]}
          onPress={({ id, name }) =>
            onChange(id === categoryId ? noCategory : { categoryId: id, categoryName: name, ...noSubCategory })
          }
        />
      </View>
      {!!categoryId && (
        <View>
          <AppText style={[styles.edge, styles.title]}>Ngành hàng nhỏ :</AppText>
          <ChipBar
            chips={places.subCategories
              .filter((row) => row.categoryId === categoryId)
              .map((row) => chip(row.subCatId, row.subCategory))}
            chosen={[subCatId ?? 0]}
            onPress={({ id, name }) => onChange(id === subCatId ? noSubCategory : { subCatId: id, subCategory: name })}
          />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({ edge: { marginHorizontal: space.l }, title: { fontWeight: '600' } });
