import { AppNameBuild } from '@/editions/config';
import { loginOf } from '@/editions/logins/logins';

/** The sign-in screen of the edition, loaded only when it is shown. */
export function SignIn() {
  const Login = loginOf(AppNameBuild);
  return <Login />;
}
