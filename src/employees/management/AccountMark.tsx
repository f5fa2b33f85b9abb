import { View } from 'react-native';
import { Icon } from '@/components/icon/Icon';
import { isOn } from '@/core/format/read';
import { useColors } from '@/core/state/store';
import { readable } from '@/core/view/readable';
import type { ManagedEmployee } from '@/storage/employee/Employee';

/** Whether an employee can sign in. */
export function AccountMark({ status }: Pick<ManagedEmployee, 'status'>) {
  const { success, danger, light } = useColors();
  const isOpen = isOn(status);
  return (
    <View role="img" aria-label={isOpen ? 'Tài khoản đang mở' : 'Tài khoản đã khoá'}>
      <Icon
        name={isOpen ? 'check-circle' : 'times-circle'}
        size={16}
        color={readable(isOpen ? success : danger, light)}
      />
    </View>
  );
}
