import { AxiosHttpClient, type HttpResponse } from '@/core/http';
import { companyPlanCode } from '@/core/services';
import { FlowStorage, TypeToken } from '@/core/storage';
import type { Refusal } from '@/features/password-operations';

export interface FirstAccessRequest {
  /** Given to the member who comes from the former app. */
  cdAcesso: string | number;
  email: string;
  /** The mobile number's digits. */
  phone: string;
  novaSenha: string;
  contraSenha: string;
}

/** For calls with the tokens of a first access, which open nothing else. */
const CorvaneApiFirstAccessFactory = () => new AxiosHttpClient(FlowStorage.FIRST_ACCESS, TypeToken.TOKEN);

export class FirstAccessService {
  routes = { confirmation: '/v1/entry-flow/auth/change-password' };

  async newPassword({ phone, ...request }: FirstAccessRequest): Promise<HttpResponse<Refusal | undefined>> {
    const body = { ...request, celular: phone, cdEmpresaPlano: companyPlanCode };
    return CorvaneApiFirstAccessFactory().request({ method: 'patch', url: this.routes.confirmation, body, once: true });
  }
}
