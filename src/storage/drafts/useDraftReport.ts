import { useEffect, useEffectEvent, useState } from 'react';
import { recordIn } from '@/core/format/read';
import type { AnyReply } from '@/core/request/request';
import { type Load, type ReportVisit, sendReport, type Way } from '../send/sendReport';
import { isUnderway } from '../send/underway';
import { noteEntry } from '../visits/reportState';
import { useDraft } from './useDraft';

interface Options<Content> {
  visit: ReportVisit;
  /** The name of the draft. */
  name: string;
  /** Reads the content of a draft; undefined when there is none. */
  read: (json: unknown) => Content | undefined;
  /** Makes or loads the report when there is no draft; undefined when that failed. */
  first: () => Promise<Content | undefined>;
  /**
   * `first` loads the report from the server. It is saved at once, because there may be no network at the next opening.
   */
  isServed?: boolean;
  /** The part of the report that is sent, by default all of it. */
  dataOf?: (content: Content) => unknown;
  /** Returns the report as it is saved after an accepted send. */
  sent: (content: Content) => Content;
}

/** The name of a draft that a report has for each store and day. */
export const draftOfDay = ({ shopId, workDate }: ReportVisit, code: string) => `${shopId ?? 0}${code}${workDate}`;

/** A report without a table. From the first edit on, the whole report is a draft, which stays there after a send. */
export function useDraftReport<Content extends object>(options: Options<Content>) {
  const { visit, name, read, first, isServed, dataOf = (content) => content, sent } = options;
  const { value, now, isBegun, write, writing } = useDraft<{ content?: Content }>(name, {
    read: (json) => {
      // Earlier builds saved the report itself, without `content` around it.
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

  /** Changes the report without noting an entry of the user. Returns whether anything changed. */
  const keep = (change: (content: Content) => Content) => {
    const content = contentNow();
    const next = content && change(content);
    if (next && next !== content) void write({ content: next });
    return next !== content;
  };
  const edit = (change: (content: Content) => Content) => {
    if (!isUnderway(visit) && keep(change)) void noteEntry(visit);
  };

  /** By default, the report's unsent photos are sent along. */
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
