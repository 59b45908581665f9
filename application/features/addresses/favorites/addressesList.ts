import type { AddressRecord } from '@/core/services';

import type { FavoriteAddress } from './FavoriteAddressesService';
import type { ListedAddress } from './lastSelectedAddress';

/** The member's registered address stands among the favourites under this code. It is changed in the profile only. */
export const PROFILE_ADDRESS = 9999999;

export const isProfileAddress = ({ cdBeneficiarioEnderecoFavorito: code }: FavoriteAddress) => code === PROFILE_ADDRESS;

export const isSameAddress = (one?: FavoriteAddress, other?: FavoriteAddress) =>
  one !== undefined && one.cdBeneficiarioEnderecoFavorito === other?.cdBeneficiarioEnderecoFavorito;

export function profileAddress(address?: AddressRecord | null): FavoriteAddress | undefined {
  if (!address) return undefined;
  const { nuEndereco } = address;
  return {
    cdBeneficiarioEnderecoFavorito: PROFILE_ADDRESS,
    cdPessoa: Number(address.cdUsuario),
    nmLocal: 'Casa',
    nmLogradouro: [address.nmTipoLogradouro, address.nmRua].filter(Boolean).join(' '),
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

/** What stands below the address chosen last: first the profile's, then the favourites as the back end orders them. */
export function listAddresses(
  recent: ListedAddress | undefined,
  profile: FavoriteAddress | undefined,
  favorites: FavoriteAddress[],
): FavoriteAddress[] {
  return [...(profile ? [profile] : []), ...favorites].filter((address) => !isSameAddress(recent, address));
}
