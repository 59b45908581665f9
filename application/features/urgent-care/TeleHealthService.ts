import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export class TeleHealthService {
  routes = { getTeleHealthUrgencyRoute: '/v1/telehealth/urgency' };

  /** The address of the digital urgent care's page, as a plain text. */
  async getTeleHealthUrgency(): Promise<HttpResponse<string>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getTeleHealthUrgencyRoute });
  }
}
