import { Platform } from 'react-native';

import { code, flag, object, optional, text, type ValueOf } from '@/core/fields';
import { CorvaneApiSignedInFactory, CorvaneApiSignedOffFactory, type HttpResponse } from '@/core/http';
import { HttpStatusCode } from '@/core/vocabulary';

import companyPlanCode from './companyPlanCode';

export interface SignInRequest {
  /** The kind of identifier: "1" for a CPF, "2" for the code of a member card, "3" for an e-mail address. */
  identificador: string | number;
  usuario: string;
  senha: string;
}

const signInAnswer = object({
  login_token: text,
  /** The member has to set a new password. */
  flRedefinicaoSenha: optional(flag),
  /** Given only to members who come from the former app. Their tokens then open nothing but the first access. */
  cdAcesso: optional(code),
  refresh_token: optional(text),
});
/** If the sign-in was refused (400 or 422), `detail` may say why. */
export type SignInResponse = ValueOf<typeof signInAnswer> & { detail?: string };

export interface RefreshTokenResponse {
  refresh_token: string;
  access_token: string;
  login_token: string;
}

export class AuthService {
  routes = {
    postSignIn: '/v1/entry-flow/auth/signin',
    postRefreshToken: '/v1/entry-flow/auth/refresh-token',
    getContacts: '/v1/entry-flow/beneficiary/contacts',
  };

  async authenticate({ identificador, usuario, senha }: SignInRequest): Promise<HttpResponse<SignInResponse>> {
    const answer = await CorvaneApiSignedOffFactory().request<SignInResponse>({
      method: 'post',
      url: this.routes.postSignIn,
      body: {
        identificador: String(identificador),
        usuario,
        senha,
        cdEmpresaPlano: companyPlanCode,
        source: Platform.OS === 'ios' ? 'ios' : 'android',
      },
      // Each sign-in that is sent may count as an attempt.
      once: true,
    });
    if (answer.statusCode !== HttpStatusCode.ok) return answer;
    return { ...answer, body: optional(signInAnswer).read(answer.body, 'sign-in') };
  }

  /** Only returns the answer. To renew the stored tokens, call `refreshTokens` of `@/core/http`. */
  async refreshToken(refreshToken: string): Promise<HttpResponse<RefreshTokenResponse>> {
    return CorvaneApiSignedOffFactory().request({
      method: 'post',
      url: this.routes.postRefreshToken,
      body: { refresh_token: refreshToken },
      once: true,
    });
  }

  async getBeneficiaryContacts(): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getContacts });
  }
}
