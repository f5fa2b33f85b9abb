import { agrees, type Check, type Checks } from '@/core/checks/checks';
import { isOn } from '@/core/format/read';
import type { PosmProduct, Check as Result } from '@/storage/materials/products';
import { has, isPositive } from '../../kit/rules/rows';
import { showOffTarget } from './OffTarget';
import type { PosmSettings } from './settings';

export interface PosmFacts {
  results: readonly Result[];
  rows: readonly PosmProduct[];
}

export const isFault = ({ code, countInput }: Result) => (code ? countInput > 0 : countInput === 0);

/** The display misses its target, and no note explains it. */
export const isOffTarget = ({ posmNote, defaultValue, displayValue }: PosmProduct) =>
  !has(posmNote) && isPositive(defaultValue) && Number(displayValue) !== Number(defaultValue);

const gapsAreExplained: Check<PosmFacts> = async ({ rows }) => {
  const missed = rows.filter(isOffTarget);
  if (!missed.length) return;
  await showOffTarget(missed);
  return { at: { row: missed[0], field: 'posmNote' } };
};

const resultsHold: Check<PosmFacts> = ({ results, rows }) => {
  const fault = results.find(isFault);
  if (!fault) return;
  const row = rows.find(({ productId }) => productId === fault.productId);
  return { text: `Lỗi ${fault.title} ${fault.countInput}`, title: 'Lỗi', at: { row, field: 'displayValue' } };
};

/** The checks before the report on the material on products is sent. */
export const checksOf = ({ isDisplayTarget }: PosmSettings): Checks<PosmFacts> => [
  isOn(isDisplayTarget) && gapsAreExplained,
  resultsHold,
  agrees('Gửi báo cáo', 'Bạn muốn gửi báo lên hệ thống? ', 'Có', 'Không'),
];
