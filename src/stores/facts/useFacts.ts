import { useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { pickOnwards } from '@/components/pick/PickSheet';
import { agrees, type Check, type Checks, online, runChecks } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { ToastError } from '@/core/overlay/toasts';
import { dataOf } from '@/core/request/dataOf';
import { useBusy } from '@/core/view/useBusy';
import { useEdits } from '@/core/view/useEdits';
import { useLoaded } from '@/core/view/useLoaded';
import { GetDataAllRegion, uploadProfileShop } from '@/storage/stores/storeRequests';
import { type Region, treeIn } from '../regions/regions';
import { faults } from './faults';
import { choice, type Facts, firstOpen, type Part, parts, withCodes } from './place';

const reportId = 24;

const isChosen =
  (part: Part): Check<Facts> =>
  (store) => {
    const { title, code } = parts[part];
    return (
      !store[code] && {
        text: `Bạn chưa chọn ${title}, vui lòng chọn ${title} trước khi gửi!!`,
        by: 'toast',
        at: { field: part },
      }
    );
  };
const checks: Checks<Facts> = [
  isChosen('province'),
  isChosen('district'),
  isChosen('town'),
  agrees('Chú ý', 'Bạn có chắc chắn muốn cập nhật dữ liệu cửa hàng ?'),
  online('toast'),
];

/** The form for the data of a store. `onSent` is called only when the server has accepted it. */
export function useFacts(store: Partial<Facts>, onSent: () => unknown) {
  const [received] = useState(store);
  const { data: tree, ...loading } = useLoaded(async () => treeIn(await dataOf(GetDataAllRegion)));
  const { row, rowNow, edit, isChanged } = useEdits<Facts>(tree ? withCodes(tree, received) : received);
  const [fault, showPlace] = useFault();
  const [busy, run] = useBusy();

  const choosePlace = (pressed: Part) =>
    tree &&
    pickOnwards<Part, Region>(firstOpen(rowNow(), pressed), {
      choiceOf: (part) => {
        const { title, code, rowsOf } = parts[part];
        const now = rowNow();
        return { title, rows: rowsOf(tree, now), id: code, name: 'itemName', chosen: [now[code]] };
      },
      take: (part, region) => edit(choice(received, part, region)),
      after: (part) => parts[part].after,
    });

  /** Replaces a wrong text with the one that the store had. */
  const leave = (field: keyof typeof faults, text: string) => {
    const had = received[field] ?? null;
    const wrong = text !== (had ?? '') && faults[field](text);
    if (!wrong) return;
    ToastError(wrong, 'Thông báo', 'top');
    edit({ [field]: had });
  };

  const send = () =>
    run(async () => {
      Keyboard.dismiss();
      if (!(await runChecks(checks, rowNow(), { showPlace }))) return;
      await uploadProfileShop([rowNow()], { shopId: received.shopId, workDate: today(), reportId }, onSent);
    });
  return { store: row, isChanged, isKnown: !!tree, ...loading, edit, choosePlace, leave, fault, busy, send };
}
