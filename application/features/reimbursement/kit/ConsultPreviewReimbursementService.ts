import { CorvaneApiSignedInFactory } from '@/core/http';

/** Estimates that the member has asked for, and their documents. */
export class ConsultPreviewReimbursementService {
  routes = {
    consultPreviewRefunds: '/v1/refund-flow/consult-preview-refunds',
    requestPreviewProtocol: '/v1/refund-flow/request-preview-protocol-pdf',
  };

  getSearchPreviewReimbursement = (params: {
    userCode: string;
    patientCode?: string;
    startDate?: string;
    endDate?: string;
    limit: number;
    page: number;
  }) => CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.consultPreviewRefunds, params });

  getPreviewReimbursementSpreadsheet = (params: { protocol: string; request: string; 'patient-code'?: string }) =>
    CorvaneApiSignedInFactory().request({ method: 'get', url: this.routes.requestPreviewProtocol, params });
}
