import { CorvaneApiSignedInFactory, type HttpRequest, type HttpResponse } from '@/core/http';

export type Month = { ano: string; mes: string };
type RegionalMember = { userCode: string; birthDate: string };

/** Opens every request to the partner's invoices. */
const cabecalho = {
  empresaOrigemAtendimento: '1',
  divisaoNegocio: '1',
  unidadeNegocio: '1',
  canal: 'M',
  origemContrato: '1',
  tipoContrato: '1',
  codigoEmpresaOrigem: '1',
  token: '',
};

/** The member's bills and statements. The regional operator's open bills come with the home's data. */
export class FinancialService {
  routes = {
    payments: '/v1/my-payments-flow/payments',
    history: '/v1/my-payments-flow/payments/history',
    historyYears: '/v1/my-payments-flow/payments/history/years',
    income: '/v1/my-payments-flow/income',
    coparticipation: '/v1/co-participation-flow/co-participation',
    coparticipationV2: '/v2/co-participation-flow/co-participation',
    coparticipationTavernio: '/v1/my-payments-flow/co-participation/tavernio',
    coparticipationTavernioPdf: '/v1/my-payments-flow/co-participation/tavernio-pdf',
    recoverInvoices: '/v1/financial-flow/invoices/recover',
  };

  /** Those still to be paid. */
  async getObligationsList(): Promise<HttpResponse> {
    return this.get(this.routes.payments);
  }

  /** Oldest first. */
  async getPaymentsHistoryYear(showCurrentYear: boolean): Promise<HttpResponse> {
    return this.get(this.routes.historyYears, { showCurrentYear });
  }

  async getPaymentsHistory(params: { exercicio: string }): Promise<HttpResponse> {
    return this.get(this.routes.history, params);
  }

  async getIncomeTax<Body>(body: { ano: string }): Promise<HttpResponse<Body>> {
    return this.post(this.routes.income, body);
  }

  async getCoparticipationExtract<Body>(params: Month): Promise<HttpResponse<Body>> {
    return this.get(this.routes.coparticipation, params);
  }

  async getCoparticipationExtractV2<Body>(params: Month): Promise<HttpResponse<Body>> {
    return this.get(this.routes.coparticipationV2, params);
  }

  async getCoparticipationExtractTavernio<Body>(params: RegionalMember): Promise<HttpResponse<Body>> {
    return this.get(this.routes.coparticipationTavernio, params);
  }

  async getExtractCopartPdfTavernio(body: {
    username: string;
    password: string;
  }): Promise<HttpResponse<{ content?: { fileName: string; url: string } }>> {
    return this.post(this.routes.coparticipationTavernioPdf, body);
  }

  async recoverPdf({ cdEmpresaParceira }: { cdEmpresaParceira: string }): Promise<HttpResponse<unknown>> {
    const others = { idBeneficiario: '', idTitular: '', status: '', tipoBoleto: '' };
    return this.post(this.routes.recoverInvoices, { cabecalho, carteirinha: cdEmpresaParceira, ...others });
  }

  private get<Body>(url: string, params?: HttpRequest['params']): Promise<HttpResponse<Body>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url, params });
  }

  private post<Body>(url: string, body: unknown): Promise<HttpResponse<Body>> {
    return CorvaneApiSignedInFactory().request({ method: 'post', url, body });
  }
}
