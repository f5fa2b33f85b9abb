import { recordIn } from '@/core/format/read';
import { uuid } from '@/platform/uuid';
import { seedMissing } from '../../database';
import { readDraft, writeDraft } from '../../drafts/drafts';
import { nameOf, type ReportOfDay } from '../../send/underway';
import { drafts } from '../../tables';

// The new issue of a visit has its guid before it is sent: its photos wait under that, also while the application is
// closed.

interface NewIssue {
  guid: string;
}

const draftOf = (visit: ReportOfDay) => `ISSUE_GUID ${nameOf(visit)}`;

export async function guidOfNewIssue(visit: ReportOfDay): Promise<string> {
  const name = draftOf(visit);
  const drawn: NewIssue = { guid: uuid() };
  await seedMissing(drafts, [{ name, content: JSON.stringify(drawn) }], ['name']);
  return recordIn<NewIssue>(await readDraft(name))?.guid ?? drawn.guid;
}

/** The one before is sent. */
export async function guidOfNextIssue(visit: ReportOfDay): Promise<string> {
  const next: NewIssue = { guid: uuid() };
  await writeDraft(draftOf(visit), next);
  return next.guid;
}
