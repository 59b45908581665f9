import { dayAndTime, listOrNone, number, object, optional, text, withDefault, word, type ValueOf } from '@/core/fields';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

/** A request that the member made of the operator's customer service, under its number. Dates are "dd/MM/yyyy HH:mm". */
const consultedProtocol = object({
  registro: text,
  /** The number under which its trail is kept. */
  nuRegistro: optional(text),
  tipoProtocolo: withDefault(word, ''),
  motivo: withDefault(number, 0),
  motivoDescricao: optional(text),
  statusDescricao: optional(word),
  dtAtendimento: withDefault(dayAndTime, ''),
  /** Empty while it is open. */
  dtEncerramento: optional(dayAndTime),
  observacao: optional(text),
});
export type ConsultedProtocol = ValueOf<typeof consultedProtocol>;

export const protocolsAnswer = object({ protocolos: listOrNone(consultedProtocol) });
export const trailAnswer = object({ trilha: listOrNone(object({ dsTrilha: text, dtRegistro: optional(text) })) });

export class ConsultingProtocolsService {
  routes = {
    consultProtocols: 'v1/protocols-flow/consult-protocols',
    timelineProtocols: 'v1/protocols-flow/consult-protocols/track',
  };

  /** Of a period; its days are "dd/MM/yyyy". */
  async getProtocols(params: { initialDate: string; finalDate: string }): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.consultProtocols, params });
  }

  /** What has happened to a request, newest first. */
  async getTimelineProtocols(registerNumber: string): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({
      method: 'get',
      url: this.routes.timelineProtocols,
      params: { registerNumber },
    });
  }
}
