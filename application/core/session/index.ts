export { AuthContextProvider, useAuth } from './AuthContext';
export { connectSession } from './outside';
export type { OutsideOperations, PushContact, ServicesMenu, ServiceShortcut, SessionCard } from './outside';
export { session } from './store';
export type { AuthContext, InfoLocation, SessionOperations, SessionState } from './types';
