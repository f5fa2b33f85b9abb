import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { listIn } from '@/core/format/read';
import type { ApiReply } from '@/core/request/reply';
import { type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { isUnderway } from '../send/underway';
import { noteEntry } from '../visits/reportState';
import { readDraft, writeDraft } from './drafts';

interface Options<Line> {
  visit: ReportVisit;
  /** Names the kind of report among the drafts. */
  code: string;
  /** Makes the lines when the phone has none; nothing when they could not be had. */
  first: () => Promise<Line[] | undefined>;
  /** What the lines of a sent report say. */
  sent: Partial<Line>;
}

/** A report whose lines have no table: one list for a store and day, kept whole at each edit, until it is sent and after. */
export function useDraftReport<Line extends object>({ visit, code, first, sent }: Options<Line>) {
  const name = `${visit.shopId ?? 0}${code}${visit.workDate}`;
  const [lines, setLines] = useState<Line[]>();
  const [hasFailed, setFailed] = useState(false);
  const latest = useRef(lines);
  const show = (next: Line[]) => {
    latest.current = next;
    setLines(next);
  };
  const keep = (next: Line[]) => {
    show(next);
    return writeDraft(name, next);
  };

  const load = async () => {
    setFailed(false);
    const kept = listIn<Line>(await readDraft(name));
    if (kept?.length) return show(kept);
    const made = await first();
    if (made) await keep(made);
    setFailed(!made);
  };
  const open = useEffectEvent(() => void load());
  useEffect(() => open(), []);

  /** Changes the lines as they are now. */
  const edit = (change: (lines: Line[]) => Line[]) => {
    if (!latest.current || isUnderway(visit)) return;
    void noteEntry(visit);
    void keep(change(latest.current));
  };

  const send = (way: Way<ApiReply>) =>
    sendReport(way, visit, () => {
      const carried = latest.current ?? [];
      return { data: carried, markSent: () => keep(carried.map((line) => ({ ...line, ...sent }))) };
    });

  return { lines, hasFailed, load, edit, send };
}
