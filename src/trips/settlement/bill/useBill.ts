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
  /** As the server has them. */
  cost: TripCostRecord;
  /** One thing at a time is done with a trip. */
  run: ReturnType<typeof useBusy>[1];
}

export type Bill = ReturnType<typeof useBill>;

/** The costs of one kind that a trip has, with their bills, and what is done with them. */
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

  /** Answers whether it is done: after a lost answer, whether the server has it as it was sent. */
  const send = async (settling: Settling, isDone: (now: TripCostRecord) => boolean) => {
    const answer = await settle(settling, showPlace, async (body) => {
      const answer = await settling.send(body);
      const now = answer.isLost && (await costNowOf(detail, tab).catch(() => undefined));
      return now && isDone(now) ? { ...answer, isAccepted: true } : answer;
    });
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
    writeCosts: (text: string) => write({ ...withCosts(text), carried: numberOf(saved.nextCosts) }),
    writeVAT: (text: string) => write(withVAT(text, costNow())),
    writeNote: (note: string) => write({ note }),
    save: () =>
      run(async () => {
        const sent = (await files.now()).map((file) => ({ ...file, isSend: 1 }));
        const { costs, costVAT, note } = costNow();
        const cost = { ...saved, costs, costVAT, note, billFile: JSON.stringify(sent) };
        await draft.write({ went: [...(draft.now()?.went ?? []), { costs, costVAT, note }] });
        if (!(await send(saveCost(cost, tab), (now) => !isUnsent(now, cost, sent)))) return;
        await end(cost);
        await PostFile();
      }),
    cancel: () =>
      run(async () => {
        // Only the note goes: the amounts stay those that the server has.
        const cost = { ...saved, note: costNow().note };
        if (await send(cancelCost(detail, cost), isDropped)) await end(asDropped(cost));
      }),
    /** Leaves a part of the costs to the next month; `done` follows once the server has agreed. */
    carryOver: (parts: Parts, note: string, showPlace: (place: Place) => void, done: () => unknown) =>
      run(async () => {
        const next = await carryOnce({ document, tab, cost: saved }, { parts, note }, showPlace);
        if (!next) return;
        setSaved(next);
        // What was typed of them has gone with their parts.
        await draft.write({ costs });
        // Another part that went before stands: the one that is wanted now can still go.
        if (isSplit(next, parts)) await done();
      }),
  };
}
