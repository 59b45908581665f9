// Browsers have no secure store. The secrets last as long as the page, and are never written down.
const secrets = new Map<string, string>();

export const keepSecret = async (key: string, text: string): Promise<void> => void secrets.set(key, text);
export const readSecret = async (key: string): Promise<string | null> => secrets.get(key) ?? null;
export const deleteSecret = async (key: string): Promise<void> => void secrets.delete(key);
