/*
 * Answers one request with up to six stores of the employee, whatever day is asked for.
 */
import type { PlannedStoreRow } from '../../../src/storage/plans/WorkingPlanAPI.ts';
import { type FieldRequest, found, post } from '../../request.ts';

/** Every day has the same planned stores. The last one has no position. */
const planned = post('WorkingSchedule/storeplanbydate', 'twice', ({ employee, world }) => {
  // Of six stores, the one with index 5 goes without coordinates; a single store is also the last.
  const stores = world.storesOf(employee.employeeId).slice(0, 6);
  return found(
    stores.map(
      ({ shopName, address, district, province, latitude, longitude }, index): Partial<PlannedStoreRow> => ({
        shopName,
        address,
        district,
        province,
        ...(index < stores.length - 1 && { latitude, longitude }),
      }),
    ),
  );
});

export const pointRequests: FieldRequest[] = [planned];
