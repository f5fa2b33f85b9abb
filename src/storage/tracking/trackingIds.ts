/** As the settings of reports name trackings: one id, a list, or a text of ids with commas. */
export type TrackingIds = string | number | readonly number[];

export const idsOf = (trackingIds: TrackingIds): number[] => String(trackingIds).split(',').map(Number);
