import { listIn, recordIn } from '@/core/format/read';
import { useAppState } from '@/core/state/store';
import type { ListInput } from '../../kit/rules/entries';

/** The columns that hold the numbers of a model. */
const columns = ['quantity', 'netValue', 'priceValue', 'fsmValue'] as const;
type NumberColumn = (typeof columns)[number];
export type Numbers = Record<NumberColumn, number | null>;

export interface ModelInput extends ListInput {
  displayType: NumberColumn;
  placeholder?: string;
}

export const allInputs: ModelInput[] = [
  { id: 1, name: 'Trưng bày', displayType: 'quantity', placeholder: 'Số lượng', min: 0, max: 100 },
  { id: 2, name: 'thực bán', displayType: 'netValue', placeholder: 'Giá', min: 1000 },
  { id: 3, name: 'Niêm yết', displayType: 'priceValue', placeholder: 'Giá', min: 1000 },
  { id: 4, name: 'FSM Incentive', displayType: 'fsmValue', placeholder: 'Tiền thưởng', min: 1000 },
];

/** The numbers that the settings of the report ask for; all when they name none. */
export function useInputs(): readonly ModelInput[] {
  const settings = recordIn(useAppState((state) => state.kpiinfo.reportItem));
  const named = listIn<ModelInput>(settings?.listInput)?.filter(({ displayType }) => columns.includes(displayType));
  return named?.length ? named : allInputs;
}
