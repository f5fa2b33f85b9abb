import { StyleSheet, View } from 'react-native';
import { ButtonAction } from '@/components/form/ButtonAction';
import { useColors } from '@/core/state/store';
import { space } from '@/Themes/tokens';
import type { FieldProps } from '../fields/field';
import { FieldText } from '../fields/ShownText';
import { askForPassword } from './PasswordSheet';

/** The user name, with a button to change the password. */
export function ChangePass(props: FieldProps) {
  const { accent } = useColors();
  return (
    <View style={styles.row}>
      <FieldText {...props} />
      <ButtonAction iconName="key-outline" iconSize={20} iconColor={accent} onPress={() => askForPassword()} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: space.m },
});
