import { useQuery } from '@tanstack/react-query';

import type { HttpResponse } from '@/core/http';
import { tellChange } from '@/core/query';
import { useAuth } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { BeneficiaryTypesEnum, HttpStatusCode } from '@/core/vocabulary';

import { noticesAnswer, noticesService, type Notice } from './NoticesServiceHttp';

const GET_NOTICES = 'get-notices';

async function loadNotices(): Promise<HttpResponse<Notice[]>> {
  const { statusCode, body } = await noticesService().listNotices();
  return { statusCode, ...(statusCode === HttpStatusCode.ok && { body: noticesAnswer.read(body, 'notices') }) };
}

/** The notices that wait for the holder of the contract. Nobody else is asked to read any. */
export function useNotices() {
  const { selectedBeneficiary } = useAuth();
  const toggle = useFeatureFlagQuery(FeatureNameEnum.COMMUNICATES);
  const isHolder = selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER;
  const isAsked = isHolder && toggle.data === true;
  const { data, isPending, isFetching } = useQuery({
    queryKey: [GET_NOTICES, selectedBeneficiary?.cdUsuarioC, selectedBeneficiary?.nuContrato],
    queryFn: loadNotices,
    enabled: isAsked,
    // Coming back to the home does not ask again.
    staleTime: Infinity,
  });
  return {
    data: isAsked ? data : undefined,
    /** From the first drawing until it is known whether there are notices. */
    isFetching: (isHolder && toggle.isPlaceholderData) || (isAsked && (isPending || isFetching)),
  };
}

/** An acknowledged notice does not wait any more, however long the app goes on running. */
export function dropNotice({ cdComunicado }: Notice): void {
  void tellChange<HttpResponse<Notice[]>>([GET_NOTICES], (answer) =>
    answer?.body ? { ...answer, body: answer.body.filter((notice) => notice.cdComunicado !== cdComunicado) } : answer,
  );
}
