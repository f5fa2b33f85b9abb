import { ChipBar } from '@/components/chips/ChipBar';
import { removeDuplicate } from '@/core/format/lists';

interface Props<Row> {
  dataMain: readonly Row[];
  /** The field that identifies a row's group, and the one that names it. */
  keyValue: keyof Row;
  keyName: keyof Row;
  isChosen: (row: Row) => boolean;
  /** Called with the first row of the pressed group. */
  handlerChange: (row: Row) => void;
}

/** A chip for each group of rows. The caller shows only the rows of the chosen group. */
export function GroupType<Row extends object>({ dataMain, keyValue, keyName, isChosen, handlerChange }: Props<Row>) {
  const chips = removeDuplicate(dataMain, keyValue).map((row) => ({
    id: String(row[keyValue]),
    name: String(row[keyName] ?? ''),
    row,
  }));
  return (
    <ChipBar
      chips={chips}
      chosen={chips.filter(({ row }) => isChosen(row)).map(({ id }) => id)}
      onPress={({ row }) => handlerChange(row)}
    />
  );
}
