import { isOn } from '@/core/format/read';
import { phrase } from '@/core/format/text';
import { GetByListCode, type ListRow } from '@/storage/queries/masterLists';
import { among, breaks, eachRow, isPositive, lacks } from '../../kit/rules/rows';

/** A row of the configured list; `numberValue` holds what was entered. */
export interface ApproachLine extends Omit<ListRow, 'isLock'> {
  /** True once the report is sent. */
  isLock?: number | boolean | null;
}

export const newLines = (): Promise<ApproachLine[]> => GetByListCode('APPROACH');

/** The list as it is configured now, with what was entered. */
export function withEntries(fresh: readonly ApproachLine[], lines: readonly ApproachLine[]): ApproachLine[] {
  const entered = new Map(lines.map(({ id, numberValue }) => [id, numberValue]));
  return fresh.map((line) => ({ ...line, numberValue: entered.get(line.id) ?? null }));
}

export const isRequired = (line: ApproachLine) => isOn(line.isRequired);
const stop = (text: string) => ({ text, title: 'Thông báo' });

export const isComplete = eachRow<{ rows: readonly ApproachLine[] }>(
  among(
    isRequired,
    lacks('numberValue', ({ name }) => stop(phrase`Ban phải nhập đầy đủ thông tin bắt buộc: ${name}`)),
    among(
      ({ ref_Id }) => isPositive(ref_Id),
      breaks('numberValue', { min: 1 }, ({ name }) => stop(phrase`Ban phải nhập thông tin : ${name} lớn hơn 0`)),
    ),
  ),
);
