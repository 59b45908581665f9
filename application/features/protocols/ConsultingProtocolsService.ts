import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

/** A request that the member made of the operator's customer service, under its number. Dates are "dd/MM/yyyy HH:mm". */
export interface ConsultedProtocol {
  registro: number;
  /** The number under which its trail is kept. */
  nuRegistro: number | string;
  tipoProtocolo: string;
  motivo: number;
  motivoDescricao?: string;
  statusDescricao?: string;
  dtAtendimento: string;
  /** Empty while it is open. */
  dtEncerramento?: string;
  observacao?: string;
}

export class ConsultingProtocolsService {
  routes = {
    consultProtocols: 'v1/protocols-flow/consult-protocols',
    timelineProtocols: 'v1/protocols-flow/consult-protocols/track',
  };

  /** Of a period; its days are "dd/MM/yyyy". */
  async getProtocols(params: {
    initialDate: string;
    finalDate: string;
  }): Promise<HttpResponse<{ protocolos?: ConsultedProtocol[] }>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.consultProtocols, params });
  }

  /** What has happened to a request, newest first. */
  async getTimelineProtocols(
    registerNumber: string,
  ): Promise<HttpResponse<{ trilha?: { dsTrilha: string; dtRegistro: string }[] }>> {
    return CorvaneApiSignedInFactory().request({
      method: 'get',
      url: this.routes.timelineProtocols,
      params: { registerNumber },
    });
  }
}
