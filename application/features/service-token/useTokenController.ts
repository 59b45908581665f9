import { useQuery } from '@tanstack/react-query';

import { appBrand } from '@/core/brand';
import { readAnswer, sharedNow } from '@/core/http';
import { runningTime } from '@/core/platform/foreground';
import { useAuth } from '@/core/session';
import { memberName, readMoment } from '@/core/utils';
import { goBack, goHome } from '@/navigation/moves';

import { ANS_REGISTER } from './ansRegister';
import { RequestTokenService, tokenAnswer } from './services/RequestTokenService';

interface TokenData {
  token?: string;
  /** Whole seconds, counted from the moment of the answer. */
  secondsForExpiration?: number;
  /** The end by `runningTime`. */
  endsAt?: number;
}

const service = new RequestTokenService();

async function loadToken(walletCode?: string): Promise<TokenData> {
  if (!walletCode) throw new Error('Beneficiary user code is undefined');
  const answer = await service.requestToken({ walletCode, ansRegister: ANS_REGISTER[appBrand] });
  const { token, expirationDateTime = '' } = readAnswer(answer, tokenAnswer, 'token') ?? {};
  const end = /^\d{4}-/.test(expirationDateTime)
    ? Date.parse(expirationDateTime)
    : readMoment(expirationDateTime).getTime();
  if (Number.isNaN(end)) return { token };
  const secondsForExpiration = Math.max(0, Math.trunc((end - sharedNow()) / 1000));
  return { token, secondsForExpiration, endsAt: runningTime() + secondsForExpiration * 1000 };
}

export function useTokenController() {
  const { selectedBeneficiary } = useAuth();
  const { cdUsuarioC, nuRegistroPlano } = selectedBeneficiary ?? {};

  const { data, isError, isFetching, refetch } = useQuery({
    queryKey: ['tokenService', cdUsuarioC],
    queryFn: () => loadToken(cdUsuarioC),
    // A token is not replaced while the member reads it out. If there is none yet, or its time is up, it is asked for
    // again when they come back to the app, because they wait for it at the reception.
    refetchOnReconnect: false,
    refetchOnWindowFocus: ({ state: { data } }) =>
      data && (!data.token || runningTime() >= (data.endsAt ?? 0)) ? 'always' : false,
    // Each opening asks anew, whatever has become of the phone's clock.
    gcTime: 0,
  });

  return {
    goBack,
    goToHome: goHome,
    nameBeneficiary: memberName(selectedBeneficiary),
    selectedBeneficiary,
    isError,
    isLoading: isFetching,
    refetch,
    tokenData: data ?? {},
    numberPlan: cdUsuarioC,
    numberANS: nuRegistroPlano,
  };
}
