import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';

export interface AuthorizationsQuery {
  page: number;
  size: number;
  /** One status; all of them without it. */
  situacoes?: string;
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

  getDetails = (nuControle: string | number) =>
    this.get(`${this.routes.getDetails}/${encodeURIComponent(String(nuControle))}`);

  /** Answers with the file's content. */
  recoveryFile = (body: Record<'nmArquivo' | 'nuControle' | 'nuArquivo' | 'dtUpload', string>): Promise<HttpResponse> =>
    CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.recoveryFile, body });

  /** Answers with the address of the guide. */
  printGuide = (guide: { cdPrestador?: string | number; cdSenha: string }) => this.get(this.routes.printGuide, guide);

  private async get(url: string, params?: object): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url, params: { ...params } });
  }
}
