import { Platform } from 'react-native';

import { object, optional, text } from '@/core/fields';

const passAnswer = object({ content: object({ fileBase64: optional(text), saveUrl: optional(text) }) });

/** On iOS a pass file in base64, elsewhere the link that saves the pass. */
export interface WalletFile {
  data?: string;
}

export function walletFileMapper(body: unknown): WalletFile {
  const { fileBase64, saveUrl } = passAnswer.read(body, 'wallet pass').content;
  return { data: Platform.OS === 'ios' ? fileBase64 : saveUrl };
}
