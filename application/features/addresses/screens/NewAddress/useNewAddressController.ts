import { yupResolver } from '@hookform/resolvers/yup';
import { useForm, type FieldErrors } from 'react-hook-form';
import { string } from 'yup';

import type { TextKey } from '@/core/translations';
import { HttpStatusCode } from '@/core/vocabulary';
import { leaveForm, useUnsaved, useWayBack } from '@/navigation/moves';

import { FavoriteAddressesService, type FavoriteAddress } from '../../favorites/FavoriteAddressesService';
import { reloadFavoriteAddresses } from '../../favorites/queries';
import { useFavoriteChange } from '../../favorites/useFavoriteChange';
import { addressFormSchema } from '../../form/addressFormSchema';
import { bodyOf, valuesOf, type FavoriteValues } from './addressOfForm';

const schema = addressFormSchema.shape({
  addressName: string().required('FAVORITE_LOCATIONS.SELECT_OPTION' satisfies TextKey),
});

/** Adds a favourite address or, given one, changes it. */
export function useNewAddressController(address?: FavoriteAddress) {
  const leave = useWayBack();
  const form = useForm({ defaultValues: valuesOf(address), resolver: yupResolver(schema) });
  useUnsaved(form.formState.isDirty);

  const service = new FavoriteAddressesService();
  const { mutate, isPending, isError } = useFavoriteChange<FavoriteValues>({
    send: (values) =>
      address
        ? service.updateFavoriteAddress(address.cdBeneficiarioEnderecoFavorito, {
            ...bodyOf(values),
            flPrincipal: address.flPrincipal ?? 'N',
          })
        : service.createFavoriteAddress(bodyOf(values)),
    good: address ? [HttpStatusCode.ok] : [HttpStatusCode.created, HttpStatusCode.ok],
    keep: reloadFavoriteAddresses,
    done: address ? 'FAVORITE_LOCATIONS.SUCCESS_EDIT_ADDRESS' : 'FAVORITE_LOCATIONS.SUCCESS_CREATE_ADDRESS',
    failed: address ? 'FAVORITE_LOCATIONS.ERROR_EDIT_ADDRESS' : 'FAVORITE_LOCATIONS.ERROR_CREATE_ADDRESS',
  });

  return {
    form,
    onSubmit: (onInvalid: (errors: FieldErrors<FavoriteValues>) => void) =>
      void form.handleSubmit((values) => mutate(values, { onSuccess: leave }), onInvalid)(),
    loading: isPending,
    isSubmitError: isError,
    goBack: leaveForm,
  };
}
