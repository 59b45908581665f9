import { useMutation } from '@tanstack/react-query';
import { useState } from 'react';
import { useFormContext } from 'react-hook-form';
import { Keyboard } from 'react-native';

import { ChangeDataService } from '@/core/services';
import type { TextKey } from '@/core/translations';
import { convertFirstLetterToUpperCase as titled } from '@/core/utils';
import { HttpStatusCode } from '@/core/vocabulary';

import { CheckBoxValueEnum, type AddressValues } from './addressFormSchema';

const lookedUp = ['street', 'neighborhood', 'city', 'uf'] as const;
type LookedUp = Record<(typeof lookedUp)[number], string>;

/** The mutation key under which every form asks for a postal code. */
export const GET_SEARCH_ADDRESS = 'GET_SEARCH_ADDRESS_PROFILE';

async function searchAddress(cep: string) {
  const { statusCode, body } = await new ChangeDataService().searchAddressByZipCode(cep);
  const { nmTipoLogradouro, nmRua, nmBairro, nmCidade, nmUf } = (statusCode === HttpStatusCode.ok && body) || {};
  const found: LookedUp = {
    street: nmTipoLogradouro && nmRua ? `${titled(nmTipoLogradouro)} ${titled(nmRua)}` : '',
    neighborhood: titled(nmBairro),
    city: titled(nmCidade),
    uf: nmUf ?? '',
  };
  return {
    cep,
    found,
    isUnknown: statusCode === HttpStatusCode.noContent,
    isFailed: statusCode !== 200 && statusCode !== 204,
  };
}

/**
 * Fills the address of the form around it from the postal code. What was found is locked until the code changes; what was
 * not is the member's to type.
 */
export function useZipCodeLookup() {
  const { getValues, setValue, setError, clearErrors } = useFormContext<AddressValues>();
  const [locked, setLocked] = useState<readonly string[]>(() => lookedUp.filter((name) => getValues(name)));
  const [isOpen, setIsOpen] = useState(() => getValues('cep') !== '');
  const { mutateAsync, reset, data, isPending } = useMutation({
    mutationKey: [GET_SEARCH_ADDRESS],
    mutationFn: searchAddress,
  });

  const fill = (values: Partial<AddressValues>) =>
    Object.entries(values).forEach(([name, value]) => setValue(name as keyof AddressValues, value));

  async function changeZipCode(text: string) {
    const cep = text.replace(/\D/g, '');
    const current = getValues('cep');
    // A ninth digit behind a complete code changes nothing.
    if (cep === current || (cep.length === 9 && cep.slice(0, 8) === current)) return;
    clearErrors('cep');
    reset();
    setIsOpen(false);
    setValue('cep', cep);
    if (cep.length > 8) {
      setError('cep', { message: 'REGISTRATION_DATA_MY_PROFILE.VALIDATIONS.ADDRESS.INVALID_CEP' satisfies TextKey });
    }
    if (cep.length !== 8) {
      setLocked([]);
      fill({ street: '', neighborhood: '', city: '', uf: '', number: '', complement: '' });
      return setValue('dontHaveNumber', CheckBoxValueEnum.UNCHECKED);
    }
    Keyboard.dismiss();
    clearErrors();
    const { found } = await mutateAsync(cep);
    // The member may have gone on typing.
    if (getValues('cep') !== cep) return;
    setLocked(lookedUp.filter((name) => found[name]));
    fill(found);
    setIsOpen(true);
  }

  return {
    changeZipCode,
    /** The fields that the lookup filled. */
    locked,
    /** The address below the postal code can be seen. */
    isOpen,
    isSearching: isPending,
    isUnknown: data?.isUnknown === true,
    isFailed: data?.isFailed === true,
  };
}
export type ZipCodeLookup = ReturnType<typeof useZipCodeLookup>;
