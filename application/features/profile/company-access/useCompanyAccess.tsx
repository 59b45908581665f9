import { useState } from 'react';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { BeneficiaryTypesEnum } from '@/core/vocabulary';
import type { OptionRow } from '@/design-system';
import { goTo } from '@/navigation/moves';
import { Screens } from '@/navigation/names';

import { RevokeDialogs } from './RevokeDialogs';
import { useAccessPermission } from './useAccessPermission';

/** The switch for the company's access to the member's data, with its dialogs. */
export function useCompanyAccess() {
  const { selectedBeneficiary } = useAuth();
  const isOn = useAccessPermission();
  const [isRevoking, setIsRevoking] = useState(false);
  const isHolder = selectedBeneficiary?.tipoUsuarioC === BeneficiaryTypesEnum.HOLDER;
  const change = (wanted: boolean) => (wanted ? goTo(Screens.ACCESS_PERMISSION) : setIsRevoking(true));
  const control: Partial<OptionRow> = {
    isSwitch: true,
    switchValue: isOn,
    onSwitchChange: change,
    onPress: () => change(!isOn),
  };
  return {
    isAvailable: isOn !== undefined,
    description: t(isHolder ? 'ACCOUNT_OPTIONS.RH_PERMISSION_HOLDER' : 'ACCOUNT_OPTIONS.RH_PERMISSION_DEPENDENT'),
    /** The row's switch. */
    control,
    dialogs: isRevoking && <RevokeDialogs isHolder={isHolder} onClose={() => setIsRevoking(false)} />,
  };
}
