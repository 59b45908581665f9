import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

type YesOrNo = 'S' | 'N';

/** An address that the member searches around. */
export interface FavoriteAddress {
  cdBeneficiarioEnderecoFavorito: number;
  cdPessoa: number;
  /** "Casa", "Trabalho" or a name of the member's own. */
  nmLocal: string;
  /** With its type in front. */
  nmLogradouro: string;
  /** Missing when the address has no number. */
  nuEndereco?: number | string;
  dsComplemento: string;
  nmBairro: string;
  nmCidade: string;
  nmUf: string;
  nuCep: string;
  cdLatitude: string;
  cdLongitude: string;
  flPrincipal: YesOrNo;
  flAtivo: YesOrNo;
}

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

  async getFavoriteAddresses(): Promise<HttpResponse<FavoriteAddress[]>> {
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
