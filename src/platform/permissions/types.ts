export type Permission = 'location' | 'camera' | 'notifications' | 'storage' | 'photos';

/** 'denied' may be asked again, 'blocked' only changes in the phone's settings. */
export type PermissionState = 'granted' | 'denied' | 'blocked';

/** The application's page, the switch of the phone's location service, or where the application is given the location. */
export type SettingsPage = 'application' | 'location' | 'locationPermission';
