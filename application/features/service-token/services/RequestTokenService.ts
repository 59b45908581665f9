import { object, optional, text, word } from '@/core/fields';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export interface TokenRequest {
  walletCode: string;
  ansRegister?: string;
}

export const tokenAnswer = object({ token: optional(text), expirationDateTime: optional(word) });

export class RequestTokenService {
  routes = { consultToken: 'v1/beneficiary-token' };

  async requestToken({ walletCode, ansRegister }: TokenRequest): Promise<HttpResponse> {
    const body = { walletCode, ansRegister };
    return CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.consultToken, body });
  }
}
