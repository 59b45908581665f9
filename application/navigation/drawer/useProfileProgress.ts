import { useQuery } from '@tanstack/react-query';

import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { FailedAnswer } from '@/core/http';
import { QueryKeys } from '@/core/query';
import { useAuth, useIsAccountLogged } from '@/core/session';
import { BeneficiaryTypesEnum, PlanTypes } from '@/core/vocabulary';
import { ChangePasswordService } from '@/features/password-operations';

const service = new ChangePasswordService();

async function ask(flags: { isBeneficiaryBank: boolean; isAddress: boolean }) {
  const { statusCode, body } = await service.getProgress(flags);
  if (body?.totalFields === undefined) throw new FailedAnswer('profile', statusCode);
  return body;
}

/**
 * How complete the member's profile is. Undefined until the back end has answered. The header and the drawer share the
 * answer.
 */
export function useProfileProgress() {
  const { selectedBeneficiary, selectedPlan, infosBeneficiary } = useAuth();
  const { data: isAccountLogged = false, isFetching } = useIsAccountLogged();
  const code = selectedBeneficiary?.cdUsuarioC;
  const isHolder = selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER;
  const isBeneficiaryBank =
    isHolder &&
    infosBeneficiary?.accesses.refund === true &&
    appBrand === BrandsTypeEnum.RIRUDIVIR &&
    selectedPlan?.tipoPlanoC !== PlanTypes.ODONTO;
  const isAddress = isHolder && isAccountLogged;

  const isKnown = Boolean(code) && infosBeneficiary !== undefined;
  const { data, isFetched } = useQuery({
    queryKey: [QueryKeys.GET_PROGRESS_MY_PROFILE, code, isBeneficiaryBank, isAddress],
    queryFn: () => ask({ isBeneficiaryBank, isAddress }),
    enabled: isKnown && !isFetching,
    // A change of the profile asks for it again. Without one, the answer stays good.
    staleTime: ({ state }) => (state.data ? Infinity : 0),
  });
  const { totalFields, filledFields } = data ?? {};
  if (totalFields === undefined || filledFields === undefined)
    // Once it has failed, nobody waits for it any more: each button that appears asks for it again.
    return { isLoading: isKnown && !isFetched, hasMissingFields: false };
  return {
    isLoading: false,
    hasMissingFields: filledFields < totalFields,
    percentage: totalFields > 0 ? Math.round((filledFields / totalFields) * 100) : 0,
  };
}
