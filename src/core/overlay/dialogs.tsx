import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { type DialogButton, DialogCard } from './DialogCard';
import { pushOverlay } from './overlay';

type Action = () => unknown;

/** How a dialog ends without one of its buttons. */
interface Ending {
  /** A tap beside it and the back button close it. */
  outside?: true;
  /** Runs when the dialog's window closes before the user has answered, so that the waiting code goes on. */
  gone?: Action;
}

function show(title: string, text: string, buttons: DialogButton[], { outside, gone }: Ending = {}) {
  let open = true;
  const close = (action?: Action) => {
    if (!open) return;
    open = false;
    remove();
    action?.();
  };
  const leave = outside && (() => close());
  const remove = pushOverlay(
    <DialogCard
      title={title}
      text={String(text ?? '')}
      buttons={buttons}
      onPress={(button) => close(button.action)}
      onOutside={leave}
    />,
    {
      isDialog: true,
      // On a small phone, there is no room for a text and three buttons above the keyboard.
      keepsKeyboard: buttons.length < 3,
      onBack: leave,
      // A message must stay readable when its window closes.
      onGone: outside ? undefined : () => close(gone),
    },
  );
}

const note = (title: string, text: string) => show(title, text, [{ text: 'Đóng' }], { outside: true });

export const alertError = (text: string) => note('Lỗi', text || WARNING_CONNECT_SERVER);
export const alertWarning = (text: string) => note('Chú ý', text);
export const alertNotify = (text: string) => note('Thông báo', text);
export const MessageInfo = (text: string, title = 'Thông tin') => note(title, text);
/** Shows only a text, without a title. */
export const plainAlert = (text: string) => note('', text);

const twoButtons = (no: string, cancel: Action | undefined, ok: string, action: Action): DialogButton[] => [
  { text: no, action: cancel, style: 'cancel' },
  { text: ok, action },
];

export function Message(title: string, text: string, action: Action, cancel?: Action, ok = 'Ok', no = 'Huỷ') {
  show(title, text, twoButtons(no, cancel, ok, action), { gone: cancel });
}

export function alertConfirm(title: string, text: string, yes: Action, no?: Action, yesText = 'Có', noText = 'Không') {
  Message(title, text, yes, no, yesText, noText);
}

export const optionConfirm = (title: string, text: string, buttons: DialogButton[]) =>
  show(title, text, buttons, { gone: buttons.find((button) => button.style === 'cancel')?.action });

export function MessageAction(text: string, action: Action, cancelText = 'Huỷ', actionText = 'Đồng ý') {
  Message('Xác nhận', text, action, undefined, actionText, cancelText);
}

/** A question with two real choices. If its window closes, neither is made. */
export function MessageAction2(
  text: string,
  first: Action,
  second: Action,
  secondText = 'Không',
  firstText = 'Đồng ý',
) {
  show('Xác nhận', text, twoButtons(secondText, second, firstText, first));
}

export const MessageAcept = (title: string, text: string, action: Action) =>
  show(title, text, [{ text: 'Đồng ý', action }]);

export function MessageSetting(title: string, text: string, openSettings: Action) {
  Message(title, text, openSettings, undefined, 'Cài đặt', 'Đóng');
}

/** Asks and waits for the answer; true only for the yes button. */
export const confirm = (title: string, text: string, yesText?: string, noText?: string): Promise<boolean> =>
  new Promise((resolve) => {
    alertConfirm(
      title,
      text,
      () => resolve(true),
      () => resolve(false),
      yesText,
      noText,
    );
  });
