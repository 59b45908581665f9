import { useEffect, useState } from 'react';

import { useAuth, useIsWithoutRights } from '@/core/session';
import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { within } from '@/core/utils';
import { FormatMenuType, PlansTypes } from '@/core/vocabulary';
import { ChatRoomFlow, useWebView } from '@/features/online-chat';

import { useServices } from '../../useServices';
import { searchServices } from './search';

/** Members without a menu type of their own see the narrowest health and dental menu. */
const fallback = PlansTypes.HEALTH_HOSPITAL_DENTA_BUSINESS_ADMIN;

export function useServicesController() {
  const { selectedBeneficiary, infosBeneficiary, getSideBar } = useAuth();
  const { isWithoutRight } = useIsWithoutRights();
  const { handleChangeRouteWebView } = useWebView();
  const accordion = useFeatureFlagQuery(FeatureNameEnum.ACCORDION_SERVICES);
  const [searchValue, setSearchValue] = useState('');
  const [closedSections, setClosedSections] = useState<string[]>([]);
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState(0);

  // Usually they have come with the home; whoever gets here first, or after a failure, asks for them now.
  // After ten seconds there is another try; what comes later still counts.
  const isKnown = infosBeneficiary !== undefined;
  useEffect(() => {
    if (!isKnown) void within(10_000, getSideBar()).then(() => setFailedAttempt(attempt));
  }, [isKnown, attempt, getSideBar]);
  const hasFailed = !isKnown && failedAttempt === attempt;

  const menuType = infosBeneficiary && (FormatMenuType(infosBeneficiary) ?? fallback);
  const {
    menuItemsList,
    shortcutsItemsList,
    isKnown: areTogglesKnown,
  } = useServices(menuType, isWithoutRight === true);
  const { menu, shortcuts } = searchServices(searchValue, menuItemsList, shortcutsItemsList);

  return {
    memberCode: selectedBeneficiary?.cdUsuarioC,
    isLoading: isKnown ? accordion.isPlaceholderData || !areTogglesKnown : !hasFailed,
    hasFailed,
    retry: () => setAttempt(attempt + 1),
    isHospitalOnly: infosBeneficiary?.sideBar.flPlanoSomenteHospitalar === true,
    hasAccordion: accordion.data === true,
    filteredMenuItemsList: menu,
    tiles: shortcuts.filter(({ disabled, onlyShortcutHome }) => !disabled && !onlyShortcutHome),
    searchValue,
    updateSearch: (text: string) => {
      setSearchValue(text);
      // What a search finds must not hide in a closed section.
      if (text) setClosedSections([]);
    },
    clearSearchField: () => setSearchValue(''),
    closedSections,
    toggleSection: (name: string) =>
      setClosedSections((closed) =>
        closed.includes(name) ? closed.filter((other) => other !== name) : [...closed, name],
      ),
    handleOpenChatOnline: () => void handleChangeRouteWebView(ChatRoomFlow.HELP),
  };
}
