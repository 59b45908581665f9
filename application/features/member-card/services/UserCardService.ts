import { Platform } from 'react-native';

import { CorvaneApiSignedInFactory, CorvaneApiSignedOffFactory, type HttpResponse } from '@/core/http';

import { walletFileMapper, type WalletFile } from './walletFileMapper';

/** The member cards and their passes for the phone's wallet. */
export class UserCardService {
  routes = {
    getUserCardsRoute: 'v1/wallet-flow/wallet',
    postDownloadWalletFileRouteAndroid: '/v1/wallet-flow/android',
    postDownloadWalletFileRouteIos: '/v1/wallet-flow/ios',
  };

  /** The cards of the selected beneficiary over all plans. */
  async getUserCards(cdPessoa: string): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({
      method: 'get',
      url: this.routes.getUserCardsRoute,
      params: { cdPessoa },
    });
  }

  /** The same for whomever the access token was given for. */
  async getUserCardsOf(accessToken: string, cdPessoa: string): Promise<HttpResponse> {
    return CorvaneApiSignedOffFactory().request({
      method: 'get',
      url: this.routes.getUserCardsRoute,
      params: { cdPessoa },
      headers: { Authorization: `Bearer ${accessToken}` },
    });
  }

  /** Fails when the answer holds no pass. */
  async downloadWalletFile(): Promise<WalletFile> {
    const { postDownloadWalletFileRouteIos: ios, postDownloadWalletFileRouteAndroid: android } = this.routes;
    const { body } = await CorvaneApiSignedInFactory().request({
      method: 'post',
      url: Platform.OS === 'ios' ? ios : android,
    });
    return walletFileMapper(body);
  }
}
