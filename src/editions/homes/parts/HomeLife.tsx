import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { useFocus } from '@/core/events/hooks';
import { GetNotificationList } from '@/core/messages/download';
import type { Navigation } from '@/core/navigation/navigation';
import { Welcome } from '@/core/screens/splash/Welcome';
import { useAppState } from '@/core/state/store';
import { edition } from '@/editions/config';
import { askForStorage } from './askForStorage';
import { useExpiry, useExpiryOfSignIn } from './expiry';
import type { HomeState } from './home';
import { PushBanner } from './PushBanner';
import { pushRule } from './pushRules';
import { SignIn } from './SignIn';
import { syncRule } from './syncs';
import { Unlock } from './Unlock';
import { useHomeSync } from './useHomeSync';
import { usePushLinks } from './usePushLinks';

/** Milliseconds. The build for flows does without. */
const welcomeTime = Number(process.env.EXPO_PUBLIC_WELCOME_TIME || 3000);

interface Props {
  navigation: Navigation;
  /** Shown to a user who is signed in. */
  Page: ComponentType<HomeState>;
}

/** Shows the splash, then the sign-in screen of the edition or the page of the home. */
export function HomeLife({ navigation, Page }: Props) {
  const employeeId = useAppState((state) => state.userinfo.employeeId);
  const [stage, setStage] = useState<'welcome' | 'start' | 'sign-in'>('welcome');
  const signOutExpired = useExpiry();

  const begin = useEffectEvent(async () => {
    await signOutExpired();
    setStage('start');
  });
  useEffect(() => {
    void askForStorage();
    const timer = setTimeout(() => begin(), welcomeTime);
    return () => clearTimeout(timer);
  }, []);
  // An employee who appears from here on has just signed in.
  if (stage === 'start' && !employeeId) setStage('sign-in');

  if (stage === 'welcome') return <Welcome />;
  if (!employeeId) return <SignIn />;
  return <SignedIn key={employeeId} navigation={navigation} Page={Page} isStart={stage === 'start'} />;
}

function SignedIn({ navigation, Page, isStart }: Props & { isStart: boolean }) {
  const { menus, ...state } = useHomeSync(syncRule, isStart);
  usePushLinks();
  useFocus(() => void (syncRule.fetchesMessages && GetNotificationList()));
  useExpiryOfSignIn(!isStart);
  return (
    <>
      {menus && <Page navigation={navigation} menus={menus} {...state} />}
      {isStart && edition.hasUnlock && <Unlock />}
      {pushRule.banner && <PushBanner {...pushRule.banner} />}
    </>
  );
}
