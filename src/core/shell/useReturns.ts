import { useRef } from 'react';
import { isPicking } from '@/platform/camera';
import { restart } from '@/platform/updates';
import { useForeground } from '../events/hooks';
import { TODAY, today } from '../format/dates';
import { AppCreateAction } from '../state/actions';
import { useAppDispatch, useAppState } from '../state/store';
import { hasUnsaved } from '../view/unsaved';
import { CheckChagePass } from './changePassword';
import { isOutdated } from './isOutdated';
import { workForEmployee } from './start';

/** What happens each time the user comes back to the application. */
export function useReturns(lookForInApp: () => unknown) {
  const dispatch = useAppDispatch();
  const employeeId = useAppState((state) => state.userinfo.employeeId);

  const isDue = useRef(false);
  useForeground(async (left) => {
    isDue.current ||= isOutdated(left);
    // While the user is away, Android stops the timers, and with them every request. A send of yesterday then ends right
    // after the return, and must not keep yesterday's stores on the screen.
    if (isDue.current && today() !== TODAY && hasUnsaved()) await new Promise((later) => setTimeout(later, 1000));
    // A restart would lose a photo that is being taken, entries that only a screen has, and the answer to what is being
    // sent.
    if (isDue.current && !isPicking() && !hasUnsaved()) return void restart();
    void CheckChagePass();
    lookForInApp();
    if (!employeeId) return;
    void workForEmployee();
    void dispatch(AppCreateAction.GetFormNow());
  });
}
