// A key of the key-value store and the application events, as earlier screens name them.

export const MENU_TYPE = 'MENU_TYPE';
export const GO_OVERVIEW = 'GO_OVERVIEW';
export const SYNC_DATA_ATT = 'SYNC_DATA_ATT';
export const CAMERA_NOTE = 'CAMERA_NOTE';
