import { yupResolver } from '@hookform/resolvers/yup';
import { useForm } from 'react-hook-form';
import { string } from 'yup';

import { t, type TextKey } from '@/core/translations';
import { HttpStatusCode } from '@/core/vocabulary';
import { goBack, useWayBack } from '@/navigation/moves';

import { FavoriteAddressesService, type FavoriteAddress } from '../../favorites/FavoriteAddressesService';
import { reloadFavoriteAddresses } from '../../favorites/queries';
import { isSameAddress } from '../../favorites/addressesList';
import { isUnconfirmed, useFavoriteChange } from '../../favorites/useFavoriteChange';
import { addressFormSchema } from '../../form/addressFormSchema';
import { bodyOf, isAsTyped, valuesOf, type FavoriteValues } from './addressOfForm';

const schema = addressFormSchema.shape({
  addressName: string().required('FAVORITE_LOCATIONS.SELECT_OPTION' satisfies TextKey),
});

/** Adds a favourite address or, given one, changes it. */
export function useNewAddressController(address?: FavoriteAddress) {
  const leave = useWayBack();
  const form = useForm({ defaultValues: valuesOf(address), resolver: yupResolver(schema) });

  const service = new FavoriteAddressesService();
  const { mutate, isPending, error } = useFavoriteChange<FavoriteValues>({
    send: (values) =>
      address
        ? service.updateFavoriteAddress(address.cdBeneficiarioEnderecoFavorito, {
            ...bodyOf(values),
            flPrincipal: address.flPrincipal ?? 'N',
          })
        : service.createFavoriteAddress(bodyOf(values)),
    good: address ? [HttpStatusCode.ok] : [HttpStatusCode.created, HttpStatusCode.ok],
    isMade: (favorites, values) =>
      favorites.some((one) => (!address || isSameAddress(one, address)) && isAsTyped(one, values)),
    keep: reloadFavoriteAddresses,
    done: address ? 'FAVORITE_LOCATIONS.SUCCESS_EDIT_ADDRESS' : 'FAVORITE_LOCATIONS.SUCCESS_CREATE_ADDRESS',
    failed: address ? 'FAVORITE_LOCATIONS.ERROR_EDIT_ADDRESS' : 'FAVORITE_LOCATIONS.ERROR_CREATE_ADDRESS',
  });

  return {
    form,
    onSubmit: () => void form.handleSubmit((values) => mutate(values, { onSuccess: leave }))(),
    loading: isPending,
    submitError: error && t(isUnconfirmed(error) ? 'FAVORITE_LOCATIONS.UNCONFIRMED' : 'COMMON.TRY_AGAIN_LATER'),
    goBack,
  };
}
