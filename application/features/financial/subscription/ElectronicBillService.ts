import { object, optional, text } from '@/core/fields';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export const subscriptionAnswer = optional(object({ protocolo: optional(text) }));

export class ElectronicBillService {
  routes = { setElectronictBill: '/v1/my-payments-flow/set-electronic-bill' };

  /** From then on the bills go to the member's e-mail address in place of the post. */
  async postElectronicBill(): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.setElectronictBill, once: true });
  }
}
