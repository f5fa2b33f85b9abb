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
  onChange: (text: string) => void;
}

/** The note of a category, above its products. A note that is too short is deleted when the user leaves the field. */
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
        // A refused note stays in the field to be completed. Null: the note was cleared with the products.
        value={text === null ? '' : typed}
        handleChangeForm={write}
        onEndEditing={leave}
      />
    </View>
  );
}

const styles = StyleSheet.create({ note: { padding: space.l } });
