import { FactoryKeys, provide } from '@/core/container';
import { CorvaneApiSignedInFactory, formOf, type HttpResponse, type UploadProgress } from '@/core/http';
import type { PickedFile } from '@/core/platform/pickers';

type Params = Record<string, unknown>;
type Code = string | number;

export interface Paging {
  limit?: number;
  page?: number;
}
export type Search = Paging & { search?: string };

const get = <Body = unknown>(url: string, params?: Params): Promise<HttpResponse<Body>> =>
  CorvaneApiSignedInFactory().request<Body>({ method: 'get', url, params });

const change = (method: 'post' | 'put' | 'patch' | 'delete', url: string, body?: unknown): Promise<HttpResponse> =>
  CorvaneApiSignedInFactory().request({ method, url, body, once: true });

const base = '/v1/refund-flow';
const path = (...parts: Code[]) => [base, ...parts.map((part) => encodeURIComponent(part))].join('/');

/**
 * Requests for reimbursement. A protocol contains one or more requests, one for each receipt. Both protocols and
 * requests have a number, which members see, and a code, which the paths contain.
 */
export class ReimbursementService {
  routes = {
    modalities: `${base}/modalities`,
    specialties: `${base}/specialties`,
    beneficiaries: `${base}/beneficiaries`,
    professionalsCouncils: `${base}/professionals-councils`,
    states: `${base}/states`,
    cities: `${base}/cities`,
    refundFlowProviders: `${base}/providers`,
    getProcedureTherapies: `${base}/procedure-therapies`,
    getUrlReimbursementTable: `${base}/refund-table`,
    ppoReimbursementGuide: `${base}/ppo-reimbursement-guide`,
    includeRequest: `${base}/protocol`,
    attachment: `${base}/attachment`,
    procedure: `${base}/procedure`,
    consult: `${base}/consult-refunds`,
    getProtocolStatus: `${base}/protocol/status`,
    requestProtocolPdf: `${base}/request-protocol-pdf`,
    checkRequest: `${base}/check-request`,
  };

  // the lists from which a request is chosen
  getModalities = (params: Paging) => get(this.routes.modalities, { ...params });
  getSpecialties = (params: Search) => get(this.routes.specialties, { ...params });
  getBeneficiaries = (params: Search = {}) => get(this.routes.beneficiaries, { ...params });
  getProfessionalsCouncils = ({ modalityCode, ...params }: Search & { modalityCode?: string }) =>
    get(this.routes.professionalsCouncils, { ...params, 'modality-code': modalityCode });
  getStates = (params: Search) => get(this.routes.states, { ...params });
  getCities = (params: Search & { state: string }) => get(this.routes.cities, { ...params });
  getProceduresTherapies = (params: Paging) => get(this.routes.getProcedureTherapies, { ...params });
  getProviders = ({
    councilAcronym,
    councilNumber,
    modalityCode,
    ...params
  }: Paging & {
    document?: string;
    councilAcronym?: string;
    councilNumber?: string;
    state?: string;
    modalityCode?: string;
  }) =>
    get(this.routes.refundFlowProviders, {
      ...params,
      'council-acronym': councilAcronym,
      'council-number': councilNumber,
      'modality-code': modalityCode,
    });

  // pages outside the app
  getUrlReimbursementTable = () => get<{ url?: string }>(this.routes.getUrlReimbursementTable);
  getPpoReimbursementGuide = () => get<{ url?: string }>(this.routes.ppoReimbursementGuide);

  // the request itself
  createReimbursementRequest = (body: object) => change('post', this.routes.includeRequest, body);
  patchReimbursementRequest = ({ requestData, refundProtocol }: { requestData: object; refundProtocol: Code }) =>
    change('patch', path('protocol', refundProtocol), requestData);
  putEditRequest = (body: object) => change('put', this.routes.includeRequest, body);
  patchCompleteRequest = ({ protocolCode, protocol }: { protocolCode: Code; protocol: Code }) =>
    change('patch', path(protocolCode, 'finish'), { protocol });
  /** Loads what the back end knows about a protocol. This shows what became of a request whose answer got lost. */
  getRequestsList = (params: { protocol: Code }) => get(this.routes.includeRequest, params);
  getRequestAttachments = ({ requestCode, protocolCode }: { requestCode: Code; protocolCode: Code }) =>
    get(this.routes.attachment, { 'protocol-code': protocolCode, 'request-code': requestCode });

  sendFile = (
    parts: { file: PickedFile; 'request-code': Code; 'protocol-code': Code },
    onProgress?: (progress: UploadProgress) => void,
  ): Promise<HttpResponse> =>
    CorvaneApiSignedInFactory().request(
      { method: 'post', url: this.routes.attachment, body: formOf(parts), once: true },
      onProgress,
    );
  deleteFile = ({ attachmentCode }: { attachmentCode: Code }) => change('delete', path('attachment', attachmentCode));

  postProcedureTherapy = (body: object) => change('post', this.routes.procedure, body);
  putProcedureTherapy = (body: object) => change('put', this.routes.procedure, body);
  deleteFullProcedureTherapy = (of: { protocolCode: Code; requestCode: Code; procedureCode: Code }) =>
    change('delete', path('protocols', of.protocolCode, 'requests', of.requestCode, 'procedure', of.procedureCode));
  deleteSessionProcedureTherapy = ({
    protocolCode,
    requestCode,
    procedureCode,
    sequentialProcedure,
  }: {
    protocolCode: Code;
    requestCode: Code;
    procedureCode: Code;
    sequentialProcedure: Code;
  }) =>
    change(
      'delete',
      path('protocols', protocolCode, 'requests', requestCode, 'procedure', procedureCode, sequentialProcedure),
    );

  // the requests that the member has sent
  getConsults = ({ protocolNumber, ...params }: Paging & Params & { protocolNumber?: string }) =>
    get(this.routes.consult, { ...params, protocol: protocolNumber });
  getProtocolStatus = (params: { protocolCode: Code }) => get(this.routes.getProtocolStatus, params);
  getRequestProtocolPdf = ({ protocol, patientCode }: { protocol: Code; patientCode?: Code }) =>
    get(this.routes.requestProtocolPdf, { protocol, 'patient-code': patientCode });
  getCheckRequest = ({ protocol, patientCode }: { protocol: Code; patientCode?: Code }) =>
    get(this.routes.checkRequest, { protocol, 'patient-code': patientCode });
}

export const reimbursementService = provide(FactoryKeys.ReimbursementService, () => new ReimbursementService());
