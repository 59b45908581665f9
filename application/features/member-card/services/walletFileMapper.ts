import { Platform } from 'react-native';

export interface WalletFileResponse {
  content: { fileBase64?: string; saveUrl?: string };
}

/** On iOS a pass file in base64, elsewhere the link that saves the pass. */
export interface WalletFile {
  data?: string;
}

export function walletFileMapper(body?: WalletFileResponse): WalletFile {
  if (!body?.content) throw new Error('The back end gave no wallet pass.');
  const { fileBase64, saveUrl } = body.content;
  return { data: Platform.OS === 'ios' ? fileBase64 : saveUrl };
}
