import { useState } from 'react';
import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import { shownNumber, typedNumber } from '@/components/number/rules';
import { formatNumber } from '@/core/format/numbers';
import { ItemInput } from '../parts/ItemInput';
import type { Choices, Column, CostEdition, CostRow, Costs } from './edition';

interface Props {
  row: CostRow;
  costs: Costs;
  /** The most that can be typed; 0 is no cap. */
  cap?: number | null;
  aboveCap: CostEdition['aboveCap'];
  onEnter: (column: Column, amount: number | null) => void;
  /** Hears of a note, and of what was chosen. */
  onChange: (costs: Costs) => void;
}

/** A cost with its choices, or these alone. */
export function CostInput({ row, costs, cap, aboveCap, onEnter, onChange }: Props) {
  /** The cap that the last entry was above. */
  const [refusedBy, setRefusedBy] = useState<number>();
  const { column, choices, type, title, icon, isRequired } = row;
  if (!column && choices) {
    return <CostChoices choices={choices} costs={costs} onChange={onChange} title={title} icon={icon} isRequired />;
  }
  const enter = (text: string) => {
    if (!column) return;
    if (column === 'costNote') return onChange({ costNote: text });
    const amount = typedNumber(text);
    const isRefused = aboveCap === 'refused' && !!cap && Number(amount) > cap;
    setRefusedBy(isRefused ? cap : undefined);
    if (!isRefused) onEnter(column, amount);
  };
  return (
    <ItemInput
      titleName={title}
      iconName={icon}
      isRequire={isRequired}
      placeholder={row.hint}
      warning={
        refusedBy && refusedBy === cap ? `Bạn nhập quá hạn mức cho phép: ${formatNumber(cap, ',')} VNĐ` : undefined
      }
      typeFilter={type}
      keyboardType={column === 'costNote' ? undefined : 'numeric'}
      editable={!row.isFixed}
      maxValue={aboveCap === 'lowered' ? (cap ?? 0) : 0}
      itemValue={row.text ?? (column === 'costNote' ? costs.costNote : column && shownNumber(costs[column]))}
      onChangeText={enter}
    >
      {choices && <CostChoices choices={choices} costs={costs} onChange={onChange} />}
    </ItemInput>
  );
}

interface ChoicesProps extends Pick<Props, 'costs' | 'onChange'> {
  choices: Choices;
  title?: string;
  icon?: string;
  isRequired?: boolean;
}

const CostChoices = ({ choices, costs, onChange, title, icon, isRequired }: ChoicesProps) => (
  <MutipleItemSelected
    titleName={title}
    iconName={icon}
    isRequire={isRequired}
    name={choices.name}
    dataItems={choices.items}
    defaultValue={costs[choices.name]}
    onItemChoose={({ itemName }) => onChange(choices.costsOf(itemName))}
  />
);
