import { logState } from './pushContact';

export { enableLogging, getContactKey, setAttribute, setContactKey } from './pushContact';

// A browser gets no messages; it only remembers what it was told.
let isEnabled = false;

export const logSdkState = () => logState(isEnabled);
export const getDeviceId = async (): Promise<string> => 'browser';
export const askToShowMessages = async (): Promise<void> => undefined;
export const isPushEnabled = async (): Promise<boolean> => isEnabled;

export async function enablePush(): Promise<void> {
  isEnabled = true;
}

export async function disablePush(): Promise<void> {
  isEnabled = false;
}
