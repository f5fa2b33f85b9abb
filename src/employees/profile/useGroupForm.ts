import { createContext, use, useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { runChecks } from '@/core/checks/checks';
import { today } from '@/core/format/dates';
import { mayDrop } from '@/core/navigation/leaving';
import type { PhotoInfo } from '@/core/state/types';
import { addPhotos, type PhotoSource, removePhotos } from '@/photos/ownPhotos';
import { usePhotos } from '@/photos/usePhotos';
import { uuid } from '@/platform/uuid';
import { useDraft } from '@/storage/drafts/useDraft';
import type { ProfileRecord } from '@/storage/employee/EmployeeAPI';
import { withoutNamed } from '@/storage/issues/namedPhotos';
import { serverPath } from '@/storage/photos/address';
import { newPhoto } from '@/storage/photos/newPhoto';
import { photosWritten } from '@/storage/photos/photoChanges';
import type { PhotoFilter } from '@/storage/photos/photoFilter';
import { photosOf } from '@/storage/photos/photoReads';
import { deletePhotoByList } from '@/storage/photos/photoWrites';
import { UploadFilePhoto } from '@/storage/send/photoFiles';
import { type FieldGroup, isFilledIn, photosIn, textIn, withPhotos } from './rules';
import type { Profile } from './useProfile';

/** The group that is open for changes. */
interface Editing {
  group: string;
  /** Of the photos that are taken for it. */
  guid: string;
  values: ProfileRecord;
  /** It has been on its way: the server may have it all the same. */
  isTried?: boolean;
}

export type GroupForm = ReturnType<typeof useGroupForm>;

/** One group at a time is changed. What is entered outlasts the screen until it is saved or dropped. */
export function useGroupForm({ record, isBusy, run, look, save }: Profile, groups: readonly FieldGroup[]) {
  const draft = useDraft<Editing>('PROFILE');
  const { group: kept, guid, values }: Partial<Editing> = (draft.isBegun && draft.value) || {};
  const filter: PhotoFilter = { guid: guid ?? null, unsent: 'record' };
  const [taken = []] = usePhotos(photosOf, filter);
  const hasEntries = taken.length > 0 || Object.keys(values ?? {}).length > 0;
  const [hasBegun, setBegun] = useState(false);
  /** One that an earlier visit has left without an entry is over. */
  const group = hasBegun || hasEntries ? kept : undefined;
  const [fault, showPlace] = useFault();
  /** The group that the user has opened; null when he has closed it, nothing while all are as the server wants them. */
  const [opened, setOpened] = useState<string | null>();
  const isShown = ({ key, beginsOpen }: FieldGroup) =>
    key === (group ?? opened) || (opened === undefined && !group && beginsOpen);

  const edit = (changes: ProfileRecord) => {
    const now = draft.now();
    // A field that is left as its group closes may still have something to say.
    if (!now?.group) return;
    fault?.end();
    void draft.write({ values: { ...now.values, ...changes } });
  };
  const end = async () => {
    setOpened(group);
    setBegun(false);
    await draft.end();
  };
  const drop = async () => {
    const photos = await photosOf(filter);
    const isTried = draft.now()?.isTried;
    await deletePhotoByList(isTried ? await withoutNamed(photos, await look()) : photos);
    await end();
  };

  return {
    group,
    isShown,
    /** Only the one that is being changed can't be closed. */
    toggle: (pressed: FieldGroup) => group || setOpened(isShown(pressed) ? null : pressed.key),
    isOpen: !isBusy,
    hasEntries,
    fault,
    /** As the page shows it. */
    record: withPhotos({ ...record, ...values }, taken),
    edit,
    begin(key: string) {
      setBegun(true);
      void draft.write({ group: key, guid: uuid(), values: {} });
    },
    /** What is on its way to the server stays until that has answered. */
    drop: () => run(drop),
    cancel: async () => {
      if (!hasEntries || (await mayDrop())) await run(drop);
    },
    save: () =>
      run(async () => {
        Keyboard.dismiss();
        await photosWritten({ shopId: Number(record.employeeId), reportId: 0, workDate: today() });
        const photos = await photosOf(filter);
        const entered = withPhotos({ ...record, ...draft.now()?.values }, photos);
        const fields = groups.filter(({ key }) => key === group).flatMap(({ cards }) => cards.flat());
        if (!(await runChecks([isFilledIn], { fields, record: entered }, { showPlace }))) return;
        await draft.write({ isTried: true });
        if (await save(entered, photos)) await end();
      }),
    async addPhoto(photoType: string, source: PhotoSource) {
      const shop = { shopId: Number(record.employeeId), shopCode: textIn(record.employeeCode) };
      await addPhotos(source, newPhoto({ shop, day: null, reportId: 0, photoType, guid }));
      UploadFilePhoto();
    },
    async removePhoto(key: string, { photoPath }: PhotoInfo) {
      const own = taken.find((photo) => serverPath(photo.photoDate, photo.photoPath) === photoPath);
      if (own && !(await removePhotos([own]))) return;
      const others = photosIn({ ...record, ...draft.now()?.values }[key]).filter((one) => one.photoPath !== photoPath);
      edit({ [key]: JSON.stringify(others) });
    },
  };
}

export const ProfileForm = createContext<GroupForm | undefined>(undefined);

/** A value of the profile, and how to change it while its group is open for that. */
export function useProfileField(key: string) {
  const form = use(ProfileForm);
  const value = form?.record[key];
  return {
    value,
    text: textIn(value),
    isOpen: !!form?.isOpen,
    change: (next: unknown, more?: ProfileRecord) => form?.edit({ [key]: next, ...more }),
  };
}
