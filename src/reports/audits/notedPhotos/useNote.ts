import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { recordIn } from '@/core/format/read';
import { readDraft, removeDraft, writeDraft } from '@/storage/drafts/drafts';
import { nameOf, type ReportOfDay } from '@/storage/send/underway';

/** The text for the next photo of a report, undefined until something was typed; it outlasts the screen. */
export function useNote(report: ReportOfDay) {
  const name = `PHOTONOTE ${nameOf(report)}`;
  const [text, setText] = useState<string>();
  const latest = useRef(text);
  const show = (next?: string) => {
    latest.current = next;
    setText(next);
  };
  const open = useEffectEvent(async () => {
    const kept = recordIn<{ text: string }>(await readDraft(name));
    // What was typed meanwhile is newer.
    if (latest.current === undefined) show(kept?.text);
  });
  useEffect(() => void open(), []);

  const write = (next?: string) => {
    show(next);
    void (next ? writeDraft(name, { text: next }) : removeDraft(name));
  };
  return {
    text,
    write,
    /** The photo with this text is taken. What was typed meanwhile is for the next one. */
    end: (taken?: string) => {
      if (latest.current === taken) write();
    },
  };
}
