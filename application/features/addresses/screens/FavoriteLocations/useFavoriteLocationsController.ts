import { useNavigation, type ParamListBase } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useQuery } from '@tanstack/react-query';

import { useHeld } from '@/core/query';
import { SendError } from '@/core/reporting';
import { contactsQuery } from '@/core/services';
import { useAuth } from '@/core/session';
import { removeAccentMarks } from '@/core/utils';
import { MedicalGuideScreens } from '@/navigation/names';

import { listAddresses, profileAddress } from '../../favorites/addressesList';
import type { FavoriteAddress } from '../../favorites/FavoriteAddressesService';
import { saveLastSelectedAddress } from '../../favorites/lastSelectedAddress';
import { favoriteAddressesQuery, lastSelectedAddressQuery, reloadLastSelectedAddress } from '../../favorites/queries';

/** The place around which the guide searches. */
export interface GuideLocation {
  city: string;
  state: string;
  uf: string;
  /** By their names, as they are written. None: the whole city. */
  neighborhoods: string[];
  isByManual: true;
}

const plain = (text?: string) => removeAccentMarks(text).toUpperCase();

export function useFavoriteLocationsController(setLocationData: (location: GuideLocation) => void) {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  const memberCode = useAuth().selectedBeneficiary?.cdUsuarioC;
  const last = useQuery(lastSelectedAddressQuery);
  const contacts = useQuery(contactsQuery(memberCode));
  const favorites = useQuery(favoriteAddressesQuery(memberCode));
  const loads = [last, contacts, favorites];
  // The profile's address is one of many: nobody waits long for it.
  const areContactsAwaited = useHeld(contacts.isLoading);

  return {
    ...listAddresses(
      last.data ?? undefined,
      profileAddress(contacts.data?.body?.contato?.endereco),
      favorites.data ?? [],
    ),
    // What has loaded stays on show while it is asked for anew.
    isLoading: areContactsAwaited || last.isPending || favorites.isPending,
    isError: contacts.isLoadingError || favorites.isLoadingError,
    handleSelectAddress(address: FavoriteAddress) {
      saveLastSelectedAddress(address).then(reloadLastSelectedAddress).catch(SendError);
      setLocationData({
        city: plain(address.nmCidade),
        state: plain(address.nmUf),
        uf: plain(address.nmUf),
        neighborhoods: address.nmBairro ? [address.nmBairro] : [],
        isByManual: true,
      });
      // back to that step, where another place was chosen before
      navigation.navigate(MedicalGuideScreens.SELECT_SERVICE, undefined, { pop: true });
    },
    editAddress: (address: FavoriteAddress) =>
      navigation.navigate(MedicalGuideScreens.NEW_ADDRESS, { address, mode: 'edit' }),
    goToNewAddress: () => navigation.navigate(MedicalGuideScreens.NEW_ADDRESS),
    refetch: () => loads.filter(({ isError }) => isError).forEach(({ refetch }) => void refetch()),
    goBack: () => navigation.goBack(),
  };
}
