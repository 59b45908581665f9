import { code, object, text } from '@/core/fields';

import type { CreatedProtocol } from '../../kit/createdProtocol';
import { readPage } from '../../kit/readPage';
import { reimbursementService } from '../../kit/ReimbursementService';

const file = object({ attachmentCode: code, name: text });

/** The files that the back end holds of a receipt; nothing when it does not tell. Asked for when an answer was lost. */
export async function storedFiles({ requestCode, protocolCode }: CreatedProtocol) {
  const answer = await reimbursementService().getRequestAttachments({ requestCode, protocolCode });
  try {
    return readPage(answer, 'attachments', file).items;
  } catch {
    return undefined;
  }
}
