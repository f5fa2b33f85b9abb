// The menu of earlier homes.
import { listIn } from '@/core/format/read';
import { GetEmployeeInfo, type HomeMenuEntry } from '@/core/session/record';

/** The entries that the server gave the employee at the sign-in. */
export async function getListMenuHome(): Promise<HomeMenuEntry[]> {
  const { menuItem } = await GetEmployeeInfo();
  return (listIn<HomeMenuEntry>(menuItem) ?? []).sort((one, other) => one.OrderBy - other.OrderBy);
}
