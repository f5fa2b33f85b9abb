export type Permission = 'location' | 'camera' | 'notifications' | 'storage' | 'photos';

/** After 'denied' the user can be asked again; 'blocked' can only be changed in the phone's settings. */
export type PermissionState = 'granted' | 'denied' | 'blocked';

/** The application's own page, the switch of the location service, or the application's location permission. */
export type SettingsPage = 'application' | 'location' | 'locationPermission';
