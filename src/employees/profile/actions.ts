import { isOn } from '@/core/format/read';
import type { Navigation } from '@/core/navigation/navigation';
import { alertConfirm } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import type { Employee } from '@/core/session/record';
import type { MenuAction } from '@/reports/kit/groupedRows/ActionMenu';
import { cardIn } from './identityCard';
import type { Profile } from './useProfile';

/** The menu of the profile: scan an identity card, or ask for resignation or maternity leave. */
export function actionsOf(profile: Profile, user: Partial<Employee>, navigation: Navigation): MenuAction[] {
  const { configResign: resign = {}, configMaternity: maternity = {} } = profile.data ?? {};

  const read = (code: string) => {
    const card = cardIn(code);
    if (!card) return ToastError('Sai mã QR!');
    const save = () =>
      profile.run(async () => {
        if (await profile.save(card)) await profile.reload();
      });
    alertConfirm('Cập nhật dữ liệu', code, save, undefined, 'Cập nhật', 'Bỏ qua');
  };
  const scan: MenuAction = {
    typeAction: 'QRCODE',
    title: 'Quét mã QR - CCCD',
    iconName: 'qr-code-outline',
    onPress: () => navigation.navigate('qrcode', { onSuccess: read }),
  };
  const askToResign: MenuAction = {
    typeAction: 'RESIGN',
    title: 'Xin nghỉ việc',
    iconName: 'log-out-outline',
    onPress: () =>
      navigation.navigate('employeeresigns', {
        employeeInfo: user,
        minDateResign: resign.minDateResign,
        selectPastDate: resign.selectPastDate,
        resignLetterSample: resign.resignLetterSample,
        isCheckFile: resign.isCheckFile ?? 1,
        resignConfirmNote: resign.resignConfirmNote,
      }),
  };
  const askForMaternity: MenuAction = {
    typeAction: 'MATERNITY',
    title: 'Xin nghỉ thai sản',
    iconName: 'log-out-outline',
    onPress: () =>
      navigation.navigate('employeematernityleave', {
        employeeInfo: user,
        minDateMaternity: maternity.minDateMaternity,
        selectPastDate: maternity.selectPastDate,
        resignLetterSample: maternity.maternityLetterSample,
        isCheckFile: maternity.isCheckFile ?? 1,
        resignConfirmNote: maternity.resignConfirmNote,
        reasonMaternityDefault: maternity.reasonMaternityDefault,
        maxMonthMaternity: maternity.maxMonthResign,
      }),
  };
  return [
    ...(isOn(maternity.isShowMaternity) ? [askForMaternity] : []),
    ...(isOn(resign.isShowResign) ? [askToResign] : []),
    scan,
  ];
}
