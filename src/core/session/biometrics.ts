import { authenticate, biometryKind } from '@/platform/biometrics';
import { ToastError } from '../overlay/toasts';

/** Name of the last successful sign-in request in the protected storage. */
export const LOCALSECUIRY = 'LOCAL-SEC';

export const SERCURITY = { isEMPTY: 0, isFACEID: 1, isTOUCHID: 2, LOCALSECUIRY } as const;

type Kind = typeof SERCURITY.isEMPTY | typeof SERCURITY.isFACEID | typeof SERCURITY.isTOUCHID;

const prompt = {
  title: 'Xác thực bảo mật',
  reason: 'Xác thực vân tay',
  cancel: 'Hủy',
  fallback: 'Sử dụng mật khẩu điện thoại',
};

export const LocalSignIn = {
  /** Calls back with the kind of biometrics that the phone offers. */
  isSupportID: (callback: (kind: Kind) => void) =>
    biometryKind().then(
      (kind) => callback(kind === 'FaceID' ? SERCURITY.isFACEID : SERCURITY.isTOUCHID),
      () => callback(SERCURITY.isEMPTY),
    ),
  /** Asks for the user's face or finger. The callback gets 1, or the error. */
  onAuthenticateID: (callback: (result: 1 | Error) => void) => authenticate(prompt).then(() => callback(1), callback),
};

const lockedOut = 'Xác thực sai quá nhiều lần. Vui lòng khoá màn hình, mở lại bằng mật khẩu điện thoại rồi thử lại';

/**
 * Calls `open` once the phone has recognised its user. An iPhone asks only now whether the application may use Face ID.
 * After a refusal it can't recognise anybody, so `follow` gets the kind of biometrics anew.
 */
export const unlockWith = (open: () => void, follow: (kind: Kind) => void) =>
  LocalSignIn.onAuthenticateID((result) => {
    if (result === 1) open();
    // Android leaves it to the application to tell the user.
    else if (result.message === 'lockout') ToastError(lockedOut);
    else void LocalSignIn.isSupportID(follow);
  });
