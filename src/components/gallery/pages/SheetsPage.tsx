import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { HeaderCustom } from '@/components/header/HeaderCustom';
import { AppModal } from '@/components/modal/AppModal';
import { SheetTitle } from '@/components/sheets/SheetTitle';
import { registerSheet, type SheetProps } from '@/components/sheets/sheets';
import { Button } from '@/components/view/Button';
import { alertNotify } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { AppText } from '@/core/view/AppText';
import { space } from '@/Themes/tokens';
import { Example, Examples } from '../Examples';

const names = Array.from({ length: 30 }, (_, index) => `Cửa hàng ${index + 1}`);

const showList = registerSheet('galleryList', ({ payload, close }: SheetProps<string[], string>) => (
  <>
    <SheetTitle>Chọn cửa hàng</SheetTitle>
    <ScrollView contentContainerStyle={{ paddingHorizontal: space.l, gap: space.s }}>
      {payload.map((name) => (
        <Button key={name} kind="quiet" title={name} onPress={() => close(name)} />
      ))}
    </ScrollView>
  </>
));

const askForNote = registerSheet(
  'galleryNote',
  ({ close }: SheetProps<undefined, string>) => {
    const [note, setNote] = useState('');
    return (
      <View style={{ paddingHorizontal: space.l, paddingBottom: space.l, gap: space.m }}>
        <SheetTitle>Lí do</SheetTitle>
        <FormGroup editable placeholder="Nhập lí do" value={note} handleChangeForm={setNote} />
        <Button kind="quiet" title="Mở thêm danh sách" onPress={() => showList(names)} />
        <Button kind="quiet" title="Hỏi trên tấm này" onPress={() => alertNotify('Hộp thoại nằm trên cùng')} />
        <Button title="Xong" onPress={() => (note ? close(note) : ToastError('Bạn chưa nhập lí do.'))} />
      </View>
    );
  },
  { locked: true },
);

export function SheetsPage() {
  const [answer, setAnswer] = useState<string>();
  const [modal, setModal] = useState(false);
  const list = async () => setAnswer((await showList(names)) ?? 'không chọn');
  const note = async () => setAnswer(await askForNote());
  const buttons = (
    <>
      <Button kind="quiet" title="Danh sách" onPress={() => void list()} />
      <Button kind="quiet" title="Chỉ đóng bằng nút" onPress={() => void note()} />
      <AppText>{`Trả lời: ${answer ?? ''}`}</AppText>
    </>
  );
  return (
    <Examples>
      <Example title="Tấm từ dưới lên">{buttons}</Example>
      <Example title="Trong cửa sổ riêng">
        <Button kind="quiet" title="Mở cửa sổ" onPress={() => setModal(true)} />
      </Example>
      <AppModal visible={modal} onClose={() => setModal(false)}>
        <HeaderCustom title="Cửa sổ" iconLeft="times" leftFunc={() => setModal(false)} />
        <Examples>{buttons}</Examples>
      </AppModal>
    </Examples>
  );
}
