import { useEffect, useEffectEvent } from 'react';
import { today } from '@/core/format/dates';
import { RemoveUser } from '@/core/session/signOut';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import { edition } from '@/editions/config';

/** On its last day, an account has already expired. Without a last day, it never expires. */
const hasExpired = (expriedDate: unknown) => Number(expriedDate) > 0 && today() >= Number(expriedDate);

/** Returns a function that signs out the employee if the account has expired. */
export function useExpiry() {
  const dispatch = useAppDispatch();
  const { employeeId, expriedDate } = useAppState((state) => state.userinfo);
  return async () => {
    if (!employeeId || !hasExpired(expriedDate)) return;
    await RemoveUser().catch((error) => console.log(`expired: ${error}`));
    await dispatch(AppCreateAction.SetUserInfo({}));
  };
}

/** In some editions, soon signs out an employee who has just signed in with an expired account. */
export function useExpiryOfSignIn(hasSignedIn: boolean) {
  const signOutExpired = useEffectEvent(useExpiry());
  useEffect(() => {
    if (!hasSignedIn || !edition.checksExpiryOfSignIn) return;
    const timer = setTimeout(() => signOutExpired(), 3000);
    return () => clearTimeout(timer);
  }, [hasSignedIn]);
}
