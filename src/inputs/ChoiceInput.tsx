import type { ChoiceItem } from '@/components/choice/chosen';
import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import type { InputProps } from './question';

/** Chips, of which one or several are chosen; the form decides what a press does to the others. */
export function ChoiceInput({ question, isOpen, onAnswer }: InputProps<'choice' | 'choices', ChoiceItem>) {
  const { kind, label, isRequired, choices, value, isLine = false, isLongList } = question;
  return (
    <MutipleItemSelected
      name={String(question.key)}
      titleName={label ?? undefined}
      isRequire={isRequired}
      placeholder={kind === 'choices' ? 'Có thể chọn nhiều câu trả lời' : undefined}
      dataItems={choices}
      isViewMulti
      defaultValue={value}
      isHorizontal={isLine}
      isFilter={isLongList}
      isUploaded={!isOpen}
      onItemChoose={onAnswer}
    />
  );
}
