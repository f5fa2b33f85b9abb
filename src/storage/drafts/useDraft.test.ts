/*
 * Tests useDraft together with the real draft functions on a fake database. Each test opens the
 * hook as a screen would, enters values, and compares what the hook shows with the JSON that was
 * saved. Opening it a second time under the same name shows what survives an unmount.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useEffect, useEffectEvent } from 'react';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '../database';
import { readDraft, writeDraft } from './drafts';
import { useDraft } from './useDraft';

interface Issue {
  guid?: string;
  text?: string | null;
  note?: string | null;
}

beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
});

/**
 * Never reset, so each new draft gets another guid; the first test relies on getting g1.
 */
let drawn = 0;
const first = () => ({ guid: `g${++drawn}` });

/** Opens a screen with a draft. `early` is typed as soon as the screen shows. */
async function open(known?: Issue, early?: Issue) {
  const { result, unmount } = await renderHook(() => {
    const draft = useDraft<Issue>('ISSUE 5', { known, first });
    // This effect runs after the hook's own, so reading has begun but not finished, and the entry
    // is held as an early one.
    const type = useEffectEvent(() => void (early && draft.write(early)));
    useEffect(() => type(), []);
    return draft;
  });
  await waitFor(() => expect(result.current.isBegun).toBeDefined());
  return {
    draft: () => result.current,
    write: (values: Issue) => act(() => result.current.write(values)),
    unmount,
  };
}

test('only changes of the user are saved, and a later change elsewhere wins over them', async () => {
  const issue = { text: 'Kệ gãy', note: null };
  const before = await open(issue);
  expect(before.draft().value).toMatchObject(issue);
  await before.write({ text: 'Kệ gãy hẳn', note: 'Đã gọi' });
  await before.unmount();

  const later = await open({ text: 'Kệ gãy', note: 'Quản lý: đã xem' });
  // The text was entered over 'Kệ gãy', which is still the known value, so it stands. The note was
  // entered over null, which has changed since, so the known note wins.
  expect(later.draft().value).toMatchObject({ text: 'Kệ gãy hẳn', note: 'Quản lý: đã xem' });
  // An entry that equals the known value is no change.
  await later.write({ text: 'Kệ gãy' });
  // The text now equals the known one and the outdated note is dropped. The guid stays because it
  // is not among the known values.
  expect(await readDraft('ISSUE 5')).toBe('{"guid":"g1"}');
});

test('what is typed while the draft is read wins, and the rest of the draft stays', async () => {
  // As earlier builds wrote it.
  await writeDraft('ISSUE 5', { guid: 'old', text: 'Cũ', note: 'Ghi chú' });
  const { draft } = await open(undefined, { text: 'Mới' });
  const whole = { guid: 'old', text: 'Mới', note: 'Ghi chú' };
  expect([draft().value, JSON.parse((await readDraft('ISSUE 5')) ?? '')]).toEqual([whole, whole]);
});

test('after the end of a draft, the next entry begins a new one', async () => {
  const { draft, write } = await open();
  const guid = draft().value?.guid;
  await write({ text: 'Một' });
  await act(() => draft().end());
  // An ended draft has only its first values, so the text is gone, and its row is deleted.
  expect([draft().isBegun, draft().value?.text, await readDraft('ISSUE 5')]).toEqual([false, undefined, undefined]);
  expect(draft().value?.guid).not.toBe(guid);
});
