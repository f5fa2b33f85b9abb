import { StyleSheet, View } from 'react-native';
import { FormGroup } from '@/components/form/FormGroup';
import { pickOne } from '@/components/pick/PickSheet';
import { Button } from '@/components/view/Button';
import { reasonOf } from '@/core/format/text';
import { ToastError } from '@/core/overlay/toasts';
import { readContacts } from '@/platform/contacts';
import { space } from '@/Themes/tokens';
import { useProfileField } from '../useGroupForm';
import { contactText, rowsOf } from './contactRows';
import type { FieldProps } from './field';

const noAccess = 'Ứng dụng chưa được cấp quyền, vui lòng cấp quyền để tiếp tục thực hiện';

/** A contact, typed or taken from the phone's address book. */
export function ContactInfo({ field }: FieldProps) {
  const { text, isOpen, change } = useProfileField(field.Ref_Code);
  const choose = async () => {
    try {
      const contacts = await readContacts();
      if (!contacts) return ToastError(noAccess, 'Lỗi quyền đọc dữ liệu');
      const rows = rowsOf(contacts);
      const title = field.ItemName ?? '';
      const searchFor = 'Tìm kiếm số điện thoại';
      const chosen = await pickOne({ title, rows, id: 'id', name: 'name', note: 'note', code: 'plain', searchFor });
      if (chosen) change(contactText(chosen));
    } catch (error) {
      ToastError(reasonOf(error), 'Lỗi quyền đọc dữ liệu');
    }
  };
  return (
    <View style={styles.field}>
      <FormGroup
        label={field.ItemName}
        editable={isOpen}
        multiline
        value={text}
        useClearAndroid={false}
        handleChangeForm={change}
      />
      <Button kind="quiet" icon="address-book" title="Chọn từ danh bạ" disabled={!isOpen} onPress={choose} />
    </View>
  );
}

const styles = StyleSheet.create({ field: { gap: space.s } });
