import { useState } from 'react';
import { Keyboard } from 'react-native';
import { MessageInfo } from '@/core/overlay/dialogs';
import { useAppState } from '@/core/state/store';
import { useBusy } from '@/core/view/useBusy';
import { type IssueItem, IssueReportUpload } from '@/storage/issues/ofStores/issues';
import { photoEntry } from '@/storage/send/photoEntries';
import { type IssueStatusTab, momentNow, nextStatus, notesOf, withAnswer, withNote } from './issue';
import { type IssueContext, useIssueEntry } from './useIssueEntry';

export interface IssueToFollow extends IssueContext {
  issue: IssueItem;
  statuses: readonly IssueStatusTab[];
  /** Called with the issue that the server has accepted. */
  put: (issue: IssueItem) => void;
}

/** A note on the issue, or an answer to a note. */
interface Entry {
  guid: string;
  noteContent: string;
  /** The state that the note gives the issue. */
  status?: number;
  /** The `guiid` of the note that is answered. */
  answered?: string;
}

export const draftOfNote = ({ guiid }: IssueItem) => `ISSUENOTE${guiid}`;

/** The issue with its notes, and the form for another note or answer. */
export function useNotes({ visit, put, ...payload }: IssueToFollow) {
  const { employeeId, employeeName, photo } = useAppState((state) => state.userinfo);
  const [issue, setIssue] = useState(payload.issue);
  const { entry, edit, readPhotos, beginAnew, ...written } = useIssueEntry<Entry>(draftOfNote(issue), visit, {
    known: { noteContent: '' },
  });
  const answered = notesOf(issue).find(({ guiid }) => guiid === entry?.answered);
  const [busy, run] = useBusy();

  const send = () =>
    run(async () => {
      Keyboard.dismiss();
      if (!entry?.noteContent) return MessageInfo('Bạn chưa điền thông tin cập nhật mới!');
      const { guid, noteContent, status = nextStatus(issue) } = entry;
      const photos = await readPhotos();
      const author = { employeeId, employeeName, employeePhoto: photo || null, status: 1 };
      const entries = photos.map(photoEntry);
      const next = answered
        ? withAnswer(issue, {
            ...author,
            answerContent: noteContent,
            answerDate: momentNow(),
            guiidNote: answered.guiid,
            guiidAnswer: guid,
            imageAnswer: entries,
          })
        : withNote(issue, {
            ...author,
            noteContent,
            noteDate: momentNow(),
            noteStatus: status,
            guiid: guid,
            noteFeedBack: '[]',
            imageComment: entries,
          });
      if (!(await IssueReportUpload(next, visit, { photos, task: false }))) return;
      setIssue(next);
      put(next);
      await beginAnew();
    });

  return {
    ...written,
    issue,
    entry,
    answered,
    /** Nothing can be changed during a send. */
    edit: (values: Partial<Entry>) => void (busy || edit(values)),
    busy,
    send,
  };
}
