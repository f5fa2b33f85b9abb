/*
 * Takes the note of a category and passes each change on at once, so the caller holds the text
 * while it is typed. The length is judged only when editing ends, and a short note is then taken
 * back through the same callback.
 */
import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { ToastError, ToastSuccess } from '@/core/overlay/toasts';
import { space } from '@/Themes/tokens';

interface Props {
  text: string | null | undefined;
  isOpen: boolean;
  /** Hears of every change. */
  onChange: (text: string) => void;
}

const shortest = 5;

/** The note of a category, above its products. One that is too short does not stay. */
export function CategoryNote({ text, isOpen, onChange }: Props) {
  const leave = (written: string) => {
    // An empty note is allowed and ends here without a toast.
    if (!written || written.length === shortest) return;
    if (written.length > shortest) return ToastSuccess('Đã lưu ghi chú.', 'Thông báo', 'top');
    ToastError('Vui lòng nhập ghi chú ít nhất 5 ký tự.', 'Thông báo', 'top');
    // The short text has already reached the caller through `onChange`, so it must be overwritten:
    // a note of 4 characters becomes ''. Blanks count as characters.
    onChange('');
  };
  return (
    <View style={styles.note}>
      <FormGroup
        multiline
        editable={isOpen}
        placeholder="Nhập ghi chú"
        defaultValue={text}
        handleChangeForm={onChange}
        onClearTextAndroid={onChange}
        onEndEditing={leave}
      />
    </View>
  );
}

const styles = StyleSheet.create({ note: { padding: space.l } });
