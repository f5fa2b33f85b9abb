import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { Answer } from '@/core/request/request';
import { type Load, type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { isUnderway } from '../send/underway';
import { noteEntry } from '../visits/reportState';
import { readDraft, writeDraft, writingDraft } from './drafts';

interface Options<Content> {
  visit: ReportVisit;
  /** Of its draft. */
  name: string;
  /** Reads a draft; nothing when there is none. */
  read: (json: unknown) => Content | undefined;
  /** Makes the report when the phone has none; nothing when it could not be had. */
  first: () => Promise<Content | undefined>;
  /** What of it travels; all unless given. */
  dataOf?: (content: Content) => unknown;
  /** The report once it is sent. */
  sent: (content: Content) => Content;
}

/** The draft of a report that has one for each store and day. */
export const draftOfDay = ({ shopId, workDate }: ReportVisit, code: string) => `${shopId ?? 0}${code}${workDate}`;

/** A report without a table: kept whole from its first edit on, and still there when it is sent. */
export function useDraftReport<Content extends object>(options: Options<Content>) {
  const { visit, name, read, first, dataOf = (content) => content, sent } = options;
  const [content, setContent] = useState<Content>();
  const [hasFailed, setFailed] = useState(false);
  const latest = useRef(content);
  const show = (next: Content) => {
    latest.current = next;
    setContent(next);
  };
  const keep = (next: Content) => {
    show(next);
    return writeDraft(name, next);
  };

  const load = async () => {
    setFailed(false);
    const kept = read(await readDraft(name));
    if (kept) return show(kept);
    const made = await first();
    if (made) show(made);
    setFailed(!made);
  };
  const open = useEffectEvent(() => void load());
  useEffect(() => open(), []);

  /** Changes the report as it is now. */
  const edit = (change: (content: Content) => Content) => {
    const now = latest.current;
    if (!now || isUnderway(visit)) return;
    const next = change(now);
    if (next === now) return;
    void noteEntry(visit);
    void keep(next);
  };

  /** Changes what is in view, such as a page: that is no entry. */
  const look = (change: (content: Content) => Content) => latest.current && show(change(latest.current));

  /** The photos are those of the report unless given. */
  const send = <Reply extends Answer>(way: Way<Reply>, photos?: Load['photos']) =>
    sendReport(way, visit, () => {
      const carried = latest.current;
      const markSent = () => {
        if (!carried) return [];
        const next = sent(carried);
        show(next);
        return writingDraft(name, next);
      };
      return { data: carried && dataOf(carried), photos, markSent };
    });

  return { content, hasFailed, load, edit, look, send };
}
