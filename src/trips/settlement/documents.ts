import type { BusinessTripRow } from '@/storage/trips/trips';

/** The bills of a trip, as they are open. */
export interface TripDocument {
  detailId: unknown;
}

/** The bills of a trip of the list, which its month's settlement has; throws what the user is told when there are none. */
export async function documentOf(_row: BusinessTripRow): Promise<TripDocument> {
  throw new Error('Chưa có chứng từ');
}
