import { useEntryPhotos } from '@/photos/useEntryPhotos';
import { GetEmployeeManager, type ManagedEmployee } from '@/storage/employee/Employee';
import { inSeconds } from '@/storage/photos/newPhoto';
import { UploadFilePhoto } from '@/storage/send/photoFiles';

/** The new photo of an employee, which is sent with the next update. */
export function useNewPortrait({ employeeId }: Pick<ManagedEmployee, 'employeeId'>) {
  const { add, all, drop } = useEntryPhotos(
    { photoType: `EMPLOYEE_${employeeId}` },
    { shop: { shopId: 0, shopCode: 'profile' }, reportId: 22, pickedAs: inSeconds, options: { selectionLimit: 1 } },
  );
  return {
    /** Lets the user pick a photo. Returns its path, or undefined if none was picked. */
    async pick(): Promise<string | undefined> {
      const [kept] = await add('library');
      UploadFilePhoto();
      return kept?.photoPath;
    },
    at: async (path: string | null) => (await all()).filter(({ photoPath }) => photoPath === path),
    /** Deletes unsent photos, except those that the server may have from an update without an answer. */
    async drop() {
      if ((await all()).length) await drop(() => GetEmployeeManager().catch(() => undefined));
    },
  };
}
