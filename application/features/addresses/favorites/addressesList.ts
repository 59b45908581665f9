import type { AddressRecord } from '@/core/services';

import type { FavoriteAddress } from './FavoriteAddressesService';
import type { AddressCode } from './lastSelectedAddress';

/** The member's registered address stands among the favourites under this code. It is changed in the profile only. */
export const PROFILE_ADDRESS = 9999999;

export const isProfileAddress = ({ cdBeneficiarioEnderecoFavorito: code }: FavoriteAddress) => code === PROFILE_ADDRESS;

export const isSameAddress = (one?: AddressCode, other?: AddressCode) =>
  one !== undefined && one.cdBeneficiarioEnderecoFavorito === other?.cdBeneficiarioEnderecoFavorito;

export function profileAddress(address?: AddressRecord | null): FavoriteAddress | undefined {
  if (!address) return undefined;
  const { nuEndereco } = address;
  return {
    cdBeneficiarioEnderecoFavorito: PROFILE_ADDRESS,
    cdPessoa: Number(address.cdUsuario),
    nmLocal: 'Casa',
    nmLogradouro: address.nmRua ?? '',
    // a number such as "12A" stays as it is written
    ...(nuEndereco && { nuEndereco: Number(nuEndereco) || nuEndereco }),
    dsComplemento: address.dsComplemento ?? '',
    nmBairro: address.nmBairro ?? '',
    nmCidade: address.nmCidade ?? '',
    nmUf: address.nmUf ?? '',
    nuCep: address.nuCep ?? '',
    cdLatitude: '',
    cdLongitude: '',
    flPrincipal: 'S',
    flAtivo: 'S',
  };
}

export interface ListedAddresses {
  /** The one chosen last, if it is still there. */
  recent?: FavoriteAddress;
  /** First the profile's, then the favourites as the back end orders them. */
  others: FavoriteAddress[];
}

export function listAddresses(
  last: AddressCode | undefined,
  profile: FavoriteAddress | undefined,
  favorites: FavoriteAddress[],
): ListedAddresses {
  const all = [...(profile ? [profile] : []), ...favorites];
  return {
    recent: all.find((address) => isSameAddress(last, address)),
    others: all.filter((address) => !isSameAddress(last, address)),
  };
}
