export type PermissionKind = 'camera' | 'storage' | 'location' | 'microfone' | 'notifications' | 'calendar';
/** `denied`: the member can still be asked; `blocked`: only the phone's settings can change it; `limited`: granted in part. */
export type PermissionStatus = 'blocked' | 'denied' | 'granted' | 'limited' | 'unavailable';
