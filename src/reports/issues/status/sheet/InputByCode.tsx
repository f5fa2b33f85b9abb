import { listIn } from '@/core/format/read';
import { formatPhone } from '@/core/format/validation';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { QuestionInput } from '@/inputs/QuestionInput';
import type { IssueProductOption } from './choices';
import { type IssueInputField, phoneAfter } from './entry';

interface Props {
  input: IssueInputField;
  isOpen: boolean;
  onChange: (answer: Partial<IssueInputField>) => void;
  onChoose: () => unknown;
}

/** A question of the group: a text, a phone number or products. Questions of an unknown kind are not shown. */
export function InputByCode({ input, isOpen, onChange, onChoose }: Props) {
  const { code, nameVN, typeInput, value, dataSelect } = input;
  if (typeInput === 'select') {
    const products = listIn<IssueProductOption>(dataSelect) ?? [];
    return (
      <Labelled label={nameVN}>
        <ChosenField
          label={nameVN ?? undefined}
          text={products.map(({ ProductName }) => ProductName).join('\n')}
          hint={`Chọn ${nameVN ?? ''}`}
          isOpen={isOpen}
          onPress={onChoose}
        />
      </Labelled>
    );
  }
  const typed = {
    kind: 'text' as const,
    key: code,
    label: nameVN,
    placeholder: `Nhập thông tin ${nameVN ?? ''}`,
    isLong: true,
    value,
    write: (text: string) => ({ value: text }),
  };
  const phone = {
    ...typed,
    isLong: false,
    keyboard: 'phone-pad' as const,
    value: formatPhone(value),
    write: (text: string) => ({ value: phoneAfter(value, text) }),
  };
  if (typeInput !== 'text' && typeInput !== 'phone') return null;
  return <QuestionInput question={typeInput === 'phone' ? phone : typed} isOpen={isOpen} onChange={onChange} />;
}
