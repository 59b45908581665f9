import { useState } from 'react';

import type { UploadProgress } from '@/core/http';
import type { PickedFile } from '@/core/platform/pickers';
import { tellChange } from '@/core/query';
import { RegisterEvent } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { AddAttachment, uploads, useAttachments } from '@/features/attachments';
import { useUnderWay, useUnsaved } from '@/navigation/moves';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import type { AuthorizationRequestDetailsRecord } from '../service/records';
import { sendFile } from '../service/sendFile';
import { AttachmentSuccessModal } from './Completed';
import { detailsKey } from './useDetails';

/** Adds a file to a request that waits for papers. The member looks at it before it is sent. */
export function AddFile({ nuControle, nuProtocolo, listaArquivos }: AuthorizationRequestDetailsRecord) {
  const queryKey = detailsKey(useAuth().selectedBeneficiary?.cdUsuarioC, nuControle);
  const [isSent, setIsSent] = useState(false);

  const send = async (file: PickedFile, onProgress: (progress: UploadProgress) => void) => {
    const known = listaArquivos.map(({ nuArquivo }) => nuArquivo);
    const outcome = await sendFile(nuControle, known, file, onProgress);
    if (typeof outcome !== 'string') {
      // Its day is not known yet.
      const listed = { nmArquivo: file.name, nuArquivo: outcome.code, dtUpload: '' };
      void tellChange<AuthorizationRequestDetailsRecord>(
        queryKey,
        (details) => details && { ...details, listaArquivos: [...details.listaArquivos, listed] },
      );
      setIsSent(true);
    }
    return outcome;
  };
  const attachments = useAttachments({
    rules: uploads.authorizationDetails,
    files: [],
    onChange: () => undefined,
    send,
  });
  // Many take a file that they have picked for one that was sent.
  useUnsaved(attachments.pending !== undefined);
  useUnderWay(attachments.isSending);
  return (
    <>
      <AddAttachment attachments={attachments} onPress={() => void RegisterEvent(events.ADD_ATTACHMENT)} />
      {isSent && <AttachmentSuccessModal protocol={nuProtocolo} />}
    </>
  );
}
