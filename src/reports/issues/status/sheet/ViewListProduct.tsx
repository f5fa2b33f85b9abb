import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { FormGroup } from '@/components/form/FormGroup';
import { SearchField } from '@/components/form/SearchField';
import { Icon } from '@/components/icon/Icon';
import { GroupedList } from '@/components/list/GroupedList';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { listIn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { AppText } from '@/core/view/AppText';
import { Press } from '@/core/view/Press';
import { space, touch } from '@/Themes/tokens';
import type { IssueProductOption } from './choices';
import type { IssueInputField } from './entry';
import { type ChosenProduct, chosenAfter, withInfo } from './products';

interface Payload {
  input: IssueInputField;
  products: IssueProductOption[];
  onChange: (chosen: ChosenProduct[]) => void;
}

const levels = [
  { by: 'CategoryId', title: ({ CategoryId, Category }: IssueProductOption) => (CategoryId && Category) || '' },
] as const;

/** The products that an issue is about, some with a text of their own. */
function ViewListProduct({ payload, close }: SheetProps<Payload>) {
  const { input, products, onChange } = payload;
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState(() => listIn<ChosenProduct>(input.dataSelect) ?? []);
  const put = (next: ChosenProduct[]) => {
    setChosen(next);
    onChange(next);
  };
  return (
    <View style={styles.page}>
      <SheetTitle>Danh sách sản phẩm</SheetTitle>
      <View style={styles.close}>
        <ButtonAction iconName="close" onPress={() => close()} />
      </View>
      <SearchField placeholder="Tìm kiếm sản phẩm" value={search} onChange={setSearch} containerStyle={styles.search} />
      <GroupedList
        rows={products}
        levels={levels}
        search={search}
        searchIn={['ProductName', 'Category', 'ProductCode']}
        extraData={chosen}
        renderRow={(product) => (
          <Product
            product={product}
            input={input}
            entry={chosen.find(({ Id }) => Id === product.Id)}
            onPress={() => put(chosenAfter(chosen, product))}
            onInfo={(text) => put(withInfo(chosen, product, String(input.subInfo), text))}
          />
        )}
      />
    </View>
  );
}

export const chooseProducts = registerSheet('issueProducts', ViewListProduct, { full: true });

interface ProductProps {
  product: IssueProductOption;
  input: IssueInputField;
  /** Undefined if the product is not chosen. */
  entry: ChosenProduct | undefined;
  onPress: () => void;
  onInfo: (text: string) => void;
}

function Product({ product, input: { subInfo, subInfoName }, entry, onPress, onInfo }: ProductProps) {
  const { surface, accent, grayLight } = useColors();
  return (
    <View style={[styles.product, { borderColor: grayLight }, entry && { backgroundColor: surface }]}>
      <Press aria-pressed={!!entry} onPress={onPress} style={styles.name}>
        <AppText style={styles.text}>{product.ProductName}</AppText>
        {entry && <Icon name="check" size={16} color={accent} />}
      </Press>
      {entry && subInfo && subInfoName && (
        <FormGroup
          editable
          multiline
          useClearAndroid={false}
          label={`${subInfoName}: ${product.ProductName ?? ''}`}
          placeholder={`Nhập ${subInfoName}`}
          value={String(entry[subInfo] ?? '')}
          handleChangeForm={onInfo}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  close: { position: 'absolute', right: space.l, top: 0 },
  search: { marginHorizontal: space.l, marginVertical: space.s },
  product: { paddingHorizontal: space.l, paddingVertical: space.xs, borderBottomWidth: StyleSheet.hairlineWidth },
  name: { minHeight: touch, flexDirection: 'row', alignItems: 'center', gap: space.m },
  text: { flex: 1, fontWeight: '700' },
});
