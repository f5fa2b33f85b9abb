import { useEffect, useEffectEvent } from 'react';
import { useBackButton, useEvent, useFocus } from '@/core/events/hooks';
import type { ScreenProps } from '@/core/navigation/navigation';
import { optionConfirm } from '@/core/overlay/dialogs';
import { validData_EmployeeInfo } from '@/core/session/profileCheck';
import { AppCreateAction } from '@/core/state/actions';
import { useAppDispatch, useAppState } from '@/core/state/store';
import { AppNameBuild, myrroApp, ofEdition } from '@/editions/config';
import { homeOf } from './homes';

const Home = homeOf(AppNameBuild);
/** The home of Myrro checks the profile itself, after each sync. */
const asksWhoComes = ofEdition({ [myrroApp]: false }, true);

/** The bottom of the stack: the home of the build's edition. */
export function HomePageMain({ navigation, route }: ScreenProps) {
  const dispatch = useAppDispatch();
  useProfileCheck(() => navigation.navigate('Profile'));
  // What opens from here is about all stores.
  useFocus(() => void dispatch(AppCreateAction.SetShopInfo(null)));
  // Pressing back once too often must not leave the application.
  useBackButton(() => !navigation.canGoBack());
  return <Home navigation={navigation} route={route} />;
}

/** Asks for what is missing in the employee's profile, when the home opens and after the profile is closed. */
function useProfileCheck(openProfile: () => void) {
  const employeeId = useAppState((state) => state.userinfo.employeeId);

  const tell = useEffectEvent((code: 200 | 500, text: string | null) => {
    if (!text) return;
    const later = { text: 'Bỏ qua', style: 'cancel' as const };
    const buttons =
      code === 500
        ? [{ text: 'Cập nhật ngay', action: openProfile }]
        : [later, { text: 'Đồng ý', action: openProfile }];
    optionConfirm('Thông báo', text, buttons);
  });

  useEffect(() => {
    if (employeeId && asksWhoComes) void validData_EmployeeInfo((code, text) => tell(code, text));
  }, [employeeId]);
  useEvent('REVALID_EMPLOYEEINFO', () => void validData_EmployeeInfo((code, text) => tell(code, text)));
}
