// Unsent entries of screens that have no table of their own. Each draft has a name, such as the store's id with
// "APPROACH" and the day. Drafts are in the employee's own database, which a sign-out does not delete.
import { keyValue } from '@/platform/keyValue';
import type { Statement } from '@/platform/sqlite';
import { query, seedMissing } from '../database';
import { upserting, write } from '../database/rows';
import { drafts } from '../tables';
import { kept } from '../visitRows/saveValue';

/** Returns whether the draft was saved. If not, the user is told. */
export const writeDraft = (name: string, content: object) => kept(write(drafts, () => writingDraft(name, content)));
export const writingDraft = (name: string, content: object) =>
  upserting(drafts, { name }, { content: JSON.stringify(content) });

/** The JSON text, which `listIn` and `recordIn` read; undefined when there is no draft. */
export async function readDraft(name: string): Promise<string | null | undefined> {
  const [draft] = await query<{ content: string | null }>('SELECT content FROM drafts WHERE name = ?', [name]);
  return draft?.content;
}

export const removeDraft = (name: string) => kept(write(drafts, () => removingDraft(name)));
export const removingDraft = (name: string): Statement[] => [
  { sql: 'DELETE FROM drafts WHERE name = ?', params: [name] },
];

/** Turns the to-do lists of earlier builds into drafts. They were saved among the records that a sign-out deletes. */
export async function takeOverDrafts() {
  const names = (await keyValue.keys()).filter((name) => name.startsWith('TODOLIST '));
  for (const name of names) {
    const content = await keyValue.get(name);
    const { err } = await seedMissing(drafts, [{ name, content }], ['name']);
    if (!err) await keyValue.remove(name);
  }
}
