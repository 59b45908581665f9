import { object, optional, text } from '@/core/fields';
import { CorvaneApiSignedOffFactory, type HttpResponse } from '@/core/http';
import { companyPlanCode } from '@/core/services';
import type { RecoveryIdentity, Refusal } from '@/features/password-operations';

/** Where a code went, partly hidden by the back end. */
export const sentTo = optional(object({ emailMascarado: optional(text), telefoneMascarado: optional(text) }));

type CodeSentResponse = { content?: unknown } & Refusal;

/** Members who are signed off prove who they are, and set a new password. */
export class ForgotPasswordService {
  routes = {
    checkUser: '/v1/entry-flow/auth/check-user-existence',
    send: '/v1/entry-flow/auth/send-token',
    resend: '/v1/entry-flow/auth/resend-token',
    validation: '/v1/entry-flow/auth/check-token',
    confirmation: '/v1/entry-flow/auth/confirm-registration',
  };

  async checkUser({
    id,
    tipoId,
    dtNascimento,
  }: RecoveryIdentity): Promise<HttpResponse<{ sucesso?: boolean } & Refusal>> {
    const params = { dtNascimento, tipoId, id, cdEmpresaPlano: companyPlanCode.join() };
    return CorvaneApiSignedOffFactory().request({ method: 'get', url: this.routes.checkUser, params });
  }

  async sendCode(identity: RecoveryIdentity): Promise<HttpResponse<CodeSentResponse>> {
    return this.post(this.routes.send, identity);
  }

  async resendCode(identity: RecoveryIdentity): Promise<HttpResponse<CodeSentResponse>> {
    return this.post(this.routes.resend, identity);
  }

  async tokenValidate(
    request: RecoveryIdentity & { token: string },
  ): Promise<HttpResponse<{ success?: boolean } & Refusal>> {
    return this.post(this.routes.validation, request, { token: request.token });
  }

  async newPassword(
    request: RecoveryIdentity & { cdSenha: string; contraSenha: string },
  ): Promise<HttpResponse<Refusal | undefined>> {
    const { cdSenha, contraSenha } = request;
    return this.post(this.routes.confirmation, request, { cdSenha, contraSenha });
  }

  private async post<Body>(url: string, { id, tipoId, dtNascimento }: RecoveryIdentity, more?: object) {
    const body = { id, tipoId, dtNascimento, ...more, cdEmpresaPlano: companyPlanCode };
    return CorvaneApiSignedOffFactory().request<Body>({ method: 'post', url, body, once: true });
  }
}
