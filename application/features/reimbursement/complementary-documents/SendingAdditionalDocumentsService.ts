import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

/** Documents that follow a request for reimbursement. The files themselves go the way of all receipts. */
export class SendingAdditionalDocumentsService {
  routes = {
    createRequest: '/v1/refund-flow/additional-documents',
    finish: '/v1/refund-flow',
    getReimbursementByProtocol: '/v1/refund-flow/additional-documents/search',
    getSearchRequests: '/v1/refund-flow/additional-documents/requests',
  };

  getReimbursementByProtocol = (params: { request: string }): Promise<HttpResponse> =>
    CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getReimbursementByProtocol, params });

  getSearchRequests = (params: {
    page: number;
    limit: string;
    userCode: string;
    reference: string;
  }): Promise<HttpResponse> =>
    CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.getSearchRequests, params });

  createRequest = (body: { request: string; observations: string; requestCode: number }): Promise<HttpResponse> =>
    CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.createRequest, body, once: true });

  patchRequest = ({ protocolCode }: { protocolCode: string | number }): Promise<HttpResponse> =>
    CorvaneApiSignedInFactory().request({
      method: 'patch',
      url: `${this.routes.finish}/${encodeURIComponent(protocolCode)}/finish`,
      body: {},
      once: true,
    });
}
