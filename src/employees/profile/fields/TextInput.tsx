import { FormGroup, type FormGroupProps } from '@/components/form/FormGroup';
import { useProfileField } from '../useGroupForm';
import type { FieldProps } from './field';

/** The default texts of fields, for when the user leaves them empty. */
const usual: Record<string, string> = { nationality: 'Việt Nam' };

function Typed({ field, ...kind }: FieldProps & Pick<FormGroupProps, 'multiline' | 'keyboardType'>) {
  const { text, isOpen, change } = useProfileField(field.Ref_Code);
  const usually = usual[field.Ref_Code];
  return (
    <FormGroup
      label={field.ItemName}
      editable={isOpen}
      value={text}
      placeholder={usually}
      useClearAndroid={false}
      handleChangeForm={change}
      onEndEditing={(left) => usually && !left && change(usually)}
      {...kind}
    />
  );
}

export const TextInput = (props: FieldProps) => <Typed {...props} multiline />;

export const NumberInput = (props: FieldProps) => <Typed {...props} keyboardType="numeric" />;
