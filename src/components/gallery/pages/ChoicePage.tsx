/*
 * Shows chip bars, item pickers and a searchable modal list, each fed from constant arrays. Most
 * of the samples are controlled: the page or EmployeeChooser holds the choice, passes it down and
 * stores the next one from the callback. The ids and codes made from array positions start at 0,
 * so an absent choice is undefined or an empty array and is not tested by truthiness.
 */
import { useState } from 'react';
import { type Chip, ChipBar, toggled } from '@/components/chips/ChipBar';
import type { ChosenEntry } from '@/components/choice/chosen';
import { ModalItem } from '@/components/choice/ModalItem';
import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import { Button } from '@/components/view/Button';
import { Example, Examples } from '../Examples';

const status = [
  { code: 1, itemName: 'Đang làm', isColor: '#1a73e8' },
  { code: 2, itemName: 'Hoàn thành', isColor: '#2e7d32' },
  { code: 3, itemName: 'Huỷ', isColor: '#d32f2f' },
];
/**
 * The second argument of map is the position, so An Giang has code 0 and Hải Phòng code 6.
 * Reordering the names changes their codes.
 */
const provinces = ['An Giang', 'Bình Dương', 'Cần Thơ', 'Đà Nẵng', 'Đồng Nai', 'Hà Nội', 'Hải Phòng'].map(
  (itemName, code) => ({ itemName, code }),
);
/**
 * Ids are positions too. The counts come out as 0, 7, 1, 8, 2 and 9, so the first chip covers a
 * count of zero.
 */
const chips: Chip[] = ['Tivi', 'Tủ lạnh', 'Máy giặt', 'Máy lạnh', 'Loa', 'Điện thoại'].map((name, id) => ({
  id,
  name,
  count: (id * 7) % 13,
}));
/**
 * Each id equals its array position, which lets EmployeeChooser look a person up by index.
 */
const employees = Array.from({ length: 400 }, (_, index) => ({ name: `Nguyễn Văn ${index + 1}`, id: index }));

export function ChoicePage() {
  // Holds the item's name, not its code, since the name is what goes back in as defaultValue.
  const [chosenStatus, setStatus] = useState('Đang làm');
  // No setter is taken, so the picker receives the same array object on every render of this page.
  const [trip] = useState<ChosenEntry<(typeof provinces)[number]>[]>([]);
  // Starts with chip 0 chosen. Pressing the chosen chip stores undefined and pressing another
  // replaces it, so at most one is active.
  const [group, setGroup] = useState<Chip['id'] | undefined>(0);
  const [groups, setGroups] = useState<Chip['id'][]>([1, 2]);
  return (
    <Examples>
      <Example title="ChipBar: một, hoặc không">
        <ChipBar
          chips={chips}
          chosen={group === undefined ? [] : [group]}
          onPress={({ id }) => setGroup(id === group ? undefined : id)}
        />
      </Example>
      <Example title="ChipBar: nhiều">
        <ChipBar
          chips={chips}
          chosen={groups}
          onPress={({ id }) => setGroups(toggled(groups, id))}
          onClear={() => setGroups([])}
        />
      </Example>
      <Example title="MutipleItemSelected: một">
        <MutipleItemSelected
          titleName="Trạng thái"
          iconName="tasks"
          isRequire
          dataItems={status}
          defaultValue={chosenStatus}
          onItemChoose={({ itemName }) => setStatus(itemName)}
        />
      </Example>
      <Example title="MutipleItemSelected: nhiều, với số ngày">
        <MutipleItemSelected
          titleName="Tỉnh / thành phố"
          placeholder="Mỗi lần bấm thêm một dòng"
          isFilter
          mulipleChoose
          isUseEatDay
          dataItems={provinces}
          defaultValueMulti={trip}
          onItemChoose={() => undefined}
        />
      </Example>
      <Example title="MutipleItemSelected: xuống dòng, đã gửi">
        <MutipleItemSelected
          titleName="Tỉnh / thành phố"
          isHorizontal={false}
          isUploaded
          dataItems={provinces}
          defaultValue="Cần Thơ"
          onItemChoose={() => undefined}
        />
      </Example>
      <Example title="ModalItem">
        <EmployeeChooser />
      </Example>
    </Examples>
  );
}

/**
 * Keeps the search and the modal's state here, so typing renders this component again and not the
 * whole page.
 */
function EmployeeChooser() {
  const [visible, setVisible] = useState(false);
  const [search, setSearch] = useState('');
  const [chosen, setChosen] = useState<number>();
  // A case-insensitive substring match on the name. Empty text matches all 400, while "văn 39"
  // keeps 11: number 39 and numbers 390 to 399.
  const rows = employees.filter(({ name }) => name.toLowerCase().includes(search.toLowerCase()));
  // Called without an id it clears the choice. Both uses close the modal.
  const choose = (id?: number) => {
    setChosen(id);
    setVisible(false);
  };
  // With no choice, index -1 reads undefined and the title falls back to the prompt. The lookup
  // uses employees rather than the filtered rows, so the title survives a search that leaves the
  // chosen person out.
  return (
    <>
      <Button title={employees[chosen ?? -1]?.name ?? 'Chọn nhân viên'} kind="quiet" onPress={() => setVisible(true)} />
      <ModalItem
        dataModal={{
          visible,
          titleModal: 'Danh sách nhân viên',
          dataSelect: rows.map((row) => ({ ...row, isSelect: row.id === chosen ? 1 : 0 })),
        }}
        actionChooseItem={({ id }) => choose(id)}
        actionClearItem={() => choose()}
        actionCloseModal={() => setVisible(false)}
        actionSearch={setSearch}
      />
    </>
  );
}
