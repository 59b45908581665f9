import { useNavigation } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { RegisterEvent } from '@/core/reporting';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { PlanTypes } from '@/core/vocabulary';
import { ChatRoomFlow, useWebView } from '@/features/online-chat';
import { PlanBeneficiaryTaggingEnum } from '@/features/plans';

import { useLocationContext } from '../../LocationContext';
import type { LocationOption } from '../../places/options';
import { LocationScreens, type LocationNavigation } from '../../routes';
import { usePlaceSelection } from '../../usePlaceSelection';
import { clearSearch } from './clearSearch';
import type { LocationSelectionLayoutProps } from './LocationSelectionLayout';

/** Chooses the region with which a new member begins; the screen that opened this one goes on with it. */
export function useInitialLocation(): LocationSelectionLayoutProps {
  const navigation = useNavigation<LocationNavigation>();
  const { planType } = useAuth();
  const { request, typeLocationFlow, locationGPS, locationSelected, updateLocationSelected, permission } =
    useLocationContext();
  const { handleChangeRouteWebView } = useWebView();
  const [isHelpOpen, setIsHelpOpen] = useState(false);

  const save = useCallback(
    (city: LocationOption, state: LocationOption, wasAsked: boolean) => {
      updateLocationSelected({ city: city.name, state: state.name, stateCode: state.value });
      navigation.goBack();
      if (!wasAsked) void RegisterEvent(PlanBeneficiaryTaggingEnum.CITY_SELECTED);
    },
    [updateLocationSelected, navigation],
  );
  const selection = usePlaceSelection({
    request,
    source: planType === PlanTypes.ODONTO ? 'planDentalFirstAccess' : 'planHealth',
    device: locationGPS,
    onCity: save,
  });

  const isCity = selection.state !== undefined;
  const isChange = locationGPS !== undefined || locationSelected !== undefined;
  const chat = {
    title: t('COMMON.START_CHAT_ONLINE'),
    onPress: () => void handleChangeRouteWebView(ChatRoomFlow.LOCATION_FIST_ACCESS),
  };
  return {
    selection,
    typeLocationFlow,
    headerTitle: isChange ? t(isCity ? 'LOCATIONS.ALTER_CITY' : 'LOCATIONS.ALTER_STATE') : undefined,
    onClose: () => navigation.goBack(),
    // Members who let the app know where they are get their region by themselves.
    onSkipStep:
      permission === undefined || permission === 'granted'
        ? undefined
        : () => navigation.navigate(LocationScreens.LOCATION_CONFIRMATION_NAVIGATOR),
    emptyList: {
      description: t(isCity ? 'LOCATIONS.CITY_EMPTY_LIST' : 'LOCATIONS.STATE_EMPTY_LIST'),
      primaryButton: clearSearch(selection),
      secondButton: chat,
    },
    notFound: {
      visible: isHelpOpen,
      title: t(isCity ? 'LOCATIONS.CITY_NOT_FOUND' : 'LOCATIONS.STATE_NOT_FOUND'),
      primaryButton: { ...chat, mode: 'outlined' },
      onOpen: () => setIsHelpOpen(true),
      onClose: () => setIsHelpOpen(false),
    },
  };
}
