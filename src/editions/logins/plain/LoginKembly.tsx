import type { FormGroupProps } from '@/components/form/FormGroup';
import { Button } from '@/components/view/Button';
import { LoginFields } from '@/core/screens/login/LoginFields';
import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { useColors } from '@/core/state/store';
import { font, radius, space } from '@/Themes/tokens';
import { CompanyLines } from '../parts/CompanyLines';
import { Forgotten } from '../parts/Forgotten';
import { LoginPage } from '../parts/LoginPage';
import { Progress } from '../parts/Progress';
import { Rosette } from '../parts/pictures';
import { VersionLine } from '../parts/VersionLine';
import { Greeting } from './Greeting';
import { plainWay } from './plainWay';

export function LoginKembly({ onLoginCallBack }: LoginProps) {
  const { primary, surface } = useColors();
  const login = useLogin(plainWay, onLoginCallBack);
  const round: FormGroupProps = {
    nonBorder: true,
    containerStyle: { backgroundColor: surface, borderRadius: radius.l * 2, paddingHorizontal: space.s },
  };
  return (
    <LoginPage login={login} ground={primary} isCard foot={<CompanyLines />}>
      <Rosette />
      <Progress login={login} />
      <Greeting size={font.large} align="center" />
      <LoginFields
        login={login}
        name={{ ...round, title: 'Tài khoản' }}
        secret={{ ...round, title: 'Mật khẩu', placeholder: 'Nhập mật khẩu' }}
      />
      <Forgotten onPress={login.onForgotten} />
      <Button title="Đăng nhập" onPress={() => void login.onLoginPress()} style={{ alignSelf: 'flex-end' }} />
      <VersionLine />
    </LoginPage>
  );
}
