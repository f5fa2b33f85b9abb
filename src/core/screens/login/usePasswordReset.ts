import { type RefObject, useRef, useState } from 'react';
import { type Place, runChecks } from '@/core/checks/checks';
import { alertNotify } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { LOCALSECUIRY } from '@/core/session/biometrics';
import { SendEmailPass } from '@/core/session/password';
import { useBusy } from '@/core/view/useBusy';
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { secrets } from '@/platform/secrets';
import type { Shaking } from './Shake';
import type { SignInWay } from './signInWay';

interface Props {
  /** The name typed for the sign-in is used here, too. */
  username: string;
  setUsername: (text: string) => void;
  way: SignInWay;
  onClose: () => void;
}

/** What `ForgotPassword` needs to ask the server for a new password. */
export function usePasswordReset({ username, setUsername, way, onClose }: Props) {
  const [email, setEmail] = useState('');
  const [busy, run] = useBusy();
  const refLoginName = useRef<Shaking>(null);
  const refEmail = useRef<Shaking>(null);

  const sendMail = async () => {
    const fields: Record<string, RefObject<Shaking | null>> = { username: refLoginName, email: refEmail };
    const showPlace = ({ field = '' }: Place) => fields[field]?.current?.shake();
    const tidy = (text: string) => (way.trims?.length ? text.trim() : text);
    const asked = { username: tidy(username), email: tidy(email) };
    if (!(await runChecks(way.resetChecks, asked, { showPlace }))) return;
    const reply = await SendEmailPass(asked.username, asked.email);
    if (!reply) return ToastError(WARNING_CONNECT_SERVER);
    if (statusOf(reply) === 200) {
      // A sign-in by face or finger would still send the old password.
      await secrets.remove(LOCALSECUIRY);
      onClose();
    }
    alertNotify(textOf(reply));
  };

  return {
    busy,
    username,
    email,
    refLoginName,
    refEmail,
    handlerCloseRequest: onClose,
    SendMail: () => run(sendMail),
    UserNameChangeText: setUsername,
    EmailChangeText: setEmail,
  };
}
