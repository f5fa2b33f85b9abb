import { type RefObject, useRef, useState } from 'react';
import { online, type Place, runChecks } from '@/core/checks/checks';
import { alertNotify } from '@/core/overlay/dialogs';
import { ToastError } from '@/core/overlay/toasts';
import { statusOf, textOf } from '@/core/request/reply';
import { SendEmailPass } from '@/core/session/password';
import { useBusy } from '@/core/view/useBusy';
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { mayReset } from './mayReset';
import type { Shaking } from './Shake';

interface Props {
  /** The name typed for the sign-in serves here too. */
  username: string;
  setUsername: (text: string) => void;
  onClose: () => void;
}

/** What `ForgotPassword` needs to ask the server for a new password. */
export function usePasswordReset({ username, setUsername, onClose }: Props) {
  const [email, setEmail] = useState('');
  const [busy, run] = useBusy();
  const refLoginName = useRef<Shaking>(null);
  const refEmail = useRef<Shaking>(null);

  const sendMail = async () => {
    const fields: Record<string, RefObject<Shaking | null>> = { username: refLoginName, email: refEmail };
    const showPlace = ({ field = '' }: Place) => fields[field]?.current?.shake();
    if (!(await runChecks([mayReset, online('toast')], { username, email }, { showPlace }))) return;
    const reply = await SendEmailPass(username, email);
    if (!reply) return ToastError(WARNING_CONNECT_SERVER);
    if (statusOf(reply) === 200) onClose();
    alertNotify(textOf(reply));
  };

  return {
    busy,
    username,
    refLoginName,
    refEmail,
    handlerCloseRequest: onClose,
    SendMail: () => run(sendMail),
    UserNameChangeText: setUsername,
    EmailChangeText: setEmail,
  };
}
