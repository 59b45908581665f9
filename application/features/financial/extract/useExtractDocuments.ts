import { useState } from 'react';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { useDocuments, type MemberDocument } from '@/features/documents';
import { regionalCredentials } from '@/features/home-data';

import { FinancialService } from '../services/FinancialService';
import { periodOf } from './period';

/** Saves and shares a month's extract. */
export function useExtractDocuments(month: Date, generation: 'v1' | 'v2' = 'v2') {
  const memberCode = useAuth().selectedBeneficiary?.cdUsuarioC;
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
    onShare: () => void share(document, { title: t('MY_FINANCIAL.SHARE_EXTRACT') }),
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
    void save({ source: { link }, name: () => fileName }, { onSaved: () => setSavedCount((count) => count + 1) });
  };
  return { onSave, isSaving, isSharing: false, savedCount };
}
