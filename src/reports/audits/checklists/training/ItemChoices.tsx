import { pickOne } from '@/components/pick/PickSheet';
import { listIn, recordIn } from '@/core/format/read';
import { ChosenField } from '@/inputs/ChosenField';
import { Labelled } from '@/inputs/Labelled';
import { GetByListCode, type ListRow } from '@/storage/queries/masterLists';
import { chooseRows } from './RowsSheet';
import type { ContentItem, NotedRow } from './rows';

interface Props {
  item: ContentItem;
  isOpen: boolean;
  onChange: (values: Partial<ContentItem>) => void;
}

const rowsFor = ({ refCode }: ContentItem) => GetByListCode(refCode ?? '');
const hintOf = ({ refName }: ContentItem) => `Chọn ${refName ?? ''}`;

/** The choice of one row from a list. Choosing the same row again clears it. */
export function RowChoice({ item, isOpen, onChange }: Props) {
  const chosen = recordIn<ListRow>(item.selectValue);
  const choose = async () => {
    const rows = await rowsFor(item);
    const row = await pickOne({ title: hintOf(item), rows, id: 'id', name: 'name', chosen: [chosen?.id] });
    if (row) onChange({ selectValue: row.id === chosen?.id ? null : JSON.stringify(row) });
  };
  return (
    <Labelled label={item.refName}>
      <ChosenField text={chosen?.name} hint={hintOf(item)} isOpen={isOpen} onPress={choose} />
    </Labelled>
  );
}

/** The choice of several rows from a list, each with a note. After the send they can still be viewed. */
export function GroupChoice({ item, isOpen, onChange }: Props) {
  const chosen = listIn<NotedRow>(item.groupValue) ?? [];
  const choose = async () =>
    chooseRows({
      title: hintOf(item),
      rows: await rowsFor(item),
      chosen,
      isOpen,
      onChange: (next) => onChange({ groupValue: next.length ? JSON.stringify(next) : null }),
    });
  return (
    <Labelled name="groupValue" answer={item.groupValue}>
      <ChosenField isOpen text={chosen.map(({ name }) => name).join('\n')} hint={hintOf(item)} onPress={choose} />
    </Labelled>
  );
}
