import { Platform } from 'react-native';

import { code, flag, object, optional, text, type ValueOf } from '@/core/fields';
import { CorvaneApiSignedInFactory, CorvaneApiSignedOffFactory, type HttpResponse } from '@/core/http';
import { HttpStatusCode } from '@/core/vocabulary';

import companyPlanCode from './companyPlanCode';

export interface SignInRequest {
  /** "1" CPF, "2" member-card code, "3" e-mail address. */
  identificador: string | number;
  usuario: string;
  senha: string;
}

const signInAnswer = object({
  login_token: text,
  /** The password must be defined again. */
  flRedefinicaoSenha: optional(flag),
  /** Only of a member who comes from the former app: the tokens then open nothing but the first access. */
  cdAcesso: optional(code),
  refresh_token: optional(text),
});
/** A refusal (422, 400) may say why in `detail`. */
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
      // Each sending may count as an attempt.
      once: true,
    });
    if (answer.statusCode !== HttpStatusCode.ok) return answer;
    return { ...answer, body: optional(signInAnswer).read(answer.body, 'sign-in') };
  }

  /** Answers only; whoever wants the stored tokens renewed calls `refreshTokens` of `@/core/http`. */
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
