import { createContext, use, useState } from 'react';
import { Keyboard } from 'react-native';
import { useFault } from '@/components/form/fault';
import { runChecks } from '@/core/checks/checks';
import { mayDrop } from '@/core/navigation/leaving';
import type { PhotoInfo } from '@/core/state/types';
import type { PhotoSource } from '@/photos/ownPhotos';
import { useEntryPhotos } from '@/photos/useEntryPhotos';
import { uuid } from '@/platform/uuid';
import { useDraft } from '@/storage/drafts/useDraft';
import type { ProfileRecord } from '@/storage/employee/EmployeeAPI';
import { serverPath } from '@/storage/photos/address';
import { UploadFilePhoto } from '@/storage/send/photoFiles';
import { type FieldGroup, isFilledIn, photosIn, placesOf, textIn, withPhotos } from './rules';
import type { Profile } from './useProfile';

/** The group that is being edited. */
interface Editing {
  group: string;
  /** The guid of the photos that are taken for the group. */
  guid: string;
  values: ProfileRecord;
  /** A save was started, so the server may have the entries even if no answer came. */
  isTried?: boolean;
}

export type GroupForm = ReturnType<typeof useGroupForm>;

/**
 * The form of the profile, which edits one group at a time. Entries are kept as a draft until they are saved or
 * dropped.
 */
export function useGroupForm({ record, isBusy, run, look, save }: Profile, groups: readonly FieldGroup[]) {
  const draft = useDraft<Editing>('PROFILE');
  const { group: kept, values }: Partial<Editing> = (draft.isBegun && draft.value) || {};
  const shop = { shopId: Number(record.employeeId), shopCode: textIn(record.employeeCode) };
  const { photos: taken, ...photos } = useEntryPhotos({ draft }, { shop });
  const hasEntries = taken.length > 0 || Object.keys(values ?? {}).length > 0;
  const [hasBegun, setBegun] = useState(false);
  /** A group that the user left without an entry is not open for editing when the screen opens again. */
  const group = hasBegun || hasEntries ? kept : undefined;
  const [fault, showPlace] = useFault();
  /**
   * The key of the group that the user has opened; null after they closed it, undefined while the server's defaults
   * apply.
   */
  const [opened, setOpened] = useState<string | null>();
  const isShown = ({ key, beginsOpen }: FieldGroup) =>
    key === (group ?? opened) || (opened === undefined && !group && beginsOpen);

  const edit = (changes: ProfileRecord) => {
    const now = draft.now();
    // A field that loses the focus because its group closes may still report a change.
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
    if (await photos.drop(draft.now()?.isTried ? look : undefined)) await end();
  };

  return {
    group,
    isShown,
    /** Has no effect while a group is being edited. */
    toggle: (pressed: FieldGroup) => group || setOpened(isShown(pressed) ? null : pressed.key),
    isOpen: !isBusy,
    hasEntries,
    fault,
    places: placesOf(groups),
    /** The saved values with the entries and new photos. */
    record: withPhotos({ ...record, ...values }, taken),
    edit,
    begin(key: string) {
      setBegun(true);
      void draft.write({ group: key, guid: uuid(), values: {} });
    },
    /** Has no effect while the profile is being sent. */
    drop: () => run(drop),
    cancel: async () => {
      if (!hasEntries || (await mayDrop())) await run(drop);
    },
    save: () =>
      run(async () => {
        Keyboard.dismiss();
        const sent = await photos.all();
        const entered = withPhotos({ ...record, ...draft.now()?.values }, sent);
        const fields = groups.filter(({ key }) => key === group).flatMap(({ cards }) => cards.flat());
        if (!(await runChecks([isFilledIn], { fields, record: entered }, { showPlace }))) return;
        await draft.write({ isTried: true });
        if (await save(entered, sent)) await end();
      }),
    async addPhoto(photoType: string, source: PhotoSource) {
      await photos.add(source, { photoType });
      UploadFilePhoto();
    },
    async removePhoto(key: string, { photoPath }: PhotoInfo) {
      const own = taken.find((photo) => serverPath(photo.photoDate, photo.photoPath) === photoPath);
      if (own && !(await photos.remove(own))) return;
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
