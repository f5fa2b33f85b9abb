interface Props {
  /** 1: the password was changed, or the user chose to do it later; 0: the user signed out. */
  onHideSheet: (code: 0 | 1) => void;
}

/** The sheet that asks for a new password before the old one expires. */
export function ChangePassword(_props: Props) {
  return null;
}
