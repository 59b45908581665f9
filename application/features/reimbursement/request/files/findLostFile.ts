import { code, object, text } from '@/core/fields';
import type { Attachment } from '@/features/attachments';

import type { CreatedProtocol } from '../../kit/createdProtocol';
import { readPage } from '../../kit/readPage';
import { reimbursementService } from '../../kit/ReimbursementService';

const stored = object({ attachmentCode: code, name: text });

/**
 * The code of a file whose upload nobody answered, if the back end holds it. Another one of the same name may have been there
 * before: that is one of the `known`.
 */
export async function findLostFile({ requestCode, protocolCode }: CreatedProtocol, name: string, known: Attachment[]) {
  const answer = await reimbursementService().getRequestAttachments({ requestCode, protocolCode });
  const codes = known.map((one) => String(one.code));
  try {
    const { items } = readPage(answer, 'attachments', stored);
    return items.find((one) => one.name === name && !codes.includes(String(one.attachmentCode)))?.attachmentCode;
  } catch {
    return undefined;
  }
}
