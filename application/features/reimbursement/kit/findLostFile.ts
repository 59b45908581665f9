import { code, object, text } from '@/core/fields';
import type { Attachment } from '@/features/attachments';

import { readPage } from './readPage';
import { reimbursementService } from './ReimbursementService';

const stored = object({ attachmentCode: code, name: text });

type Codes = Record<'requestCode' | 'protocolCode', string | number>;

/**
 * The code of a file whose upload nobody answered: null when the back end doesn't hold it, nothing while nobody can tell.
 * Another one of the same name may have been there before: that is one of the `known`.
 */
export async function findLostFile({ requestCode, protocolCode }: Codes, name: string, known: Attachment[]) {
  const answer = await reimbursementService().getRequestAttachments({ requestCode, protocolCode });
  const codes = known.map((one) => String(one.code));
  try {
    const { items } = readPage(answer, 'attachments', stored);
    return (
      items.find((one) => one.name === name && !codes.includes(String(one.attachmentCode)))?.attachmentCode ?? null
    );
  } catch {
    return undefined;
  }
}
