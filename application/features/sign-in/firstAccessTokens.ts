import { keyValue } from '@/core/platform/keyValue';
import { SendError } from '@/core/reporting';
import { FlowStorageConfig } from '@/core/storage';

const { paths } = FlowStorageConfig.firstAccess;

/** A member of the former app is given these instead of a session; they serve the first access alone. */
export async function keepFirstAccessTokens(token: string, refreshToken: string): Promise<void> {
  await keyValue.setItem(paths.token, token);
  await keyValue.setItem(paths.refreshToken, refreshToken);
}

export const forgetFirstAccessTokens = () => keyValue.multiRemove(Object.values(paths)).catch(SendError);
