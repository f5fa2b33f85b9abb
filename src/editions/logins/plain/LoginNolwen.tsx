import { Button } from '@/components/view/Button';
import { LoginFields } from '@/core/screens/login/LoginFields';
import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { useColors } from '@/core/state/store';
import { CompanyLines } from '../parts/CompanyLines';
import { Forgotten } from '../parts/Forgotten';
import { LoginPage } from '../parts/LoginPage';
import { Progress } from '../parts/Progress';
import { Logo } from '../parts/pictures';
import { VersionLine } from '../parts/VersionLine';
import { plainWay } from './plainWay';

export function LoginNolwen({ onLoginCallBack }: LoginProps) {
  const { primary } = useColors();
  const login = useLogin(plainWay, onLoginCallBack);
  return (
    <LoginPage login={login} ground={primary} isCard foot={<CompanyLines />}>
      <Logo size={120} />
      <Progress login={login} />
      <LoginFields login={login} name={{ title: 'User name' }} secret={{ title: 'Password' }} />
      <Button title="Đăng nhập" onPress={() => void login.onLoginPress()} />
      <Forgotten onPress={login.onForgotten} align="center" />
      <VersionLine />
    </LoginPage>
  );
}
