import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { space } from '@/Themes/tokens';
import { isShortNote } from '../../kit/rules/entries';

interface Props {
  text: string | null | undefined;
  isOpen: boolean;
  /** Returns whether the note was saved. */
  onChange: (text: string) => Promise<boolean>;
}

const tell = (say: typeof ToastError, text: string) => say(text, 'Thông báo', 'top');

/**
 * The note of the whole report, saved while the user types. One that is too short is cleared when they leave the field.
 */
export function ReportNote({ text, isOpen, onChange }: Props) {
  const [typed, setTyped] = useState(text ?? '');
  const write = (next: string) => {
    setTyped(next);
    if (!isShortNote(next)) void onChange(next);
  };
  const leave = async (written: string) => {
    if (isShortNote(written)) {
      tell(ToastError, 'Vui lòng nhập ghi chú ít nhất 5 ký tự!!');
      write('');
    } else if (!(await onChange(written))) tell(ToastError, 'Lưu ghi chú lỗi!!');
    else if (written) tell(ToastSuccess, 'Đã lưu ghi chú.');
  };
  return (
    <View style={styles.note}>
      <FormGroup
        multiline
        selectTextOnFocus
        iconName="comment-alt"
        placeholder="Nhập ghi chú..."
        editable={isOpen}
        value={typed}
        handleChangeForm={write}
        onEndEditing={(written) => void leave(written)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ note: { paddingHorizontal: space.l, paddingBottom: space.s } });
