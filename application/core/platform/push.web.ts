import { logState } from './pushContact';

export { enableLogging, getContactKey, setAttribute, setContactKey } from './pushContact';

// Browsers get no messages. This only remembers what the app has told it.
let isEnabled = false;

export const logSdkState = () => logState(isEnabled);
export const getDeviceId = async (): Promise<string> => 'browser';
export const askToShowMessages = async (): Promise<void> => undefined;
export const dismissMessages = async (): Promise<void> => undefined;
export const isPushEnabled = async (): Promise<boolean> => isEnabled;

export async function enablePush(): Promise<void> {
  isEnabled = true;
}

export async function disablePush(): Promise<void> {
  isEnabled = false;
}
