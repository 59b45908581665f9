import type { UploadProgress } from '@/core/http';
import type { PickedFile } from '@/core/platform/pickers';
import { person } from '@/core/session';
import { outcomeOf, type UploadOutcome } from '@/features/attachments';

import { AuthorizationAndSolicitationsService } from './AuthorizationAndSolicitationsService';
import { codeIn, requestDetails } from './records';

type Code = string | number;

/** Sends a file of a request that has these already. When its answer is lost, the request tells whether it has come. */
export async function sendFile(
  nuControle: Code,
  known: readonly Code[],
  file: PickedFile,
  onProgress: (progress: UploadProgress) => void,
): Promise<UploadOutcome> {
  const isSamePerson = person.hold();
  const service = new AuthorizationAndSolicitationsService();
  const { statusCode, body } = await service.sendAttachment(nuControle, file, onProgress);
  const outcome = outcomeOf(statusCode, codeIn(body));
  if (outcome !== 'unknown' || !isSamePerson()) return outcome;
  const details = await service.getDetails(nuControle);
  if (details.statusCode !== 200) return outcome;
  const isNew = (code: Code) => !known.some((one) => String(one) === String(code));
  const stored = requestDetails
    .read(details.body, 'request')
    .listaArquivos.find(({ nmArquivo, nuArquivo }) => nmArquivo === file.name && isNew(nuArquivo));
  return stored ? { code: stored.nuArquivo } : outcome;
}
