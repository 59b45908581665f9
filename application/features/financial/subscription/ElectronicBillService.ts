import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export class ElectronicBillService {
  routes = { setElectronictBill: '/v1/my-payments-flow/set-electronic-bill' };

  /** From then on the bills go to the member's e-mail address in place of the post. */
  async postElectronicBill(): Promise<HttpResponse<{ protocolo?: string }>> {
    return CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.setElectronictBill, once: true });
  }
}
