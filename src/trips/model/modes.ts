/** The views and steps of the trips screen. */
export const MODE = {
  HISTORY: 'HistoryTrips',
  CREATE: 'CreateTrips',
  UPDATE: 'UpdateTrips',
  COST: 'CostTrips',
  RESULT: 'ResultTrips',
  CONFIRM: 'ConfirmTrips',
  PLUS_ACTUAL: 'PlusActual',
  DOCUMENT_TRIPS: 'DocumentTrip',
} as const;
export type Mode = (typeof MODE)[keyof typeof MODE];

const { HISTORY, CREATE, UPDATE, COST, RESULT, CONFIRM, PLUS_ACTUAL } = MODE;
const next: Partial<Record<Mode, Mode>> = {
  [CREATE]: COST,
  [UPDATE]: COST,
  [COST]: RESULT,
  [RESULT]: HISTORY,
  [PLUS_ACTUAL]: HISTORY,
};
const back: Partial<Record<Mode, Mode>> = {
  [CREATE]: HISTORY,
  [UPDATE]: HISTORY,
  [CONFIRM]: HISTORY,
  [COST]: CREATE,
  [RESULT]: COST,
};
export const actionNextHeader = (mode: Mode) => next[mode];
export const actionBackHeader = (mode: Mode) => back[mode];

/** The names of the inputs. Their callbacks get them with each change. */
export const TYPE = {
  PROVINCE_LIST: 'provinceList',
  PROVINCE_FROM: 'provinceFrom',
  PROVINCE_TO: 'provinceTo',
  TYPE_KM: 'kilomet',
  TYPE_KM_DISTANCE: 'kilomet_distance',
  TYPE_VEHICAL: 'vehical',
  TYPE_NIGTH_REST: 'nightRest',
  TYPE_LUNCH: 'lunch',
  TYPE_DINNER: 'dinner',
  TYPE_NOTE: 'note',
  TYPE_OTHER: 'other',
  TYPE_NUMBER_DAY: 'numberDay',
  TYPE_VEHICAL_OTHER: 'vehicalOther',
  TYPE_DAYS_MOVE: 'daysMove',
  TYPE_COST_NOTE: 'costNote',
  TYPE_NUM_STAGES: 'numStages',
  TYPE_NUM_POINTS: 'numPoint',
  TYPE_VEHICLE: 'vehicle',
  TYPE_STORE: 'numberStore',
} as const;
export type InputKey = (typeof TYPE)[keyof typeof TYPE];
