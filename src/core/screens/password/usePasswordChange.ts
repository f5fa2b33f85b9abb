import { alertConfirm, MessageAcept, MessageInfo } from '@/core/overlay/dialogs';
import { statusOf, textOf } from '@/core/request/reply';
import { ChangePass } from '@/core/session/password';
import { onSignOut, RemoveUser } from '@/core/session/signOut';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import type { Passwords } from './rules';

/** Sends the new password, or signs out instead; both end the session on the phone. */
export function usePasswordChange(onEnd: (code: 0 | 1) => void) {
  const dispatch = useAppDispatch();
  const [busy, run] = useBusy();

  const change = ({ oldpass, newpass }: Passwords) =>
    run(async () => {
      const reply = await ChangePass({ oldpass, newpass });
      if (statusOf(reply) !== 200) return MessageInfo(textOf(reply));
      await RemoveUser().finally(() => dispatch(AppCreateAction.SetUserInfo({})));
      MessageAcept('Thông báo', textOf(reply), () => onEnd(1));
    });

  const signOut = () =>
    alertConfirm('Đăng xuất', 'Bạn muốn đăng xuất khỏi ứng dụng?', () =>
      run(async () => {
        if (await onSignOut(dispatch)) onEnd(0);
      }),
    );

  return { busy, change, signOut };
}
