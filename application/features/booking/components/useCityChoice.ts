import { t, type TextKey } from '@/core/translations';
import type { BookingKind } from '@/features/booking-core';
import { requestLocation, saveRecentLocation, type LocationRequest } from '@/features/location';
import { ChatRoomFlow, getSelectedChatFlow, logOpenChatEvent, useWebView } from '@/features/online-chat';
import { TypeLocationFlow } from '@/features/plans';
import { openGuide } from '@/features/procedure-search';
import { Navigators } from '@/navigation/names';

import { useBooking, useBookingOperations, useSteps, type Step } from '../flow';

interface Help {
  guide: string;
  guideName: TextKey;
  texts: [state: TextKey, city: TextKey];
}

const medical: Help = {
  guide: Navigators.MEDICAL_GUIDE_NAVIGATOR,
  guideName: 'COMMON.CONSULT_ASSISTANCE',
  texts: [
    'SCHEDULE.STATE_SEARCHED_NOT_FOUND_CONSULT_MEDICAL_GUIDE',
    'SCHEDULE.CITY_SEARCHED_NOT_FOUND_CONSULT_MEDICAL_GUIDE',
  ],
};
const dental: Help = {
  guide: Navigators.DENTAL_GUIDE_NAVIGATOR,
  guideName: 'COMMON.CONSULT_ODONTO_GUIDE',
  texts: [
    'SCHEDULE.STATE_SEARCHED_NOT_FOUND_CONSULT_ODONTO_GUIDE',
    'SCHEDULE.CITY_SEARCHED_NOT_FOUND_CONSULT_ODONTO_GUIDE',
  ],
};

const sources: Record<BookingKind, LocationRequest['source']> = {
  HEALTH: 'healthV2',
  TELECONSULTATION: 'teleconsultationV2',
  ODONTO: 'dental',
  EXAM: 'examRegions',
};

/**
 * Lets the member choose a city from a list. The lists and the help depend on the kind of booking. Afterwards the step
 * `backTo` opens. With `isRestart`, all steps so far are closed except the one that asks for the place.
 *
 * Whoever wants another place comes here or to the step of the place. `PlaceChange` decides that for its button,
 * `useChanges` for summaries of the booking, and `usePlaceChange` for everything else and most of the summaries.
 */
export function useCityChoice() {
  const { next, endWith } = useSteps();
  const { setPlace } = useBookingOperations();
  const { flow, schedulingType: kind } = useBooking((booking) => booking);
  const { handleChangeRouteWebView } = useWebView();

  return (backTo: Step, { noUnitsNearYou = false, isRestart = false } = {}) => {
    const { guide, guideName, texts } = kind === 'ODONTO' ? dental : medical;
    const room = ChatRoomFlow.SAC;
    const chat = () => {
      void logOpenChatEvent({ chatRoom: room, chatFlow: getSelectedChatFlow(kind) });
      return handleChangeRouteWebView(room);
    };
    const request: LocationRequest = {
      typeLocationFlow: TypeLocationFlow.Schedule,
      source: sources[kind],
      scheduleType: kind,
      noUnitsNearYou,
      routeBack: flow.routes[backTo],
      drawerInfoNotFound: {
        descriptionEmptySearchState: t(texts[0]),
        descriptionEmptySearchCity: t(texts[1]),
        primaryButton: { name: t('COMMON.START_CHAT_ONLINE'), onPress: chat },
        secondButton: { name: t(guideName), onPress: () => openGuide(guide) },
      },
      onUpdateLocation: (city, state) => {
        setPlace({
          cdUf: state.value,
          nmUf: state.name,
          nmCidade: city.name,
          nmTipoLocal: city.type ?? '',
          nmBairro: city.neighborhood ?? '',
          byManual: true,
        });
        void saveRecentLocation({ city, state });
      },
    };
    if (isRestart)
      endWith(backTo === 'initialOptions' ? backTo : 'place', { step: 'cities', params: requestLocation(request) });
    else next('cities', requestLocation(request));
  };
}
