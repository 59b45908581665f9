import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export interface TokenRequest {
  walletCode: string;
  ansRegister?: string;
}

export interface TokenAnswer {
  token: string | null;
  expirationDateTime: string | null;
}

export class RequestTokenService {
  routes = { consultToken: 'v1/beneficiary-token' };

  async requestToken({ walletCode, ansRegister }: TokenRequest): Promise<HttpResponse<TokenAnswer>> {
    const body = { walletCode, ansRegister };
    return CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.consultToken, body });
  }
}
