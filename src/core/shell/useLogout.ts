import { checkNetwork, noNetwork } from '../network/network';
import { alertWarning } from '../overlay/dialogs';
import { Logout } from '../session/signOut';
import { bindController } from '../state/actions';
import { useAppDispatch } from '../state/store';

/** Signs out when the user agrees. */
export function useLogout() {
  const dispatch = useAppDispatch();
  return async () => {
    if (await checkNetwork()) Logout(bindController(dispatch));
    else alertWarning(noNetwork);
  };
}
