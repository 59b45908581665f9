import { FactoryKeys, provide } from '@/core/container';
import { CorvaneApiSignedInFactory, formOf, type HttpRequest, type UploadProgress } from '@/core/http';
import type { PickedFile } from '@/core/platform/pickers';

type Code = string | number;
type Params = Record<string, unknown>;

const base = '/v1/refund-flow';
const ask = (request: HttpRequest) => CorvaneApiSignedInFactory().request(request);

/** Estimates of what a reimbursement would pay, each with a number for members and a code for the paths. */
export class PreviewReimbursementService {
  routes = {
    createPreviewRequest: `${base}/request-preview`,
    editPreviewRequest: `${base}/request-preview`,
    attachmentDocument: `${base}/request-preview/attachment`,
    getAttachmentList: `${base}/request-preview/attachment`,
    deleteAttachment: `${base}/request-preview/attachment`,
    patchCompletionPreviewRequest: `${base}/request-preview`,
    getProcedures: `${base}/list-eligible-procedures`,
    calculateReimbursementEstimate: `${base}/calculate-reimbursement-preview`,
    includesProcedurePreview: `${base}/previews-procedure`,
    automaticAnalysis: `${base}/previews-analysis`,
    requestPreviewProtocolPdf: `${base}/request-preview-protocol-pdf`,
  };

  createPreviewRequest = (
    of: Record<'description' | 'email' | 'modality' | 'modalityCode' | 'phoneNumber' | 'patientCode', string>,
  ) => {
    const { description, email, modality, modalityCode, phoneNumber, patientCode } = of;
    const body = { description, email, modality, modalityCode, phoneNumber, patientCode };
    return ask({ method: 'post', url: this.routes.createPreviewRequest, body, once: true });
  };
  editPreviewRequest = (body: object) => ask({ method: 'put', url: this.routes.editPreviewRequest, body, once: true });
  completionPreviewRequest = ({ protocolCode }: { protocolCode: Code }) =>
    ask({
      method: 'patch',
      url: `${this.routes.patchCompletionPreviewRequest}/${encodeURIComponent(protocolCode)}`,
      once: true,
    });

  attachmentDocument = (
    parts: { file: PickedFile; 'request-code': Code; 'protocol-code': Code },
    onProgress?: (progress: UploadProgress) => void,
  ) =>
    CorvaneApiSignedInFactory().request(
      { method: 'post', url: this.routes.attachmentDocument, body: formOf(parts), once: true },
      onProgress,
    );
  getAttachmentList = (params: Params) => ask({ method: 'get', url: this.routes.getAttachmentList, params });
  deleteAttachment = (code: Code) =>
    ask({ method: 'delete', url: `${this.routes.deleteAttachment}/${encodeURIComponent(code)}`, once: true });

  getProcedures = ({ page, size }: { page: number; size: number }) =>
    ask({ method: 'get', url: this.routes.getProcedures, params: { page, limit: size } });
  // A dialog covers the page until the answer is there: a silent back end is asked once, not four times.
  calculateReimbursementEstimate = (params: Params) =>
    ask({ method: 'get', url: this.routes.calculateReimbursementEstimate, params, once: true });
  includesProcedurePreview = (body: object) =>
    ask({ method: 'post', url: this.routes.includesProcedurePreview, body, once: true });
  automaticAnalysis = (body: object) => ask({ method: 'post', url: this.routes.automaticAnalysis, body, once: true });

  getPreviewProtocolPdf = (
    params: Record<'protocol' | 'request', Code> & { 'patient-code'?: string },
    signal?: AbortSignal,
  ) => ask({ method: 'get', url: this.routes.requestPreviewProtocolPdf, params, signal });
}

export const previewReimbursementService = provide(
  FactoryKeys.PreviewReimbursementService,
  () => new PreviewReimbursementService(),
);
