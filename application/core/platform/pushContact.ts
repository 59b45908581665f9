// Whom the push service takes this device's owner for. Not stored: each start registers afresh.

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

/** Names only: no value that a member could be known by may reach a log. */
export function logState(isEnabled: boolean): void {
  if (!isLogging || !__DEV__) return;
  const contact = contactKey ? `contact with ${[...attributes.keys()].join(', ')}` : 'no contact';
  // oxlint-disable-next-line no-console
  console.info(`Push is ${isEnabled ? 'on' : 'off'}, ${contact}.`);
}
