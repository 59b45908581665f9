import { CorvaneApiSignedInFactory, formOf, type HttpResponse, type UploadProgress } from '@/core/http';
import type { PickedFile } from '@/core/platform/pickers';

import type { SolicitationProvider } from './records';

export interface AuthorizationsQuery {
  page: number;
  size: number;
  /** One status; all of them without it. */
  situacoes?: string;
}

type Code = string | number;

/** Who asks, and for which place. */
export interface AuthorizationDraftBody {
  /** Digits only. */
  nuFone: string;
  dsEmail: string;
  cdUf: string;
  nmCidade: string;
}

export interface ProvidersQuery {
  cdUf: string;
  nmCidade: string;
  page: number;
  size: number;
  search?: string;
}

const flow = '/v1/authorization-flow';
const dental = '/v1/booking-flow/odonto';

/** What the back end knows of a beneficiary's authorizations. */
export class AuthorizationAndSolicitationsService {
  routes = {
    getAuthorizationsHistory: `${flow}/authorizations`,
    getAuthorizationsInProgress: `${flow}/requests`,
    getAuthorizationsHistoryOdonto: `${dental}/authorization-history`,
    getStatusAuthorizationOdonto: `${dental}/status-authorization/track`,
    getDetails: `${flow}/request`,
    recoveryFile: `${flow}/recover-file`,
    printGuide: `${flow}/request/guide/print`,
    getDeniedLetter: `${flow}/rejected-requests/pdf`,
    getOdontoDeniedLetter: `${dental}/denial-letter/pdf`,
    getAutosolAuthorizationSchedule: `${flow}/messageholidayEnabledOrDisabled`,
    providers: `${flow}/providers`,
  };

  getAuthorizationsHistory = (query: AuthorizationsQuery) => this.get(this.routes.getAuthorizationsHistory, query);
  getAuthorizationsInProgress = (query: AuthorizationsQuery) =>
    this.get(this.routes.getAuthorizationsInProgress, query);

  getAuthorizationsHistoryOdonto = () => this.get(this.routes.getAuthorizationsHistoryOdonto);
  getAuthorizationsStatusOdonto = (item: {
    authorizationCode: string | number;
    procedureCode: string | number;
    procedureKeyCode: string | number;
  }) => this.get(this.routes.getStatusAuthorizationOdonto, item);

  getDetails = (nuControle: Code) => this.get(this.pathOf(nuControle));

  /** Answers with the file's content. */
  recoveryFile = (body: Record<'nmArquivo' | 'nuControle' | 'nuArquivo' | 'dtUpload', string>): Promise<HttpResponse> =>
    CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.recoveryFile, body });

  /** Answers with the address of the guide. */
  printGuide = (guide: { cdPrestador?: string | number; cdSenha: string }) => this.get(this.routes.printGuide, guide);

  /** Answers with the reason why no request is taken now, if there is one. */
  getAutosolAuthorizationSchedule = () => this.get(this.routes.getAutosolAuthorizationSchedule);
  getProviders = (query: ProvidersQuery) => this.get(this.routes.providers, query);

  // A request is a draft until it is registered. Everything is recorded under the draft's number.
  createDraft = (body: AuthorizationDraftBody) => this.change('post', this.routes.getDetails, body);
  updateAuthorizationData = (nuControle: Code, observacoes: string) =>
    this.change('patch', this.pathOf(nuControle), { observacoes });
  postProviders = (nuControle: Code, prestadores: SolicitationProvider[]) =>
    this.change('post', this.routes.providers, { nuControle, prestadores });
  updateAuthorizationStatusToRegister = (nuControle: Code) =>
    this.change('patch', `${this.pathOf(nuControle)}/register`);

  sendAttachment = (
    nuControle: Code,
    arquivo: PickedFile,
    onProgress?: (progress: UploadProgress) => void,
  ): Promise<HttpResponse> =>
    CorvaneApiSignedInFactory().request(
      { method: 'post', url: `${this.pathOf(nuControle)}/file/`, body: formOf({ arquivo }), once: true },
      onProgress,
    );
  deleteAttachment = (nuControle: Code, nuArquivo: Code) =>
    this.change('delete', `${this.pathOf(nuControle)}/file/${encodeURIComponent(nuArquivo)}`);

  private pathOf = (nuControle: Code) => `${this.routes.getDetails}/${encodeURIComponent(nuControle)}`;

  private async change(method: 'post' | 'patch' | 'delete', url: string, body?: object): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method, url, body, once: true });
  }

  private async get(url: string, params?: object): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url, params: { ...params } });
  }
}
