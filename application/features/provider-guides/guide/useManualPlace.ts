import { requestLocation, saveRecentLocation } from '@/features/location';

import { useGuide } from './store';
import { useGuideSteps } from './useGuideSteps';

/** Lets the member choose state and city; the neighbourhoods follow, and only there the place becomes the guide's. */
export function useManualPlace() {
  const { routes, location } = useGuide();
  const { next } = useGuideSteps();
  return () =>
    next(
      'cities',
      requestLocation({
        ...location,
        guideFlow: true,
        routeBack: routes.neighborhoods,
        onUpdateLocation: (city, state) => void saveRecentLocation({ city, state }),
      }),
    );
}
