import { ChipBar } from '@/components/chips/ChipBar';
import { countDuplicate } from '@/core/format/lists';
import { firstOfEach, type GroupedRow, isChosen } from './grouping';

interface Props {
  dataMain: readonly GroupedRow[] | null | undefined;
  /** The field that identifies a row's group, and the one that names it. */
  keyValue: string;
  keyName: string;
  /** The rows that are counted on the chip of a chosen group. Default: all rows. */
  listValue?: readonly GroupedRow[];
  handlerChange: (choice: { keyValue: unknown; keyName: unknown }, field: string, isMultiple: boolean) => void;
  handlerCloseTag?: () => void;
  isMultiple?: boolean;
}

/** A chip for each group of rows, with the number of its rows; the caller changes which are chosen. */
export function GroupListData({ dataMain, keyValue, keyName, listValue, isMultiple = false, ...on }: Props) {
  const rows = dataMain ?? [];
  const counts = countDuplicate(rows, keyValue);
  const shown = countDuplicate(listValue ?? rows, keyValue);
  const chips = firstOfEach(rows, keyValue).map((row) => {
    const id = String(row[keyValue]);
    return { id, row, name: String(row[keyName] ?? ''), count: (isChosen(row) ? shown : counts)[id] ?? 0 };
  });
  return (
    <ChipBar
      chips={chips}
      chosen={chips.filter(({ row }) => isChosen(row)).map(({ id }) => id)}
      onPress={({ row }) => on.handlerChange({ keyValue: row[keyValue], keyName: row[keyName] }, keyValue, isMultiple)}
      onClear={isMultiple ? on.handlerCloseTag : undefined}
    />
  );
}
