import { useEffect, useRef, useState } from 'react';

import { useNetworkStatus } from '@/core/platform/network';
import { RegisterEvent, ServicesTaggingEnum } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { translate } from '@/core/translations';
import { capitalizeFirstLetters, formatPersonName, getInitials, memberName } from '@/core/utils';
import { PlanTypes } from '@/core/vocabulary';

import { chooseBeneficiary } from '../chooseBeneficiary';
import { useDrawer } from './useDrawer';
import { useMemberCard } from './useMemberCard';

const labels: Record<string, string> = {
  [PlanTypes.HEALTH]: 'COMMON.HEALTH',
  [PlanTypes.HEALTH_ODONTO]: 'COMMON.HEALTH_ODONTO',
  [PlanTypes.ODONTO]: 'COMMON.ODONTO_UPPERCASE',
};

/** The key of the text for a kind of plan. An unknown kind is shown as it came. */
export const parsePlanType = (planType?: string) => (planType && labels[planType]) || planType;

/** A hint that disappears by itself. */
function useHint() {
  const [isVisible, setIsVisible] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const show = (visible: boolean) => {
    clearTimeout(timer.current);
    setIsVisible(visible);
    if (visible) timer.current = setTimeout(() => setIsVisible(false), 3000);
  };
  return { isVisible, toggle: () => show(!isVisible), hide: () => show(false) };
}

export function useWalletController() {
  const { selectedBeneficiary: beneficiary } = useAuth();
  const isConnected = useNetworkStatus() === true;
  const { close } = useDrawer();
  const hint = useHint();

  const card = useMemberCard();

  // The session or the card may lack the social name, so both are looked at.
  const names = {
    nmSocialUsuarioC: card?.nmSocialUsuarioC || beneficiary?.nmSocialUsuarioC,
    nmUsuarioC: card?.nmUsuarioC || beneficiary?.nmUsuarioC,
  };
  const name = memberName(names, formatPersonName);

  const handleChangePlan = () => {
    hint.hide();
    close();
    void RegisterEvent(ServicesTaggingEnum.PROFILE_CHANGE_BENEFICIARY);
    chooseBeneficiary(isConnected);
  };

  return {
    name,
    initials: getInitials(name),
    kind: capitalizeFirstLetters(card?.tipoUsuarioC || beneficiary?.tipoUsuarioC),
    planType: translate(parsePlanType(beneficiary?.tipoPlanoC) ?? ''),
    cardModel: card?.cdModeloCarteira,
    handleChangePlan,
    tooltipVisible: hint.isVisible,
    handleInfoPress: hint.toggle,
    handleTooltipClose: hint.hide,
  };
}
