import { useEffect, useEffectEvent, useState } from 'react';
import { recordIn } from '@/core/format/read';
import type { AnyReply } from '@/core/request/request';
import { type Load, type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { isUnderway } from '../send/underway';
import { noteEntry } from '../visits/reportState';
import { useDraft } from './useDraft';

interface Options<Content> {
  visit: ReportVisit;
  /** Of its draft. */
  name: string;
  /** Reads a draft; nothing when there is none. */
  read: (json: unknown) => Content | undefined;
  /** Makes the report when the phone has none; nothing when it could not be had. */
  first: () => Promise<Content | undefined>;
  /** It comes from the server: kept at once, since the next opening may be without a network. */
  isServed?: boolean;
  /** What of it travels; all unless given. */
  dataOf?: (content: Content) => unknown;
  /** The report once it is sent. */
  sent: (content: Content) => Content;
}

/** The draft of a report that has one for each store and day. */
export const draftOfDay = ({ shopId, workDate }: ReportVisit, code: string) => `${shopId ?? 0}${code}${workDate}`;

/** A report without a table: kept whole from its first edit on, and still there when it is sent. */
export function useDraftReport<Content extends object>(options: Options<Content>) {
  const { visit, name, read, first, isServed, dataOf = (content) => content, sent } = options;
  const { value, now, isBegun, write, writing } = useDraft<{ content?: Content }>(name, {
    read: (json) => {
      // Earlier builds kept the report itself.
      const content = read(recordIn<{ content: unknown }>(json)?.content ?? json);
      return content && { content };
    },
  });
  const [made, setMade] = useState<Content>();
  const [hasFailed, setFailed] = useState(false);
  const contentNow = () => now()?.content ?? made;

  const load = async () => {
    setFailed(false);
    const content = await first();
    setMade(content);
    setFailed(!content);
    if (content && isServed) await write({ content });
  };
  const open = useEffectEvent(() => void load());
  useEffect(() => {
    if (isBegun === false) open();
  }, [isBegun]);

  /** Changes the report as it is now, without an entry of the user. */
  const keep = (change: (content: Content) => Content) => {
    const content = contentNow();
    const next = content && change(content);
    if (next && next !== content) void write({ content: next });
    return next !== content;
  };
  const edit = (change: (content: Content) => Content) => {
    if (!isUnderway(visit) && keep(change)) void noteEntry(visit);
  };

  /** The photos are those of the report unless given. */
  const send = <Reply extends AnyReply>(way: Way<Reply>, photos?: Load['photos']) =>
    sendReport(way, visit, () => {
      const carried = contentNow();
      return {
        data: carried && dataOf(carried),
        photos,
        markSent: () => (carried ? writing({ content: sent(carried) }) : []),
      };
    });

  return { content: value?.content ?? made, hasFailed, load, edit, keep, send };
}
