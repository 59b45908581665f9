import type { Writer } from '@/core/database';

// Each token is stored once. Deleting the login token signs the member off, so a new one takes its place.

export interface TokenPair {
  access_token: string;
  refresh_token: string;
}

/** Part of a write that signs a member in: tokens of a beneficiary chosen before go. */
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
