import { today } from '@/core/format/dates';
import { RemoveUser } from '@/core/session/signOut';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';

/** On its last day an account no longer counts; one without such a day never ends. */
export const hasExpired = (expriedDate: unknown) => Number(expriedDate) > 0 && today() >= Number(expriedDate);

/** Signs out who is signed in with an account that has expired. */
export function useExpiry() {
  const dispatch = useAppDispatch();
  const { employeeId, expriedDate } = useAppState((state) => state.userinfo);
  return async () => {
    if (!employeeId || !hasExpired(expriedDate)) return;
    await RemoveUser().catch((error) => console.log(`expired: ${error}`));
    await dispatch(AppCreateAction.SetUserInfo({}));
  };
}
