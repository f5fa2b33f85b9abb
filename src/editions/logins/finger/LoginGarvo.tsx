import { StyleSheet, View } from 'react-native';
import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { FingerLogin } from './FingerLogin';
import { fingerWay } from './fingerWay';
import { Finger } from './OtherWays';

const way = fingerWay('toast', 'Lỗi');

export function LoginGarvo({ onLoginCallBack }: LoginProps) {
  const login = useLogin(way, onLoginCallBack);
  return (
    <FingerLogin login={login} shape={<View style={styles.shape} />}>
      <Finger login={login} />
    </FingerLogin>
  );
}

const styles = StyleSheet.create({
  shape: {
    position: 'absolute',
    right: -110,
    bottom: 20,
    width: 240,
    height: 240,
    borderRadius: 70,
    backgroundColor: '#ffffff1f',
    transform: [{ rotate: '35deg' }],
  },
});
