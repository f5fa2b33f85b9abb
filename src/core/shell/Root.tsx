import { useEffect, useState } from 'react';
import { Appearance, Platform, StatusBar, View } from 'react-native';
import { AppModal } from '@/components/modal/AppModal';
import { InAppMess, Notification } from '@/core/screens/messages/root';
import { AdhocNow } from '@/core/screens/survey/root';
import { darkMode } from '@/Themes/palettes';
import { AppCreateAction } from '../state/actions';
import { useAppDispatch, useAppState, useColors } from '../state/store';
import { Frame } from '../view/Frame';
import { HomeNavigation } from './HomeNavigation';
import { NetworkChecking } from './NetworkChecking';
import { goOnForEmployee, restore, startServices } from './start';
import { useInAppMessage } from './useInAppMessage';
import { usePushMessages } from './usePushMessages';
import { useReturns } from './useReturns';

/** The screens, and what is shown above all of them. */
export function Root() {
  const dispatch = useAppDispatch();
  const isRestored = useRestored();
  const isSurveyDue = useAppState((state) => state.formstatus);
  const survey = useAppState((state) => state.formdata);
  const inApp = useInAppMessage();
  const push = usePushMessages(inApp.show);
  const closeInApp = () => inApp.show(0);
  useReturns(inApp.look);
  useEmployee();
  useNativeColors();

  if (!isRestored) return <Ground />;
  return (
    <>
      <StatusBar barStyle="light-content" />
      <HomeNavigation />
      <NetworkChecking />
      <AppModal visible={isSurveyDue} isLocked onClose={() => void dispatch(AppCreateAction.SetFormStatus(false))}>
        <AdhocNow data={survey} />
      </AppModal>
      <AppModal visible={inApp.isOpen} isLocked onClose={closeInApp}>
        <InAppMess inAppId={inApp.id} close={closeInApp} />
      </AppModal>
      <Frame key={push.message?.sentTime} instead={() => null}>
        {push.message && <Notification data={push.message} onClose={push.hide} />}
      </Frame>
    </>
  );
}

function useRestored() {
  const dispatch = useAppDispatch();
  const [isRestored, setRestored] = useState(false);
  useEffect(() => {
    void restore(dispatch).finally(() => setRestored(true));
    startServices();
  }, [dispatch]);
  return isRestored;
}

/** Runs at the start and after a sign-in, because the employee may have something unsent. */
function useEmployee() {
  const employeeId = useAppState((state) => state.userinfo.employeeId);
  useEffect(() => {
    if (employeeId) void goOnForEmployee();
  }, [employeeId]);
}

/**
 * Lets an iPhone draw the keyboard, maps, scroll bars and the button that clears a field in the application's theme.
 * Otherwise they follow the phone's, and can hardly be seen if it differs.
 */
function useNativeColors() {
  const isDark = useAppState((state) => state.appcolor === darkMode);
  useEffect(() => {
    if (Platform.OS === 'ios') Appearance.setColorScheme(isDark ? 'dark' : 'light');
  }, [isDark]);
}

/** Follows the phone's own splash, in the same colour. */
function Ground() {
  const { primary } = useColors();
  return <View style={{ flex: 1, backgroundColor: primary }} />;
}
