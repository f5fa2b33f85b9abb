import { recordIn } from '@/core/format/read';
import { uuid } from '@/platform/uuid';
import { seedMissing } from '../../database';
import { readDraft, writeDraft } from '../../drafts/drafts';
import { nameOf, type ReportOfDay } from '../../send/underway';
import { drafts } from '../../tables';

// The new issue of a visit gets its guid before it is sent. The guid is saved, so that the photos of the issue are
// found again after a restart.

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

/** Called once an issue is sent: the next one needs its own guid. */
export async function guidOfNextIssue(visit: ReportOfDay): Promise<string> {
  const next: NewIssue = { guid: uuid() };
  await writeDraft(draftOf(visit), next);
  return next.guid;
}
