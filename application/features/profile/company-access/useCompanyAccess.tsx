import { useState } from 'react';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { BeneficiaryTypesEnum } from '@/core/vocabulary';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

import { RevokeDialogs } from './RevokeDialogs';
import { useAccessPermission } from './useAccessPermission';

/** The switch for the company's access to the member's data, with its dialogs. */
export function useCompanyAccess() {
  const { selectedBeneficiary } = useAuth();
  const { showCardAccessPermission, checkedAccessPermission } = useAccessPermission();
  const [isRevoking, setIsRevoking] = useState(false);
  const isHolder = selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER;
  return {
    isAvailable: showCardAccessPermission,
    isOn: checkedAccessPermission,
    description: t(isHolder ? 'ACCOUNT_OPTIONS.RH_PERMISSION_HOLDER' : 'ACCOUNT_OPTIONS.RH_PERMISSION_DEPENDENT'),
    change: (wanted: boolean) => (wanted ? goTo(Screens.ACCESS_PERMISSION) : setIsRevoking(true)),
    dialogs: isRevoking && <RevokeDialogs isHolder={isHolder} onClose={() => setIsRevoking(false)} />,
  };
}
