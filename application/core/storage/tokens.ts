import { getRealm, type Writer } from '@/core/database';
import { showExpiredToken } from '@/core/feedback';
import { keyValue } from '@/core/platform/keyValue';

import { FlowStorage, FlowStorageConfig, TypeStorage, TypeToken, type TokenArea } from './areas';

export interface TokenPair {
  access_token: string;
  refresh_token: string;
}

export interface RenewedTokens extends TokenPair {
  login_token: string;
}

/** A stored token, or nothing when there is none. */
export async function readToken(slot: TypeToken, area: TokenArea = FlowStorage.GLOBAL): Promise<string | undefined> {
  const { type, paths } = FlowStorageConfig[area];
  if (type === TypeStorage.ASYNC_STORAGE) return (await keyValue.getItem(paths[slot])) || undefined;
  const stored: Partial<Record<TypeToken, string>> | undefined = (await getRealm()).first(paths[slot]);
  return stored?.[slot];
}

/**
 * Puts refreshed tokens in the place of the stored ones. In the database it creates none: it fails when one is missing.
 * Another beneficiary's tokens may have been stored since `spent`, the former refresh token, was sent: then those stay.
 */
export async function saveRenewedTokens(tokens: RenewedTokens, area: TokenArea, spent: string): Promise<void> {
  const { type, paths } = FlowStorageConfig[area];
  if (type === TypeStorage.ASYNC_STORAGE) {
    await keyValue.setItem(paths.refreshToken, tokens.refresh_token);
    await keyValue.setItem(paths.accessToken, tokens.access_token);
    await keyValue.setItem(paths.token, tokens.login_token);
    return;
  }
  await (
    await getRealm()
  ).write((writer) => {
    const token = writer.first('Token');
    const accessToken = writer.first('AccessToken');
    const refreshToken = writer.first('RefreshToken');
    if (!token || !accessToken || !refreshToken) throw new Error('There are no tokens to renew.');
    if (refreshToken.refreshToken !== spent) return;
    writer.update('Token', token, { token: tokens.login_token });
    writer.update('AccessToken', accessToken, { accessToken: tokens.access_token });
    writer.update('RefreshToken', refreshToken, { refreshToken: tokens.refresh_token });
  });
}

// Each token is stored once. Deleting the login token signs the member off, so a new one takes its place.

/** Part of a write that signs a member in: the tokens of a beneficiary chosen before go. */
export function saveLoginToken(writer: Writer, token: string): void {
  writer.save('Token', { token });
  writer.deleteAll('AccessToken', 'RefreshToken');
}

/** Part of a write that chooses a beneficiary. Fails, and the write with it, when a token is missing. */
export function saveBeneficiaryTokens(writer: Writer, tokens: TokenPair): void {
  writer.save('AccessToken', { accessToken: tokens.access_token });
  writer.save('RefreshToken', { refreshToken: tokens.refresh_token });
}

/** Part of a write that signs the member off. */
export function deleteTokens(writer: Writer): void {
  writer.deleteAll('Token', 'AccessToken', 'RefreshToken');
}

/**
 * Ends the session that went on by this token and is refused: by its refresh token or, before anybody is chosen, by the
 * login token alone. One that has begun meanwhile stays. The refresh token is kept: by it the login screen knows that it
 * may offer biometrics at once. The member is told why the login shows.
 */
export async function endRefusedSession(refused?: string | null): Promise<void> {
  const realm = await getRealm();
  const refreshToken = realm.first('RefreshToken')?.refreshToken;
  const hasEnded = await realm.write((writer) => {
    const token = writer.first('Token')?.token;
    if (!token || (writer.first('RefreshToken')?.refreshToken ?? token) !== refused) return false;
    writer.deleteAll('Token');
    return true;
  });
  // Whoever signs in by biometrics is asked for them at once.
  if (hasEnded && !(refreshToken && realm.first('FingerPrint')?.FingerPrint)) showExpiredToken();
}
