// In browsers nothing is monitored.
export const startMonitoring = async (): Promise<void> => undefined;
export const trackViews = async (_navigation: unknown): Promise<void> => undefined;
