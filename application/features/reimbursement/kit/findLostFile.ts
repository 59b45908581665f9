import { code, object, text } from '@/core/fields';
import { plainCode } from '@/core/storage';
import type { Attachment } from '@/features/attachments';

import { readPage } from './readPage';
import { reimbursementService } from './ReimbursementService';

const stored = object({ attachmentCode: code, name: text });

type Codes = Record<'requestCode' | 'protocolCode', string | number>;

/**
 * Looks for a file whose upload got no answer, and returns its code. Returns null if the back end doesn't have it, and
 * undefined if nobody can tell. `known` are files that were there before, because one of them may have the same name.
 */
export async function findLostFile({ requestCode, protocolCode }: Codes, name: string, known: Attachment[]) {
  const answer = await reimbursementService().getRequestAttachments({ requestCode, protocolCode });
  const codes = known.map((one) => plainCode(one.code));
  try {
    const { items } = readPage(answer, 'attachments', stored);
    return (
      items.find((one) => one.name.trim() === name && !codes.includes(plainCode(one.attachmentCode)))?.attachmentCode ??
      null
    );
  } catch {
    return undefined;
  }
}
