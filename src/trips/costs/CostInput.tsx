import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import { shownNumber } from '@/components/number/rules';
import { formatNumber } from '@/core/format/numbers';
import { ItemInput } from '../parts/ItemInput';
import type { CostRow } from './edition';
import type { CostForm } from './useCosts';

interface Props {
  row: CostRow;
  form: CostForm;
}

/** The field of a cost, with its choices if it has any. Some rows have only choices. */
export function CostInput({ row, form }: Props) {
  const { column, choices, title, icon, isRequired } = row;
  const { costs, refused, bounds, enter, choose } = form;
  const chips = choices && {
    name: choices.name,
    dataItems: choices.items,
    defaultValue: costs[choices.name],
    onItemChoose: ({ itemName }: { itemName: string }) => choose(choices.costsOf(itemName)),
  };
  if (chips && !column) {
    return <MutipleItemSelected {...chips} titleName={title} iconName={icon} isRequire={isRequired} />;
  }
  const isNote = column === 'costNote';
  const isRefused = refused && refused.column === column;
  return (
    <ItemInput
      titleName={title}
      iconName={icon}
      isRequire={isRequired}
      placeholder={row.hint}
      warning={isRefused && `Bạn nhập quá hạn mức cho phép: ${formatNumber(refused.cap, ',')} VNĐ`}
      typeFilter={row.type}
      keyboardType={isNote ? undefined : 'numeric'}
      editable={!row.isFixed}
      maxValue={isNote || !column ? undefined : bounds[column]}
      itemValue={row.text ?? (isNote ? costs.costNote : column && shownNumber(costs[column]))}
      onChangeText={(text) => column && enter(column, text)}
    >
      {chips && <MutipleItemSelected {...chips} />}
    </ItemInput>
  );
}
