import { t } from '@/core/translations';

import type { PlaceSelection } from '../../usePlaceSelection';

/** The way out of a search without result. */
export const clearSearch = ({ setSearch }: PlaceSelection) => ({
  title: t('LOCATIONS.CLEAR_SEARCH'),
  onPress: () => setSearch(''),
});
