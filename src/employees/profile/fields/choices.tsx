import { chooseOption } from '@/components/pick/OptionSheet';
import { listIn } from '@/core/format/read';
import { ChosenField } from '@/inputs/ChosenField';
import { RadioAnswers } from '@/inputs/RadioAnswers';
import type { EmployeeInfoField } from '@/storage/employee/EmployeeAPI';
import { useProfileField } from '../useGroupForm';
import type { FieldProps } from './field';

/** The names of a field's options. The profile saves the chosen name, not an id. */
const namesIn = ({ FilterList }: EmployeeInfoField) =>
  (listIn<{ itemName: string }>(FilterList) ?? []).map(({ itemName }) => itemName);

/** Lets the user choose an option in a sheet. */
export function SelectItem({ field }: FieldProps) {
  const { text, isOpen, change } = useProfileField(field.Ref_Code);
  const choose = async () => {
    const options = namesIn(field).map((name) => ({ id: name, name }));
    const chosen = await chooseOption({ title: field.ItemName ?? '', options, chosen: [text] });
    if (chosen !== undefined) change(chosen);
  };
  return <ChosenField label={field.ItemName ?? ''} text={text} hint="--Chọn--" isOpen={isOpen} onPress={choose} />;
}

/** Like `SelectItem`, but with the options in the form itself. */
export function ItemChoose({ field }: FieldProps) {
  const { value, isOpen, change } = useProfileField(field.Ref_Code);
  const answers = namesIn(field).map((name) => ({ answer: name, name, color: 'success' }) as const);
  return <RadioAnswers answers={answers} value={value} isOpen={isOpen} onAnswer={change} />;
}
