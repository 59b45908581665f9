import { queryOptions } from '@tanstack/react-query';

import { list } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { tellChange } from '@/core/query';

import { favoriteAddress, FavoriteAddressesService } from './FavoriteAddressesService';
import { LAST_SELECTED_ADDRESS_KEY, readLastSelectedAddress } from './lastSelectedAddress';

export const FAVORITE_ADDRESSES_QUERY_KEY = 'favorite-addresses-list';

export const favoriteAddressesQuery = (memberCode?: string) =>
  queryOptions({
    queryKey: [FAVORITE_ADDRESSES_QUERY_KEY, memberCode],
    // The client has tried again by itself where that helps.
    queryFn: async () => {
      const answer = await new FavoriteAddressesService().getFavoriteAddresses();
      return readAnswer(answer, list(favoriteAddress), 'favourite addresses') ?? [];
    },
  });

export const lastSelectedAddressQuery = queryOptions({
  queryKey: [LAST_SELECTED_ADDRESS_KEY],
  queryFn: async () => (await readLastSelectedAddress()) ?? null,
});

export const reloadFavoriteAddresses = () => tellChange([FAVORITE_ADDRESSES_QUERY_KEY]);
export const reloadLastSelectedAddress = () => tellChange([LAST_SELECTED_ADDRESS_KEY]);
