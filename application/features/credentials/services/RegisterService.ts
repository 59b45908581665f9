import { CorvaneApiSignedOffFactory, type HttpRequest, type HttpResponse } from '@/core/http';
import { companyPlanCode } from '@/core/services';
import type { Refusal } from '@/features/password-operations';

/** A CPF's digits or the 14 characters of a member card; the other one is empty. */
export interface Beneficiary {
  cpf: string;
  cdUsuario: string;
}

interface Contacts {
  dsEmailLogin: string;
  /** The mobile number's digits. */
  celular: string;
}

export interface ValidateRequest extends Contacts {
  cdUsuario: string;
  dsEmailLoginConfirmacao: string;
  /** dd/MM/yyyy */
  dtNascimento: string;
  /** 1 CPF, 2 member card. */
  identificador: number;
}

export type NewRegisterRequest = ValidateRequest & Beneficiary;

export interface RegisterUserRequest extends Beneficiary, Contacts {
  cdPessoa: string;
  cdSenha: string;
  /** The code that the back end accepted. */
  token: string;
}

/** Beneficiaries of a plan create the credentials for the app. */
export class RegisterService {
  routes = {
    getCheckRegister: '/v1/entry-flow/sign-up/cadastros',
    postValidateRegister: '/v1/entry-flow/sign-up/cadastro/validar',
    postNewRegister: '/v1/entry-flow/sign-up/cadastro/novo',
    getValidateTokenRegister: '/v1/entry-flow/sign-up/cadastro/token/validar',
    postResend: '/v1/entry-flow/sign-up/cadastros/reenvio',
    postUserRegister: '/v1/entry-flow/sign-up/cadastros',
  };

  /** `detail` of a good answer is JSON text: `{"existeCadastro": {"success": true, "msg": ""}}` */
  async checkRegister({ cdUsuario, cpf }: Beneficiary): Promise<HttpResponse<Refusal>> {
    const params = { cd_usuario: cdUsuario, cpf, cdEmpresaPlano: companyPlanCode.join() };
    return this.send({ method: 'get', url: this.routes.getCheckRegister, params });
  }

  async validateRegister(request: ValidateRequest): Promise<HttpResponse> {
    return this.post(this.routes.postValidateRegister, request);
  }

  async newRegister(request: NewRegisterRequest): Promise<HttpResponse<({ cdPessoa?: string } & Refusal) | undefined>> {
    return this.post(this.routes.postNewRegister, request);
  }

  async validateTokenRegister({ cdPessoa, cdToken }: { cdPessoa: string; cdToken: string }): Promise<HttpResponse> {
    const params = { cdEmpresaPlano: companyPlanCode.join(), cdPessoa, cdToken };
    return this.send({ method: 'get', url: this.routes.getValidateTokenRegister, params, once: true });
  }

  async resendTokenRegister({ cdPessoa }: { cdPessoa: string }): Promise<HttpResponse> {
    return this.post(this.routes.postResend, { cdPessoa });
  }

  async registerUser(request: RegisterUserRequest): Promise<HttpResponse<Refusal | undefined>> {
    return this.post(this.routes.postUserRegister, request);
  }

  private post<Body>(url: string, request: object) {
    return this.send<Body>({ method: 'post', url, body: { ...request, cdEmpresaPlano: companyPlanCode }, once: true });
  }

  private send<Body>(request: HttpRequest) {
    return CorvaneApiSignedOffFactory().request<Body>(request);
  }
}
