import { act, renderHook, waitFor } from '@testing-library/react-native';
import { confirm } from '@/core/overlay/dialogs';
import { fakeNetwork } from '@/platform/network/index.fake';
import { eraseDatabases } from '@/platform/sqlite/index.fake';
import { UpGradeDB } from '@/storage/database';
import { readDraft } from '@/storage/drafts/drafts';
import { draftOfDay } from '@/storage/drafts/useDraftReport';
import { photosOf } from '@/storage/photos/photoReads';
import { InsertPhotosItem } from '@/storage/photos/photoWrites';
import { naming } from '@/storage/send/namedPhotos';
import { commonUpload, sendReport } from '@/storage/send/sendReport';
import { forgetEntries, hasEntries, noteEntry } from '@/storage/visits/reportState';
import { useRecords } from './useRecords';

jest.mock('@/core/overlay/dialogs');

const visit = { shopId: 5, workDate: 20270101, reportId: 12 };
interface Note {
  id?: number;
  guiId?: string;
  text?: string;
}
/** The notes in the database. */
let notes: (Note & { id: number })[] = [];
let isFull = false;
/** The draft of the form, each time the list is loaded. */
let drafts: unknown[] = [];

beforeEach(async () => {
  eraseDatabases();
  await UpGradeDB();
  notes = [{ id: 1, guiId: 'one', text: 'Một' }];
  jest.mocked(confirm).mockReset().mockResolvedValue(true);
});

async function open(next?: () => Note, report = visit) {
  const { result, unmount } = await renderHook(() => {
    const records = useRecords<Note & { id: number }, Note>({
      visit: report,
      code: 'NOTES',
      load: async () => {
        // The list takes longer to load than the draft.
        await new Promise((later) => setTimeout(later, 20));
        drafts.push(await readDraft(draftOfDay(report, 'NOTES')));
        return notes;
      },
      id: 'id',
      isSent: ({ id }) => id === 1,
      checks: [({ entry, photos }) => !(entry.text && photos) && {}],
      keep: async (note) => {
        if (isFull) return false;
        const id = note.id ?? notes.length + 1;
        notes = [...notes.filter((one) => one.id !== id), { ...note, id }];
        return true;
      },
      next,
    });
    // Before the rows are loaded, the form would save a changed record as a new one.
    if (records.form) expect(records.rows).toBeDefined();
    return records;
  });
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  const form = () => result.current.form;
  return {
    form,
    rows: () => result.current.rows,
    begin: (note: Note) => act(async () => result.current.open(note)),
    edit: (values: Note) => act(async () => form()?.edit(values)),
    save: () => act(async () => form()?.save()),
    leave: () => act(async () => form()?.leave()),
    send: () =>
      act(() => result.current.send(() => sendReport(commonUpload, report, () => ({ data: notes, photos: [] })))),
    remove: (id: number) =>
      act(() =>
        result.current.remove(
          notes.filter((one) => one.id === id),
          async () => {
            notes = notes.filter((one) => one.id !== id);
            return true;
          },
        ),
      ),
    unmount,
  };
}
const shoot = (guid: string) =>
  act(() => InsertPhotosItem({ guid, shopId: 5, reportId: 12, photoDate: 20270101, photoPath: 'a.jpg' }));
const countPhotos = async () => (await photosOf({ shopId: 5 })).length;

test('a new record outlasts the closed screen; dropping it asks first and deletes its photos', async () => {
  const first = await open();
  await first.begin({ guiId: 'two' });
  await first.edit({ text: 'Hai' });
  await first.unmount();

  const { form, leave, save, begin, rows } = await open();
  expect(form()?.entry).toMatchObject({ guiId: 'two', text: 'Hai' });
  await shoot('two');
  jest.mocked(confirm).mockResolvedValueOnce(false);
  await leave();
  expect([!!form(), await countPhotos()]).toEqual([true, 1]);
  await leave();
  expect([form(), await countPhotos(), await hasEntries(visit)]).toEqual([undefined, 0, false]);

  // A record is not saved without a photo, nor while the phone is full.
  await begin({ guiId: 'three', text: 'Ba' });
  await save();
  await shoot('three');
  isFull = true;
  await save();
  expect(form()?.entry).toMatchObject({ guiId: 'three', text: 'Ba' });
  isFull = false;
  drafts = [];
  await save();
  // The draft is removed before the list is loaded, because the application may end meanwhile.
  expect(drafts).toEqual([undefined]);
  expect([form(), rows()?.length, await hasEntries(visit)]).toEqual([undefined, 2, true]);
});

test('dropping a new record keeps a photo whose name the server may have', async () => {
  const { begin, leave } = await open();
  await begin({ guiId: 'two', text: 'Hai' });
  await shoot('two');
  const photos = await photosOf({ guid: 'two' });
  await naming(photos, async () => ({ isAccepted: false, isLost: true, text: '' }));
  await leave();
  expect(await photosOf({ guid: 'two' })).toMatchObject([{ dataUpload: 1 }]);
});

test('a changed record keeps its id and its photos, also when the form is left', async () => {
  await shoot('one');
  const first = await open();
  await first.begin({ ...notes[0] });
  await first.leave();
  expect([first.form(), jest.mocked(confirm).mock.calls]).toEqual([undefined, []]);
  await first.begin({ ...notes[0] });
  await first.edit({ text: 'Uno' });
  await first.unmount();

  const again = await open();
  await again.leave();
  expect([jest.mocked(confirm).mock.calls.length, await countPhotos()]).toEqual([1, 1]);
  await again.begin({ ...notes[0] });
  await again.edit({ text: 'Uno' });
  await again.save();
  expect(again.rows()).toEqual([{ id: 1, guiId: 'one', text: 'Uno' }]);
});

test('a double tap on save does not save the next record, too', async () => {
  const { form, begin, save, rows } = await open(() => ({ guiId: 'one', text: 'Sau' }));
  await shoot('one');
  await begin({ guiId: 'one', text: 'Trước' });
  await save();
  await save();
  expect([form()?.entry.text, rows()?.length]).toEqual(['Sau', 2]);
});

test('a report counts as sent again once everything added since its send is deleted', async () => {
  const { remove } = await open();
  notes.push({ id: 2 }, { id: 3 });
  // The application remembers what an earlier test has noted.
  await forgetEntries(visit);
  await noteEntry(visit);
  await remove(2);
  expect(await hasEntries(visit)).toBe(true);
  await remove(3);
  expect(await hasEntries(visit)).toBe(false);
});

const answers = {
  'is refused': async () => Response.json({ statusId: 400 }),
  'has no answer': () => Promise.reject(new TypeError('Failed to fetch')),
};

test.each<[how: keyof typeof answers, networks: boolean[], menuItem: number, asks: boolean]>([
  ['is refused', [true], 12, false],
  ['has no answer', [false], 12, false],
  ['has no answer', [true], 12, true],
  ['has no answer', [true], 13, true],
  ['has no answer', [true, false], 12, true],
])(
  'after a send that %s (connected: %j), a change of its record under menu item %i asks first: %s',
  async (how, networks, reportId, asks) => {
    jest.spyOn(console, 'log').mockReturnValue();
    globalThis.fetch = answers[how];
    notes.push({ id: 2, guiId: 'two', text: 'Hai' });
    await shoot('two');
    await forgetEntries(visit);
    await noteEntry(visit);
    const { send } = await open();
    for (const connected of networks) {
      fakeNetwork.set({ connected });
      await send();
    }
    fakeNetwork.set({ connected: true });
    const { form, begin, edit, save, remove, rows } = await open(undefined, { ...visit, reportId });

    notes.push({ id: 3 });
    await remove(3);
    expect(confirm).not.toHaveBeenCalled();

    jest.mocked(confirm).mockResolvedValueOnce(false);
    await begin({ ...notes[1] });
    await edit({ text: 'Zwei' });
    await save();
    expect(!!form()).toBe(asks);
    await save();
    await remove(2);
    expect([rows()?.length, jest.mocked(confirm).mock.calls.length]).toEqual([1, asks ? 3 : 0]);
  },
);
