import type { ChoiceItem } from '@/components/choice/chosen';
import { pickOne } from '@/components/pick/PickSheet';
import { ChosenField } from './ChosenField';
import type { InputProps } from './question';

/** One of many choices, on a sheet with a search. */
export function PickInput({ question, isOpen, onAnswer }: InputProps<'pick', ChoiceItem>) {
  const { label, value, icon = 'list', hint = '-- Chọn --', load } = question;
  const choose = async () => {
    const rows = await load();
    const chosen = value && rows.filter(({ itemName }) => itemName === value).map(({ code }) => code);
    const picked =
      rows.length &&
      (await pickOne({ title: label ?? hint, rows, id: 'code', name: 'itemName', chosen: chosen || [] }));
    if (picked) onAnswer(picked);
  };
  return <ChosenField icon={icon} text={value} hint={hint} isOpen={isOpen} onPress={choose} />;
}
