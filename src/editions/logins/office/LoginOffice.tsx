import { online } from '@/core/checks/checks';
import { isEntered, type SignInWay } from '@/core/screens/login/signInWay';
import { type LoginProps, useLogin } from '@/core/screens/login/useLogin';
import { plainWay, tokenOfIPhone } from '../plain/plainWay';
import { ForgotPasswordView } from './ForgotPasswordView';
import { LoginView } from './LoginView';

const way: SignInWay = {
  ...plainWay,
  trims: ['username', 'password'],
  checks: [
    online('toast'),
    tokenOfIPhone('toast', 'Token Firebase'),
    isEntered('username', 'Vui lòng nhập tên đăng nhập.', 'toast', 'Tên đăng nhập'),
    isEntered('password', 'Vui lòng nhập mật khẩu.', 'toast', 'Mật khẩu'),
  ],
  resetChecks: [
    ({ username }) => !username && { text: 'Bạn chưa nhập tên đăng nhập!', title: 'Tên đăng nhập', by: 'toast' },
    ({ email }) => !email && { text: 'Bạn chưa nhập email!', title: 'Email', by: 'toast' },
    ({ email }) => !email.includes('@') && { text: 'Không đúng định dạng mail!', title: 'Email', by: 'toast' },
    online('toast', undefined, 'Kết nối mạng'),
  ],
};

export function LoginOffice({ onLoginCallBack }: LoginProps) {
  const login = useLogin(way, onLoginCallBack);
  return login.reset ? <ForgotPasswordView reset={login.reset} /> : <LoginView login={login} />;
}
