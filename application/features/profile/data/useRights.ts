import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { useAuth, useIsAccountLogged } from '@/core/session';
import { BeneficiaryTypesEnum, PlanTypes } from '@/core/vocabulary';

/** What of the selected beneficiary's data the member may keep here. */
export function useRights() {
  const { selectedBeneficiary, selectedPlan, infosBeneficiary } = useAuth();
  const { data: isLoggedUser = false } = useIsAccountLogged();
  const isOwnHolder = selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER && isLoggedUser;
  const isRefunded = infosBeneficiary?.accesses.refund === true && appBrand === BrandsTypeEnum.RIRUDIVIR;
  return {
    isLoggedUser,
    showAddress: isOwnHolder,
    /** The older profile shows the account on a dental plan too. */
    hasRefund: isOwnHolder && isRefunded,
    showBankData: isOwnHolder && isRefunded && selectedPlan?.tipoPlanoC !== PlanTypes.ODONTO,
  };
}
