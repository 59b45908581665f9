export type PermissionKind = 'camera' | 'storage' | 'location' | 'microfone' | 'notifications' | 'calendar';
/**
 * - `denied`: the member can still be asked
 * - `blocked`: only the phone's settings can still allow it
 * - `limited`: the member has allowed a part
 */
export type PermissionStatus = 'blocked' | 'denied' | 'granted' | 'limited' | 'unavailable';
