import { plainCode } from '@/core/storage';
import type { AttachmentsOptions } from '@/features/attachments';
import { outcomeOf } from '@/features/attachments';

import { AuthorizationAndSolicitationsService } from './AuthorizationAndSolicitationsService';
import { codeIn, requestDetails } from './records';

type Code = string | number;

/** How files reach a request that has some already. When an answer is lost, the request tells whether the file has come. */
export const uploadsTo = (
  nuControle: () => Code | undefined,
  known: () => readonly Code[],
): Pick<AttachmentsOptions, 'send' | 'find'> => ({
  send: async (file, onProgress) => {
    const request = nuControle();
    if (request === undefined) return 'failed';
    const { statusCode, body } = await new AuthorizationAndSolicitationsService().sendAttachment(
      request,
      file,
      onProgress,
    );
    return outcomeOf(statusCode, codeIn(body));
  },
  find: async (name) => {
    const request = nuControle();
    const answer =
      request === undefined ? undefined : await new AuthorizationAndSolicitationsService().getDetails(request);
    if (answer?.statusCode !== 200) return undefined;
    const codes = known().map(plainCode);
    const { listaArquivos } = requestDetails.read(answer.body, 'request');
    return (
      listaArquivos.find((one) => one.nmArquivo === name && !codes.includes(plainCode(one.nuArquivo)))?.nuArquivo ??
      null
    );
  },
});
