interface Props {
  /** After a sign-in with a password has been stored. */
  onLoginCallBack?: () => unknown;
}

/** The sign-in screen of the editions that have none of their own. */
export function Login(_props: Props) {
  return null;
}
