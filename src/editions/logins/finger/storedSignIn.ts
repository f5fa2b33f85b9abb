import { recordIn } from '@/core/format/read';
import { ToastError } from '@/core/overlay/toasts';
import type { Credentials } from '@/core/screens/login/signInWay';
import { LOCALSECUIRY, LocalSignIn } from '@/core/session/biometrics';
import { secrets } from '@/platform/secrets';

/** The texts for errors of the phone. */
const reasons: Record<string, string> = {
  user_cancel: 'Bạn đã hủy xác thực',
  lockout: 'Xác thực sai quá nhiều lần, vui lòng đăng nhập bằng mật khẩu',
};

const refuse = (text: string) => {
  ToastError(text, 'Lỗi', 'top');
  return undefined;
};

/**
 * Asks for the user's face or finger. Returns the name and password of the last sign-in on this phone, or undefined
 * after a refusal.
 */
export async function storedSignIn(): Promise<Credentials | undefined> {
  const result = await new Promise<1 | Error>((done) => LocalSignIn.onAuthenticateID(done));
  if (result !== 1) return refuse(reasons[result.message] ?? 'Không xác thực được khuôn mặt hoặc vân tay');
  const { username, password } = recordIn<Credentials>(await secrets.get(LOCALSECUIRY)) ?? {};
  if (!username || !password) return refuse('Chưa xác thực tài khoản trên thiết bị này');
  return { username, password };
}
