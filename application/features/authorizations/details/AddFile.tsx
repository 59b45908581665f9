import { useState } from 'react';

import { tellChange } from '@/core/query';
import { RegisterEvent } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { AddAttachment, uploads, useAttachments } from '@/features/attachments';

import { SolicitationAuthorizationTaggingEnum as events } from '../events';
import type { AuthorizationRequestDetailsRecord } from '../service/records';
import { uploadsTo } from '../service/uploadsTo';
import { AttachmentSuccessModal } from './Completed';
import { detailsKey } from './useDetails';

/** Adds a file to a request that waits for papers. The member looks at it before it is sent. */
export function AddFile({ nuControle, nuProtocolo, listaArquivos }: AuthorizationRequestDetailsRecord) {
  const queryKey = detailsKey(useAuth().selectedBeneficiary?.cdUsuarioC, nuControle);
  const [isSent, setIsSent] = useState(false);

  const attachments = useAttachments({
    rules: uploads.authorizationDetails,
    files: [],
    onChange: (add) => {
      // The back end hasn't told yet on which day it got the file.
      const sent = add([]).map(({ name, code }) => ({ nmArquivo: name, nuArquivo: code, dtUpload: '' }));
      void tellChange<AuthorizationRequestDetailsRecord>(
        queryKey,
        (details) => details && { ...details, listaArquivos: [...details.listaArquivos, ...sent] },
      );
      setIsSent(true);
    },
    ...uploadsTo(
      () => nuControle,
      () => listaArquivos.map(({ nuArquivo }) => nuArquivo),
    ),
  });
  return (
    <>
      <AddAttachment attachments={attachments} onPress={() => void RegisterEvent(events.ADD_ATTACHMENT)} />
      {isSent && <AttachmentSuccessModal protocol={nuProtocolo} />}
    </>
  );
}
