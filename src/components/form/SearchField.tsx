import { FormGroup, type FormGroupProps } from './FormGroup';

interface Props extends Pick<FormGroupProps, 'placeholder' | 'editable' | 'nonBorder' | 'containerStyle'> {
  value: string;
  onChange: (text: string) => void;
}

/** The field above a list that is searched while the user types. */
export const SearchField = ({ onChange, ...field }: Props) => (
  <FormGroup editable iconName="search" handleChangeForm={onChange} {...field} />
);
