import Animated, { useAnimatedStyle, useSharedValue, withSequence, withTiming } from 'react-native-reanimated';
import { Button } from '@/components/view/Button';
import { online } from '@/core/checks/checks';
import { emit } from '@/core/events/events';
import { LoginFields } from '@/core/screens/login/LoginFields';
import type { SignInWay } from '@/core/screens/login/signInWay';
import { useLogin } from '@/core/screens/login/useLogin';
import { PlainLogin } from './PlainLogin';
import { fieldChecks, plainWay, saveAndWait, toastWay } from './plainWay';

const way: SignInWay = {
  ...toastWay,
  checks: [online('toast', undefined, 'Mạng'), ...fieldChecks('toast', 'Thông báo')],
  // The server knows no other platform.
  request: (all) => ({ ...plainWay.request(all), Platform: 'android' }),
  save: saveAndWait(1000),
};

/** After a sign-in, this event makes the home start a sync. */
const tellHome = () => emit('updatealldata');

export function LoginWendal() {
  const login = useLogin(way, tellHome);
  const scale = useSharedValue(1);
  const pressed = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  const signIn = () => {
    scale.set(withSequence(withTiming(0.95, { duration: 100 }), withTiming(1, { duration: 100 })));
    void login.onLoginPress();
  };
  return (
    <PlainLogin
      login={login}
      fields={<LoginFields login={login} secret={{ onSubmitEditing: signIn }} />}
      button={
        <Animated.View style={pressed}>
          <Button title="Đăng nhập" disabled={login.busy} onPress={signIn} style={login.busy && { opacity: 0.3 }} />
        </Animated.View>
      }
    />
  );
}
