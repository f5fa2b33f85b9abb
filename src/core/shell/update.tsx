// Updates over the air: offered to the user, fetched behind a sheet, and started by the user.
import { useSyncExternalStore } from 'react';
import { hideSheet, registerSheet } from '@/components/sheets/sheets';
import { WARNING_CONNECT_SERVER } from '@/editions/config';
import { listeners } from '@/platform/listeners';
import { allowRestart, exit, syncUpdate } from '@/platform/updates';
import type { OfferedUpdate } from '@/platform/updates/types';
import { optionConfirm } from '../overlay/dialogs';
import { ToastError } from '../overlay/toasts';
import { UpdateSystem } from './UpdateSystem';

const sheet = 'sheetUpdate';
const changes = listeners<number>();
let percent = 0;

const openSheet = registerSheet(sheet, UpdateSheet, { full: true });

function UpdateSheet() {
  const part = useSyncExternalStore(changes.add, () => percent);
  return <UpdateSystem percent={part} onUpdated={onUpdated} />;
}

async function onUpdated() {
  await allowRestart(true);
  hideSheet(sheet);
  exit();
}

const offered = ({ mandatory, description }: OfferedUpdate) =>
  new Promise<boolean>((resolve) => {
    const install = (text: string) => ({ text, action: () => resolve(true) });
    const skip = { text: 'Bỏ qua', action: () => resolve(false), style: 'cancel' as const };
    optionConfirm('Cập nhật', description, mandatory ? [install('Tiếp tục')] : [skip, install('Cập nhật')]);
  });

/** The update waits until the user starts it, so that nobody loses what they are typing. */
export async function offerUpdate() {
  await allowRestart(false);
  let isWanted = false;
  try {
    await syncUpdate({
      offered,
      downloading() {
        isWanted = true;
        void openSheet();
      },
      progress(part) {
        percent = part;
        changes.tell(part);
      },
    });
  } catch (error) {
    console.log(`update: ${error}`);
    hideSheet(sheet);
    if (isWanted) ToastError(WARNING_CONNECT_SERVER, 'Cập nhật');
  }
}
