import { t, type TextKey } from '@/core/translations';

interface Flow {
  isCity: boolean;
  /** The lists hold zones of cities too. */
  hasRegion: boolean;
  guideFlow: boolean;
  /** The member changes the region that the app keeps. */
  isGlobal: boolean;
  /** The place comes from the phone, and the member may change it. */
  isAutomatic: boolean;
}

function cityChoice({ guideFlow, hasRegion }: Flow): TextKey {
  if (guideFlow) return 'LOCATIONS.CHOOSE_CITY';
  return hasRegion ? 'LOCATIONS.SELECT_CITY_REGION' : 'LOCATIONS.SELECT_CITY';
}

function bandOf(flow: Flow): string {
  if (flow.isAutomatic) return t('LOCATIONS.CONFIRM_OR_CHANGE_LOCATION');
  if (!flow.isCity) return `${t(flow.isGlobal ? 'COMMON.ALTER' : 'COMMON.SELECT')} ${t('LOCATIONS.SERVICE_STATE')}`;
  const change = flow.hasRegion ? 'LOCATIONS.ALTERING_REGION_CITY' : 'LOCATIONS.ALTER_CITY';
  return `${t(flow.isGlobal ? change : cityChoice(flow))} ${t('LOCATIONS.OF_ATTENDANCE')}`;
}

/** How each flow words the choice of a state or of a city. */
export function wordingOf(flow: Flow) {
  const { isCity, guideFlow, hasRegion, isAutomatic } = flow;
  const searchCity = hasRegion && !guideFlow ? 'LOCATIONS.SEARCH_CITY_REGION' : 'LOCATIONS.SEARCH_CITY';
  const stateChoice = guideFlow ? 'LOCATIONS.CHOOSE_STATE' : 'LOCATIONS.SELECT_STATE';
  return {
    title: t(isAutomatic && !guideFlow ? 'LOCATIONS.MY_LOCATION' : isCity ? cityChoice(flow) : stateChoice),
    band: bandOf(flow),
    search: t(isCity ? searchCity : 'LOCATIONS.SEARCH_STATE'),
    list: t(isCity ? 'LOCATIONS.CHOOSE_CITY' : 'LOCATIONS.CHOOSE_STATE'),
    missing: t(isCity ? 'LOCATIONS.CITY_NOT_FOUND_DESIRED' : 'LOCATIONS.STATE_NOT_FOUND_DESIRED'),
    loadingError: `${t('LOCATIONS.LOADING_ERROR')} ${t(isCity ? 'LOCATIONS.CITIES' : 'LOCATIONS.STATES')}`,
  };
}
