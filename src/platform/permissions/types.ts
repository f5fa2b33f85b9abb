export type Permission = 'location' | 'camera' | 'notifications' | 'contacts' | 'storage' | 'photos' | 'microphone';

/** 'denied' may be asked again, 'blocked' only changes in the phone's settings. */
export type PermissionState = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type SettingsPage = 'application' | 'location';
