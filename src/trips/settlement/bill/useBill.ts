import { useState } from 'react';
import { useFault } from '@/components/form/fault';
import type { Place } from '@/core/checks/checks';
import type { useBusy } from '@/core/view/useBusy';
import { uuid } from '@/platform/uuid';
import { useDraft } from '@/storage/drafts/useDraft';
import { PostFile } from '@/storage/send/photoFiles';
import { asDropped, type CostTab, isDropped, mayChange, type TripCostRecord } from '../bills';
import { costNowOf, type TripDocument } from '../documents';
import { cancelCost, type Settling, saveCost, settle } from '../settling';
import { isSplit, numberOf, type Parts, withCosts, withVAT } from './amounts';
import { carryOnce } from './carryOnce';
import { type BillEntry, draftOf, enteredIn, isUnsent } from './entry';
import { useBillFiles } from './useBillFiles';

export interface BillPlan {
  document: TripDocument;
  tab: CostTab;
  /** The costs as the server has them. */
  cost: TripCostRecord;
  /** Runs one task at a time for the whole trip. */
  run: ReturnType<typeof useBusy>[1];
}

export type Bill = ReturnType<typeof useBill>;

/** The state of the form for one kind of costs with its bills. */
export function useBill({ document, tab, cost, run }: BillPlan) {
  const { detail } = document;
  const [saved, setSaved] = useState(cost);
  const { costs, costVAT, note } = saved;
  const isOpen = mayChange(detail, saved);
  const draft = useDraft<BillEntry>(draftOf(detail, tab), {
    known: { costs, costVAT, note },
    first: () => ({ guid: uuid() }),
    read: (json) => enteredIn(json, saved),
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

  /**
   * Returns whether the server has accepted the action. If no answer came, the server's costs show whether it arrived.
   * `onSend` runs once the user has agreed.
   */
  const send = async (
    settling: Settling,
    isDone: (now: TripCostRecord) => boolean,
    onSend?: () => Promise<unknown>,
  ) => {
    const answer = await settle(settling, showPlace, async (body) => {
      await onSend?.();
      const answer = await settling.send(body);
      const now = answer.isLost && (await costNowOf(detail, tab).catch(() => undefined));
      return now && isDone(now) ? { ...answer, isAccepted: true } : answer;
    });
    return !!answer?.isAccepted;
  };

  return {
    isOpen,
    /** Undefined until the draft has been read. */
    entry: entry && { ...saved, ...entry },
    /** Something was entered that the server does not have. */
    isUnsent: !!entry && isUnsent(saved, entry, files.list),
    fault,
    files,
    writeCosts: (text: string) => write({ ...withCosts(text), carried: numberOf(saved.nextCosts) }),
    writeVAT: (text: string) => write(withVAT(text, costNow())),
    writeNote: (note: string) => write({ note }),
    save: () =>
      run(async () => {
        const sent = (await files.now()).map((file) => ({ ...file, isSend: 1 }));
        const { costs, costVAT, note } = costNow();
        const cost = { ...saved, costs, costVAT, note, billFile: JSON.stringify(sent) };
        const noteSend = () => draft.write({ went: [...(draft.now()?.went ?? []), { costs, costVAT, note }] });
        if (!(await send(saveCost(cost, tab), (now) => !isUnsent(now, cost, sent), noteSend))) return;
        await end(cost);
        await PostFile();
      }),
    cancel: () =>
      run(async () => {
        // Only the note is sent. The amounts stay as the server has them.
        const cost = { ...saved, note: costNow().note };
        if (await send(cancelCost(detail, cost), isDropped)) await end(asDropped(cost));
      }),
    /** Carries a part of the costs over to the next month. `done` is called if the server has this part afterwards. */
    carryOver: (parts: Parts, note: string, showPlace: (place: Place) => void, done: () => unknown) =>
      run(async () => {
        const next = await carryOnce({ document, tab, cost: saved }, { parts, note }, showPlace);
        if (!next) return;
        setSaved(next);
        // The typed costs were sent with their parts, so they are no longer an entry.
        await draft.write({ costs });
        // If the server has another part from an earlier send, the user can still send this one.
        if (isSplit(next, parts)) await done();
      }),
  };
}
