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

/** A stored token. Nothing if there is none. */
export async function readToken(slot: TypeToken, area: TokenArea = FlowStorage.GLOBAL): Promise<string | undefined> {
  const { type, paths } = FlowStorageConfig[area];
  if (type === TypeStorage.ASYNC_STORAGE) return (await keyValue.getItem(paths[slot])) || undefined;
  const stored: Partial<Record<TypeToken, string>> | undefined = (await getRealm()).first(paths[slot]);
  return stored?.[slot];
}

/**
 * Replaces the stored tokens by renewed ones. In the database, fails if one of them is missing. `spent` is the refresh
 * token that was exchanged: if another one is stored by now, somebody else has been chosen, and their tokens stay.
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

// Each token is stored once. Deleting the login token would sign the member off, so a new one is written over it.

/**
 * Stores the login token, as a part of the write that signs a member in. The tokens of the beneficiary who was chosen
 * before are deleted.
 */
export function saveLoginToken(writer: Writer, token: string): void {
  writer.save('Token', { token });
  writer.deleteAll('AccessToken', 'RefreshToken');
}

/**
 * Stores the tokens of a beneficiary, as a part of the write that chooses them. If a token is missing, the whole write
 * fails.
 */
export function saveBeneficiaryTokens(writer: Writer, tokens: TokenPair): void {
  writer.save('AccessToken', { accessToken: tokens.access_token });
  writer.save('RefreshToken', { refreshToken: tokens.refresh_token });
}

/** Deletes the tokens, as a part of the write that signs the member off. */
export function deleteTokens(writer: Writer): void {
  writer.deleteAll('Token', 'AccessToken', 'RefreshToken');
}

/**
 * Ends the session whose tokens the back end has refused. `refused` is its refresh token or, before anybody was chosen,
 * its login token; a session that has begun meanwhile goes on. The refresh token stays stored, because it tells the
 * login screen that it may offer biometrics at once. The member reads why they have to sign in again.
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
  // Members who sign in by biometrics are asked for them at once, and need no explanation.
  if (hasEnded && !(refreshToken && realm.first('FingerPrint')?.FingerPrint)) showExpiredToken();
}
