export type PermissionKind = 'camera' | 'storage' | 'location' | 'microfone';
/** `blocked`: refused for good, only the phone's settings can change it; `limited`: granted in part. */
export type PermissionStatus = 'blocked' | 'denied' | 'granted' | 'limited' | 'unavailable';
