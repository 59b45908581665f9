import { useMutation, useQuery } from '@tanstack/react-query';
import { useRef } from 'react';

import { tellChange } from '@/core/query';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { HttpStatusCode, returnCdPontoEntrada } from '@/core/vocabulary';
import { useToast, type BottomDrawerHandle } from '@/design-system';
import { handleFaqRedirect, useGetFaqUrlMutation } from '@/features/help';

import { dotareService } from './DotareServiceHttp';
import { useDotare } from './useDotare';

export const dotareQueryKeys = {
  all: ['dotare'],
  getBeneficiaryAlreadySawWelcomeMessage: () => [...dotareQueryKeys.all, 'getBeneficiaryAlreadySawWelcomeMessage'],
  handleGotItWelcomeMessage: () => [...dotareQueryKeys.all, 'handleGotItWelcomeMessage'],
};

async function askWhetherSeen() {
  const { statusCode, body } = await dotareService().getBeneficiaryAlreadySawWelcomeMessage();
  if (statusCode !== HttpStatusCode.ok || !body) throw new Error('Failed to fetch welcome message');
  return body;
}

async function rememberAsSeen() {
  const entryPointCode = Number(returnCdPontoEntrada());
  const { statusCode } = await dotareService().handleGotItWelcomeMessage({ entryPointCode });
  if (statusCode !== HttpStatusCode.created) throw new Error('Failed to fetch welcome message');
}

/** The family doctor's welcome on the home. */
export function useDotareHome() {
  const { selectedBeneficiary } = useAuth();
  const { createToast } = useToast();
  const { isDotareKnown, shouldEnableDotareRules } = useDotare();
  const dotareWelcomeDrawerRef = useRef<BottomDrawerHandle>(null);
  const onError = () =>
    createToast({ title: t('DOTARE.WELCOME_DRAWER.FAILED'), duration: 3000, variation: 'snackbar' });

  const queryKey = [
    ...dotareQueryKeys.getBeneficiaryAlreadySawWelcomeMessage(),
    selectedBeneficiary?.cdUsuarioC,
    selectedBeneficiary?.nuContrato,
  ];
  const seen = useQuery({
    queryKey,
    queryFn: askWhetherSeen,
    enabled: selectedBeneficiary !== undefined,
    staleTime: Infinity,
  });

  const handleGotItWelcomeMessageMutation = useMutation({
    mutationKey: dotareQueryKeys.handleGotItWelcomeMessage(),
    mutationFn: rememberAsSeen,
    onSuccess: () => {
      void tellChange(queryKey, () => ({ visualizou: true, dataHoraVisualizacao: '' }));
      dotareWelcomeDrawerRef.current?.close();
    },
    onError,
  });

  const faq = useGetFaqUrlMutation({
    onSuccess: ({ url }) => {
      dotareWelcomeDrawerRef.current?.close();
      handleFaqRedirect(url, () => dotareWelcomeDrawerRef.current?.open());
    },
    onError,
  });

  return {
    dotareWelcomeDrawerRef,
    /** Everything that decides about the welcome has been answered; an answer that failed counts as "not seen". */
    isWelcomeDecided: isDotareKnown && !seen.isFetching,
    isWelcomeDue: shouldEnableDotareRules && seen.data?.visualizou !== true,
    handleGotItWelcomeMessageMutation,
    handleDotareHomeNeedHelpPress: () => faq.mutate(),
    isPendingGetFaqUrl: faq.isPending,
  };
}
