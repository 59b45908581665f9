import { code, integer, object, optional, text, withDefault, type ValueOf } from '@/core/fields';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

const written = withDefault(text, '');

/** An address that the member searches around. */
export const favoriteAddress = object({
  cdBeneficiarioEnderecoFavorito: integer,
  cdPessoa: withDefault(integer, 0),
  /** "Casa", "Trabalho" or a name of the member's own. */
  nmLocal: written,
  /** With its type in front. */
  nmLogradouro: written,
  /** Missing when the address has no number. */
  nuEndereco: optional(code),
  dsComplemento: written,
  nmBairro: written,
  nmCidade: written,
  nmUf: written,
  nuCep: written,
  cdLatitude: written,
  cdLongitude: written,
  /** "S" or "N". */
  flPrincipal: withDefault(text, 'N'),
  flAtivo: withDefault(text, 'S'),
});
export type FavoriteAddress = ValueOf<typeof favoriteAddress>;

export type FavoriteAddressBody = Pick<
  FavoriteAddress,
  'nmLocal' | 'nmLogradouro' | 'dsComplemento' | 'nmBairro' | 'nmCidade' | 'nmUf' | 'nuCep'
> & { nuEndereco?: number };

const path = '/v1/beneficiary-flow/favorite-addresses';

/** The favourites of whoever the access token belongs to. */
export class FavoriteAddressesService {
  routes = {
    getFavoriteAddresses: path,
    createFavoriteAddress: path,
    updateFavoriteAddress: path,
    deleteFavoriteAddress: path,
  };

  async getFavoriteAddresses(): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getFavoriteAddresses });
  }

  async createFavoriteAddress(body: FavoriteAddressBody): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({
      method: 'post',
      url: this.routes.createFavoriteAddress,
      body,
      once: true,
    });
  }

  async updateFavoriteAddress(
    code: number,
    body: FavoriteAddressBody & Pick<FavoriteAddress, 'flPrincipal'>,
  ): Promise<HttpResponse> {
    const url = `${this.routes.updateFavoriteAddress}/${code}`;
    return CorvaneApiSignedInFactory().request({ method: 'patch', url, body, once: true });
  }

  async deleteFavoriteAddress(code: number): Promise<HttpResponse> {
    const url = `${this.routes.deleteFavoriteAddress}/${code}`;
    return CorvaneApiSignedInFactory().request({ method: 'delete', url, once: true });
  }
}
