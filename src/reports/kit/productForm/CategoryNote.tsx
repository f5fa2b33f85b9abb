import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { shortestNote } from '@/core/format/validation';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { space } from '@/Themes/tokens';

interface Props {
  text: string | null | undefined;
  placeholder?: string;
  isOpen: boolean;
  /** Hears of every change. */
  onChange: (text: string) => void;
}

/** The note of a category, above its products. One that is too short does not stay. */
export function CategoryNote({ text, placeholder = 'Nhập ghi chú', isOpen, onChange }: Props) {
  const [typed, setTyped] = useState(text ?? '');
  const write = (next: string) => {
    setTyped(next);
    onChange(next);
  };
  const leave = (written: string) => {
    if (!written || written.length === shortestNote) return;
    if (written.length > shortestNote) return ToastSuccess('Đã lưu ghi chú.', 'Thông báo', 'top');
    ToastError('Vui lòng nhập ghi chú ít nhất 5 ký tự.', 'Thông báo', 'top');
    onChange('');
  };
  return (
    <View style={styles.note}>
      <FormGroup
        multiline
        editable={isOpen}
        placeholder={placeholder}
        // What was refused stays in the field; what was emptied with the products does not.
        value={text === null ? '' : typed}
        handleChangeForm={write}
        onEndEditing={leave}
      />
    </View>
  );
}

const styles = StyleSheet.create({ note: { padding: space.l } });
