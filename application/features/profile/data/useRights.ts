import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { useAuth, useIsAccountLogged } from '@/core/session';
import { BeneficiaryTypesEnum, PlanTypes } from '@/core/vocabulary';

/** What of the selected beneficiary's data the member may keep here. */
export function useRights() {
  const { selectedBeneficiary, selectedPlan, infosBeneficiary } = useAuth();
  const { data: isLoggedUser = false } = useIsAccountLogged();
  const isHolder = selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER;
  const isOwnHolder = isHolder && isLoggedUser;
  const hasRefund = isOwnHolder && infosBeneficiary?.accesses.refund === true && appBrand === BrandsTypeEnum.RIRUDIVIR;
  return {
    isHolder,
    isLoggedUser,
    showAddress: isOwnHolder,
    /** The older profile shows the account on a dental plan too. */
    hasRefund,
    showBankData: hasRefund && selectedPlan?.tipoPlanoC !== PlanTypes.ODONTO,
  };
}
