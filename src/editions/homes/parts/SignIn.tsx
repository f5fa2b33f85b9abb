import { AppNameBuild } from '@/editions/config';
import { loginOf } from '@/editions/logins/logins';

/** The edition's own, loaded only for whom it is shown to. */
export function SignIn() {
  const Login = loginOf(AppNameBuild);
  return <Login />;
}
