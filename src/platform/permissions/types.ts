export type Permission = 'location' | 'camera' | 'notifications' | 'contacts' | 'storage' | 'photos' | 'microphone';

/** 'denied' may be asked again, 'blocked' only changes in the phone's settings. */
export type PermissionState = 'granted' | 'denied' | 'blocked' | 'unavailable';

/** The application's page, the switch of the phone's location service, or where the application is given the location. */
export type SettingsPage = 'application' | 'location' | 'locationPermission';
