import { FactoryKeys, provide } from '@/core/container';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export const CdTipoAltSubstEnum = { URGENT_DELETION: 2, REPLACEMENT_REDUCTION: 3 } as const;

export interface NoticeProvider {
  nmPrestador: string;
  nuCgcCpf: string | number;
  nmLogradouro?: string;
  nmEndereco?: string;
  nuEndereco?: string | number;
  nmBairro?: string;
  nmCidade?: string;
  nmUf?: string;
  nuCep?: string | number;
  /** Of the substitute only. */
  nuTelefone?: string | number;
  dsEmail?: string | null;
}

/** Something that the holder of a contract has to acknowledge, mostly a change in the network of providers. */
export interface Notice {
  cdComunicado: number | string;
  /** A piece of HTML. */
  dsComunicado: string;
  /** What kind of change it is, as `CdTipoAltSubstEnum` names them. */
  cdTipoAltSubst?: number;
  dtEncerramentoAtendimento?: string | null;
  dtInicioAtendSubstituto?: string | null;
  prestadorAtual?: NoticeProvider | null;
  prestadorSubstituto?: NoticeProvider | null;
}

export interface NoticeConfirmation {
  /** The field is spelled as the back end spells it. */
  communitation: Notice['cdComunicado'];
  entryPointCode: number;
}

export class NoticesServiceHttp {
  routes = {
    communications: '/v1/communication-flow/communications',
    confirm: '/v1/communication-flow/confirm',
  };

  async listNotices(): Promise<HttpResponse<Notice[]>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.communications });
  }

  async confirmNotice(body: NoticeConfirmation): Promise<HttpResponse<unknown>> {
    return CorvaneApiSignedInFactory().request({ method: 'patch', url: this.routes.confirm, body, once: true });
  }
}

export const noticesService = provide(FactoryKeys.NoticesService, () => new NoticesServiceHttp());
