import { useState } from 'react';
import { useFault } from '@/components/form/fault';
import type { Place } from '@/core/checks/checks';
import type { useBusy } from '@/core/view/useBusy';
import { useSendOnce } from '@/core/view/useSendOnce';
import { uuid } from '@/platform/uuid';
import { useDraft } from '@/storage/drafts/useDraft';
import { PostFile } from '@/storage/send/photoFiles';
import { GetDataTripBillsDetail } from '@/storage/trips/trips';
import {
  asDropped,
  type CostTab,
  costOf,
  isDropped,
  mayChange,
  type TripBillDetail,
  type TripCostRecord,
} from '../bills';
import type { TripDocument } from '../documents';
import { cancelCost, carryOverCost, type Settling, saveCost, settle } from '../settling';
import { isCarried, type Parts, withCosts, withVAT } from './amounts';
import { type BillEntry, draftOf, isUnsent, isUntouched } from './entry';
import { useBillFiles } from './useBillFiles';

export interface BillPlan {
  document: TripDocument;
  tab: CostTab;
  /** As the server has them. */
  cost: TripCostRecord;
  /** One thing at a time is done with a trip. */
  run: ReturnType<typeof useBusy>[1];
}

export type Bill = ReturnType<typeof useBill>;

/** The costs of one kind that a trip has, with their bills, and what is done with them. */
export function useBill({ document, tab, cost, run }: BillPlan) {
  const { detail, month } = document;
  const [saved, setSaved] = useState(cost);
  const { costs, costVAT, note } = saved;
  const isOpen = mayChange(detail, saved);
  const draft = useDraft<BillEntry>(draftOf(detail, tab), {
    known: { costs, costVAT, note },
    first: () => ({ guid: uuid() }),
  });
  const [fault, showPlace] = useFault();
  const entry = isOpen ? draft.value : { costs, costVAT, note, guid: '' };
  const files = useBillFiles({ document, tab, run, saved, entry, draft });

  const write = (values: Partial<BillEntry>) => {
    fault?.end();
    void draft.write(values);
  };
  const costNow = (): TripCostRecord => {
    const { costs, costVAT, note } = draft.now() as BillEntry;
    return { ...saved, costs, costVAT, note };
  };
  const end = (next: TripCostRecord) => {
    setSaved(next);
    return draft.end();
  };

  const sendOnce = useSendOnce();
  /**
   * Answers whether it is done. After a lost answer the server tells what it has by now: what `isDone` finds there has
   * arrived, and what is as before has not. Anything else nobody knows: that goes again only if it may come twice.
   */
  const send = async (
    settling: Settling,
    showPlace: (place: Place) => void,
    isDone: (now: TripCostRecord) => boolean,
    mayRepeat = true,
  ): Promise<boolean> => {
    let hasFailed = false;
    const hasArrived = async () => {
      hasFailed = false;
      const now = costOf(await GetDataTripBillsDetail<TripBillDetail>(detail.detailId), tab.ref_Name);
      if (now && isDone(now)) return true;
      hasFailed = !!now && isUntouched(now, saved);
      if (!hasFailed && !mayRepeat)
        throw new Error('Chứng từ trên hệ thống đã thay đổi, vui lòng mở lại trước khi gửi');
      return false;
    };
    const deliver = async (body: object) => {
      const answer = await sendOnce(() => settling.send(body), hasArrived);
      return { ...answer, isLost: answer.isLost && !hasFailed };
    };
    const answer = await settle({ ...settling, send: deliver }, showPlace);
    return !!answer?.isAccepted;
  };

  return {
    isOpen,
    /** Nothing until the phone has told what was entered before. */
    entry: entry && { ...saved, ...entry },
    /** Something was entered that the server does not have. */
    isUnsent: !!entry && isUnsent(saved, entry, files.list),
    fault,
    files,
    writeCosts: (text: string) => write(withCosts(text)),
    writeVAT: (text: string) => write(withVAT(text, costNow())),
    writeNote: (note: string) => write({ note }),
    save: () =>
      run(async () => {
        const sent = (await files.now()).map((file) => ({ ...file, isSend: 1 }));
        const cost = { ...costNow(), billFile: JSON.stringify(sent) };
        if (!(await send(saveCost(cost, tab), showPlace, (now) => !isUnsent(now, cost, sent)))) return;
        await end(cost);
        await PostFile();
      }),
    cancel: () =>
      run(async () => {
        // Only the note goes: the amounts stay those that the server has.
        const cost = { ...saved, note: costNow().note };
        if (await send(cancelCost(detail, cost), showPlace, isDropped)) await end(asDropped(cost));
      }),
    /** Leaves a part of the costs to the next month; `done` follows once the server has agreed. */
    carryOver: (parts: Parts, note: string, showPlace: (place: Place) => void, done: () => unknown) =>
      run(async () => {
        const { itemId } = saved;
        const carrying = carryOverCost(detail, { itemId, ...parts, note }, month, tab);
        if (!(await send(carrying, showPlace, (now) => isCarried(now, saved, parts), false))) return;
        setSaved({ ...saved, ...parts });
        // What was typed of them has gone with their parts.
        await draft.write({ costs });
        await done();
      }),
  };
}
