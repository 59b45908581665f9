import { useState } from 'react';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { useToast } from '@/design-system';
import { useDocuments, type MemberDocument } from '@/features/documents';
import { regionalCredentials } from '@/features/home-data';

import { FinancialService } from '../services/FinancialService';
import { periodOf } from './period';

/** Saves and shares a month's extract. */
export function useExtractDocuments(month: Date, generation: 'v1' | 'v2' = 'v2') {
  const memberCode = useAuth().selectedBeneficiary?.cdUsuarioC;
  const { createToast } = useToast();
  const { save, share, isSaving, isSharing } = useDocuments();
  const [ano, mes] = periodOf(month).split('-');
  const document: MemberDocument = {
    source: {
      path: `/${generation}/co-participation-flow/co-participation/pdf`,
      params: { ano, mes, contrato: memberCode },
    },
    kind: 'extract',
    name: periodOf(month),
  };
  return {
    onSave: () => void save(document),
    onShare: () =>
      void share(document, {
        title: t('MY_FINANCIAL.SHARE_EXTRACT'),
        onShared: () => createToast({ title: t('MY_FINANCIAL.DOCUMENT_SHARED_SUCCESSFULLY'), duration: 2000 }),
      }),
    isSaving,
    isSharing,
  };
}

/** The regional operator's own document, which tells of the last 180 days. It can only be saved. */
export function useRegionalDocument() {
  const { infosBeneficiary } = useAuth();
  const { save, isSaving } = useDocuments();
  const [savedCount, setSavedCount] = useState(0);

  const onSave = () => {
    let fileName = '';
    const link = async () => {
      const { userCode: username = '', birthDate: password = '' } = regionalCredentials(infosBeneficiary) ?? {};
      const { statusCode, body } = await new FinancialService().getExtractCopartPdfTavernio({ username, password });
      if (!body?.content?.url) throw new Error(`The regional document was not found: ${statusCode}`);
      fileName = body.content.fileName;
      return body.content.url;
    };
    const onSaved = () => setSavedCount((count) => count + 1);
    void save({ source: { link }, name: () => fileName }, { isQuiet: true, onSaved });
  };
  return { onSave, isSaving, isSharing: false, savedCount };
}
