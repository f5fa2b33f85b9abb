import { StyleSheet, View } from 'react-native';
import { FieldHead } from '@/components/form/FieldHead';
import { FormGroup } from '@/components/form/FormGroup';
import { space } from '@/Themes/tokens';
import type { Handlers } from './fields';

interface Props extends Pick<Handlers, 'handlerItemChangeText'> {
  typeItem: string;
  titleName: string;
  iconName?: string;
  isRequire: boolean;
  placeholder?: string | null;
  value: string | null;
  selectTextOnFocus: boolean;
}

export const ItemInputView = ({ typeItem, titleName, value, selectTextOnFocus, ...props }: Props) => (
  <View style={styles.field}>
    <FieldHead title={titleName} icon={props.iconName} isRequire={props.isRequire} hint={props.placeholder} />
    <FormGroup
      editable
      multiline
      name={typeItem}
      label={titleName}
      value={value ?? ''}
      maxLength={10_000}
      clearButtonMode="never"
      useClearAndroid={false}
      selectTextOnFocus={selectTextOnFocus}
      handleChangeForm={(text) => props.handlerItemChangeText(text, typeItem)}
    />
  </View>
);

const styles = StyleSheet.create({ field: { gap: space.xs } });
