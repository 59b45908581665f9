// What the push service knows about the person who uses this phone. It isn't stored: each start of the app registers
// anew.

const attributes = new Map<string, string>();
let contactKey = '';
let isLogging = false;

export function setAttribute(name: string, value: string): void {
  attributes.set(name, value);
}

export function setContactKey(key: string): void {
  contactKey = key;
}

export const getContactKey = async (): Promise<string> => contactKey;

export function enableLogging(): void {
  isLogging = true;
}

/** Logs only the names of the fields, because their values would tell who the member is. */
export function logState(isEnabled: boolean): void {
  if (!isLogging || !__DEV__) return;
  const contact = contactKey ? `contact with ${[...attributes.keys()].join(', ')}` : 'no contact';
  // oxlint-disable-next-line no-console
  console.info(`Push is ${isEnabled ? 'on' : 'off'}, ${contact}.`);
}
