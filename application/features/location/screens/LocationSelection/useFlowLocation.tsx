import { CommonActions, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { PlanTypes, SchedulingType } from '@/core/vocabulary';
import { ChatRoomFlow, useWebView } from '@/features/online-chat';
import { TypeLocationFlow } from '@/features/plans';

import { LocationTrail } from '../../components/LocationTrail';
import { useLocationContext } from '../../LocationContext';
import type { LocationOption } from '../../places/options';
import type { LocationAnswer } from '../../request';
import { usePlaceSelection } from '../../usePlaceSelection';
import { clearSearch } from './clearSearch';
import { closeNotFound, eventsOf } from './events';
import type { LocationSelectionLayoutProps } from './LocationSelectionLayout';

const isBookingWithRegions = (type?: SchedulingType) => type === SchedulingType.health || type === SchedulingType.exam;

/** The header's title for a kind of booking. */
function titleOf(type: SchedulingType | undefined, isCity: boolean): string | undefined {
  if (type === undefined) return undefined;
  if (type === SchedulingType.odonto) return t('LOCATIONS.SCHEDULE_ODONTO');
  return t(isCity ? 'LOCATIONS.SELECT_CITY_REGION' : 'LOCATIONS.SELECT_STATE');
}

/** Chooses a place for the feature that asked, or the region that the app keeps for the member. */
export function useFlowLocation(): LocationSelectionLayoutProps {
  const navigation = useNavigation();
  const { planType, handleSaveLocation } = useAuth();
  const { request, typeLocationFlow, locationGPS, permission, automaticLocationSelect, getInitialInfos } =
    useLocationContext();
  const { handleChangeRouteWebView } = useWebView();
  const [isHelpOpen, setIsHelpOpen] = useState(false);

  const { source, present, planRegistration, scheduleType, guideFlow, noUnitsNearYou, drawerInfoNotFound } =
    request.getInitialState();
  const events = eventsOf(scheduleType);
  const isForAuthorization = source === 'authorization';

  useEffect(() => {
    if (permission === 'granted') void getInitialInfos();
  }, [permission, getInitialInfos]);

  const save = useCallback(
    (city: LocationOption, state: LocationOption) => {
      const { routeBack, onUpdateLocation } = request.getInitialState();
      if (typeLocationFlow === TypeLocationFlow.Global) {
        void handleSaveLocation({ state: state.name, uf: state.value, city: city.name }, true);
      }
      if (!routeBack) return navigation.goBack();
      onUpdateLocation?.(city, state);
      const answer: LocationAnswer = {
        locationData: {
          city: city.name,
          state: state.name,
          uf: state.value,
          typeCity: city.type,
          neighborhood: city.neighborhood,
        },
        placeRequest: request.placeRequest,
      };
      // `merge` keeps the parameters with which that screen was opened.
      navigation.dispatch(CommonActions.navigate(routeBack, answer, { pop: true, merge: true }));
    },
    [typeLocationFlow, handleSaveLocation, navigation, request],
  );

  const isKnown = locationGPS && locationGPS.city && locationGPS.state && locationGPS.stateCode && !locationGPS.invalid;
  const phone = isKnown && automaticLocationSelect && !isForAuthorization ? locationGPS : undefined;
  const device = present ? { state: present.state.name, stateCode: present.state.value, city: '' } : phone;
  const found = usePlaceSelection({
    request,
    source: source ?? (planType === PlanTypes.ODONTO ? 'planDental' : 'planHealth'),
    planRegistration,
    withRecent: source !== undefined,
    device,
    onPick: events.pick,
    onCity: save,
  });

  // A search without result leaves its own way out alone.
  const isNothingElse = isForAuthorization && found.options.length === 0;
  const selection = { ...found, recentLocation: isNothingElse ? undefined : (present ?? found.recentLocation) };
  const isCity = selection.state !== undefined;
  const openChat = () => handleChangeRouteWebView(ChatRoomFlow.LOCATION_FIST_ACCESS);
  const closeHelp = () => setIsHelpOpen(false);
  const { primaryButton: first, secondButton: second, ...own } = drawerInfoNotFound ?? {};
  const ownDescription =
    own.descriptionEmptySearchCity && own.descriptionEmptySearchState
      ? own[isCity ? 'descriptionEmptySearchCity' : 'descriptionEmptySearchState']
      : undefined;

  return {
    selection,
    typeLocationFlow,
    device,
    guideFlow,
    noUnitsNearYou,
    hasRegion:
      isBookingWithRegions(scheduleType) ||
      typeLocationFlow === TypeLocationFlow.GuideMedical ||
      typeLocationFlow === TypeLocationFlow.GuideOdonto,
    isDental: scheduleType === SchedulingType.odonto,
    headerTitle: titleOf(scheduleType, isCity),
    subtitleComponent: isBookingWithRegions(scheduleType) ? (
      <LocationTrail isCity={isCity} onPressState={selection.backToStates} />
    ) : undefined,
    onBack: () => navigation.goBack(),
    onClose: () => (isForAuthorization && isCity ? selection.backToStates() : navigation.goBack()),
    onSelectRecentLocation() {
      const { recentLocation } = selection;
      if (!recentLocation) return;
      events.recent?.(recentLocation);
      save(recentLocation.city, recentLocation.state);
    },
    emptyList: {
      description:
        ownDescription ??
        t(isCity ? 'LOCATIONS.CITY_DESCRIPTION_EMPTY_LIST' : 'LOCATIONS.STATE_DESCRIPTION_EMPTY_LIST'),
      primaryButton:
        first && !isForAuthorization ? { title: first.name, onPress: first.onPress } : clearSearch(selection),
      secondButton: isForAuthorization
        ? undefined
        : {
            title: second?.name ?? t('COMMON.START_CHAT_ONLINE'),
            onPress() {
              events.providerNetwork?.();
              void (second?.onPress ?? openChat)();
            },
          },
    },
    notFound: {
      visible: isHelpOpen,
      title: guideFlow
        ? t(isCity ? 'LOCATIONS.NOT_FIND_CITY_GUIDEFLOW' : 'LOCATIONS.NOT_FIND_UF_GUIDEFLOW')
        : t(isCity ? 'LOCATIONS.NOT_FIND_CITY' : 'LOCATIONS.NOT_FIND_UF'),
      description: guideFlow
        ? t(
            isCity
              ? 'LOCATIONS.CITY_NOT_FOUND_DESCRIPTION_GUIDEFLOW'
              : 'LOCATIONS.STATE_NOT_FOUND_DESCRIPTION_GUIDEFLOW',
          )
        : undefined,
      primaryButton: {
        title: first?.name ?? t('COMMON.START_CHAT_ONLINE'),
        mode: isForAuthorization || (guideFlow && !first) ? 'contained' : 'outlined',
        onPress() {
          events.chat?.();
          if (!first || isForAuthorization) closeHelp();
          if (first) return first.onPress();
          void openChat();
        },
      },
      secondaryButton: second && {
        title: second.name,
        onPress() {
          closeHelp();
          second.onPress();
        },
      },
      onOpen() {
        setIsHelpOpen(true);
        void events.notFound?.(isCity);
      },
      onClose() {
        closeHelp();
        closeNotFound(isCity);
      },
    },
  };
}
