import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { MutipleItemSelected } from '@/components/choice/MutipleItemSelected';
import { FormGroup } from '@/components/form/FormGroup';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { isValid } from '@/core/format/numbers';
import { alertWarning } from '@/core/overlay/dialogs';
import type { ListRow } from '@/storage/queries/masterLists';
import { space } from '@/Themes/tokens';

/** Called for each new task. The sheet stays open for the next one. */
export type CreateTask = (taskName: string) => void;

function CreateSheet({ payload: create }: SheetProps<CreateTask>) {
  const [name, setName] = useState('');
  const add = () => {
    if (!isValid(name)) return alertWarning('Vui lòng nhập tên công việc');
    create(name);
    setName('');
  };
  return (
    <View style={styles.sheet}>
      <SheetTitle>Thêm mới</SheetTitle>
      <FormGroup
        editable
        multiline
        iconName="plus"
        placeholder="Nội dung công việc"
        value={name}
        handleChangeForm={setName}
        onSubmitEditing={add}
      />
      <Button title="Thêm" onPress={add} />
    </View>
  );
}

export const createTask = registerSheet('createTask', CreateSheet);

export interface StatusChoice {
  statuses: readonly ListRow[];
  /** The name of the current status. */
  chosen: string | null;
}

function StatusSheet({ payload: { statuses, chosen }, close }: SheetProps<StatusChoice, ListRow>) {
  const { height } = useWindowDimensions();
  return (
    <View style={[styles.sheet, { minHeight: height / 5 }]}>
      <MutipleItemSelected
        titleName="Trạng thái"
        isRequire
        dataItems={statuses.map((status) => ({ ...status, itemName: status.name ?? '' }))}
        defaultValue={chosen}
        onItemChoose={close}
      />
    </View>
  );
}

export const chooseStatus = registerSheet('updateStatus', StatusSheet);

const styles = StyleSheet.create({ sheet: { gap: space.m, paddingHorizontal: space.l, paddingBottom: space.l } });
