// A browser has no secure store: what would go there lives as long as the page and is written nowhere.
const secrets = new Map<string, string>();

export const keepSecret = async (key: string, text: string): Promise<void> => void secrets.set(key, text);
export const readSecret = async (key: string): Promise<string | null> => secrets.get(key) ?? null;
export const deleteSecret = async (key: string): Promise<void> => void secrets.delete(key);
