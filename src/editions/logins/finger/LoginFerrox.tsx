import { Button } from '@/components/view/Button';
import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { radius } from '@/Themes/tokens';
import { FingerLogin } from './FingerLogin';
import { fingerWay } from './fingerWay';
import { storedSignIn } from './storedSignIn';
import { useHasFinger } from './useHasFinger';

const way = fingerWay('toast', 'Lỗi');

export function LoginFerrox({ onLoginCallBack }: LoginProps) {
  const login = useLogin(way, onLoginCallBack);
  const again = () => void login.signInAs(storedSignIn);
  return (
    <FingerLogin login={login} isLinkBelow>
      {useHasFinger() && (
        <Button icon="fingerprint" title="Xác thực ngay" onPress={again} style={{ borderRadius: radius.round }} />
      )}
    </FingerLogin>
  );
}
