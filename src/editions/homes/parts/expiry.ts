import { useEffect, useEffectEvent } from 'react';
import { today } from '@/core/format/dates';
import { RemoveUser } from '@/core/session/signOut';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import { edition } from '@/editions/config';

/** On its last day an account no longer counts; one without such a day never ends. */
const hasExpired = (expriedDate: unknown) => Number(expriedDate) > 0 && today() >= Number(expriedDate);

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

/** Where the edition wants it, who signs in with such an account is soon signed out again. */
export function useExpiryOfSignIn(hasSignedIn: boolean) {
  const signOutExpired = useEffectEvent(useExpiry());
  useEffect(() => {
    if (!hasSignedIn || !edition.checksExpiryOfSignIn) return;
    const timer = setTimeout(() => signOutExpired(), 3000);
    return () => clearTimeout(timer);
  }, [hasSignedIn]);
}
