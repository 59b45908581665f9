import { convertFirstLetterToUpperCase as titled, normalizeString } from '@/core/utils';

import type { FavoriteAddress, FavoriteAddressBody } from '../../favorites/FavoriteAddressesService';
import { valuesNameAddress } from '../../placeNames';
import { CheckBoxValueEnum, emptyAddress, type AddressValues } from '../../form/addressFormSchema';

export type FavoriteValues = AddressValues & { addressName: string };

/** What the form begins with. */
export function valuesOf(address?: FavoriteAddress): FavoriteValues {
  if (!address) return { ...emptyAddress, addressName: '' };
  const { nmCidade, nuEndereco } = address;
  return {
    cep: address.nuCep,
    street: titled(address.nmLogradouro),
    number: nuEndereco ? String(nuEndereco) : '',
    dontHaveNumber: nmCidade && !nuEndereco ? CheckBoxValueEnum.CHECKED : CheckBoxValueEnum.UNCHECKED,
    complement: titled(address.dsComplemento),
    neighborhood: titled(address.nmBairro),
    city: titled(nmCidade),
    uf: address.nmUf,
    // the option "Outro" is no name
    addressName: address.nmLocal === valuesNameAddress.other ? '' : address.nmLocal,
  };
}

export function bodyOf(values: FavoriteValues): FavoriteAddressBody {
  return {
    nmLocal: values.addressName,
    nmLogradouro: values.street,
    ...(values.number && { nuEndereco: Number(values.number) }),
    dsComplemento: values.complement,
    nmBairro: values.neighborhood,
    nmCidade: values.city,
    nmUf: values.uf,
    nuCep: values.cep,
  };
}

const plain = (value: unknown) => normalizeString(String(value ?? '')).replace(/\W/g, '');

/** The back end writes names and codes in its own way. */
export const isAsTyped = (address: FavoriteAddress, values: FavoriteValues) =>
  Object.entries({ nuEndereco: '', ...bodyOf(values) }).every(
    ([name, value]) => plain(address[name as keyof FavoriteAddressBody]) === plain(value),
  );
