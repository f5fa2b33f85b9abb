import { addPhotos, removePhotos } from '@/photos/ownPhotos';
import { GetEmployeeManager, type ManagedEmployee } from '@/storage/employee/Employee';
import { withoutNamed } from '@/storage/issues/namedPhotos';
import { newPhoto } from '@/storage/photos/newPhoto';
import type { PhotoFilter } from '@/storage/photos/photoFilter';
import { photosOf } from '@/storage/photos/photoReads';
import { UploadFilePhoto } from '@/storage/send/photoFiles';

type Whom = Pick<ManagedEmployee, 'employeeId'>;

const typeOf = ({ employeeId }: Whom) => `EMPLOYEE_${employeeId}`;
const waiting = (employee: Whom): PhotoFilter => ({ photoType: typeOf(employee), unsent: 'record' });

/** The new photo of an employee that goes with the next update. */
export const newPortrait = async (employee: Whom) => (await photosOf(waiting(employee))).slice(-1);

/** An update whose answer got lost may have named one. */
export async function dropPortraits(employee: Whom) {
  const photos = await photosOf(waiting(employee));
  if (!photos.length) return;
  const employees = await GetEmployeeManager().catch(() => undefined);
  await removePhotos(await withoutNamed(photos, employees));
}

/** Lets the user pick one; answers its path. */
export async function pickPortrait(employee: Whom): Promise<string | undefined> {
  const photo = newPhoto({
    shop: { shopId: 0, shopCode: 'profile' },
    day: null,
    reportId: 22,
    photoType: typeOf(employee),
    timeAs: 'YYYYMMDDHHmmss',
    fullTimeAs: 'YYYY/MM/DD HH:mm:ss',
  });
  const [kept] = await addPhotos('library', photo, { selectionLimit: 1 });
  UploadFilePhoto();
  return kept?.photoPath;
}
