import { CorvaneApiSignedInFactory, CorvaneApiSignedOffFactory, type HttpResponse } from '@/core/http';
import { companyPlanCode } from '@/core/services';

import type { Refusal } from './refusals';

/** Who asks for a new password. */
export interface RecoveryIdentity {
  /** A CPF's digits, the 14 characters of a member card or an e-mail address. */
  id: string;
  /** "1" CPF, "2" member card, "3" e-mail address, "0" none of these. */
  tipoId: string;
  /** dd/MM/yyyy */
  dtNascimento: string;
}

export type CodeRequest = RecoveryIdentity & { phone: string };

export interface NewPasswordRequest {
  cdPessoa: string;
  /** The code that the back end accepted. */
  token: string;
  cdSenha: string;
  contraSenha: string;
}

export interface ProfileProgress {
  totalFields: number;
  filledFields: number;
}

/** Signed-in members change their password with a code sent to them. */
export class ChangePasswordService {
  routes = {
    postUser: '/v1/entry-flow/forgot-password/esqueci/usuario',
    postNewPasswordConfirmation: '/v1/entry-flow/forgot-password/esqueci/confirmar',
    postResendCode: '/v1/entry-flow/forgot-password/resgates/reenvio',
    getTokenValidation: '/v1/entry-flow/sign-up/cadastro/token/validar',
    getProgress: '/v1/my-profile/progress',
  };

  async recoveryPassword(request: CodeRequest): Promise<HttpResponse<Refusal>> {
    const body = { ...request, cdEmpresaPlano: companyPlanCode };
    return CorvaneApiSignedOffFactory().request({ method: 'post', url: this.routes.postUser, body, once: true });
  }

  async resendCode({ cdPessoa }: { cdPessoa: string }): Promise<HttpResponse> {
    const params = { cdEmpresaPlano: companyPlanCode.join(), cdPessoa };
    return CorvaneApiSignedOffFactory().request({
      method: 'post',
      url: this.routes.postResendCode,
      params,
      once: true,
    });
  }

  async tokenValidate({ cdPessoa, cdToken }: { cdPessoa: string; cdToken: string }): Promise<HttpResponse> {
    const params = { cdEmpresaPlano: companyPlanCode.join(), cdPessoa, cdToken };
    return CorvaneApiSignedOffFactory().request({
      method: 'get',
      url: this.routes.getTokenValidation,
      params,
      once: true,
    });
  }

  async newPassword(body: NewPasswordRequest): Promise<HttpResponse<Refusal | undefined>> {
    const url = this.routes.postNewPasswordConfirmation;
    return CorvaneApiSignedOffFactory().request({ method: 'post', url, body, once: true });
  }

  async getProgress(params: {
    isBeneficiaryBank: boolean;
    isAddress: boolean;
  }): Promise<HttpResponse<ProfileProgress>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getProgress, params });
  }
}
