import { FactoryKeys, provide } from '@/core/container';
import { code, day, list, number, object, optional, text, withDefault, type ValueOf } from '@/core/fields';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export const CdTipoAltSubstEnum = { URGENT_DELETION: 2, REPLACEMENT_REDUCTION: 3 } as const;

const provider = object({
  nmPrestador: withDefault(text, ''),
  nuCgcCpf: optional(text),
  nmLogradouro: optional(text),
  nmEndereco: optional(text),
  nuEndereco: optional(text),
  nmBairro: optional(text),
  nmCidade: optional(text),
  nmUf: optional(text),
  nuCep: optional(text),
  /** Only given for the provider that replaces another one. */
  nuTelefone: optional(text),
  dsEmail: optional(text),
});
export type NoticeProvider = ValueOf<typeof provider>;

/** Something that the holder of a contract has to acknowledge, mostly a change in the network of providers. */
const notice = object({
  cdComunicado: code,
  /** A piece of HTML. */
  dsComunicado: text,
  /** What kind of change it is, as `CdTipoAltSubstEnum` names them. */
  cdTipoAltSubst: optional(number),
  dtEncerramentoAtendimento: optional(day),
  dtInicioAtendSubstituto: optional(day),
  prestadorAtual: optional(provider),
  prestadorSubstituto: optional(provider),
});
export type Notice = ValueOf<typeof notice>;
export const noticesAnswer = list(notice);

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

  async listNotices(): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.communications });
  }

  async confirmNotice(body: NoticeConfirmation): Promise<HttpResponse<unknown>> {
    return CorvaneApiSignedInFactory().request({ method: 'patch', url: this.routes.confirm, body, once: true });
  }
}

export const noticesService = provide(FactoryKeys.NoticesService, () => new NoticesServiceHttp());
