import { COMPANY_ID } from '@/core/brand';
import { FactoryKeys, provide } from '@/core/container';
import { CorvaneApiSignedInFactory, type HttpResponse } from '@/core/http';
import { returnCdPontoEntrada } from '@/core/vocabulary';

export interface StayPage {
  /** Empty: everything. */
  search: string;
  /** Counted from 1. */
  page: number;
  size: number;
}

const STAY = '/v1/concierge/my-hospitalization';

/** The member's stay in hospital, as the back end knows it. */
export class MyHospitalizationServiceHttp {
  routes = {
    getHomeBanners: '/v1/entry-flow/content-manager/search-content',
    getPatientData: `${STAY}/hospitalized`,
    getConciergeLink: `${STAY}/link`,
    getExamResults: '/v1/booked-flow/exams/results',
    getExamRequested: `${STAY}/exams-list`,
    getMedicalVisits: `${STAY}/visitors-list`,
    getProcedures: `${STAY}/procedures-list`,
    getPrescriptions: `${STAY}/prescriptions-list`,
    getOpinions: `${STAY}/opinions-list`,
    postLoggingAccess: '/v1/concierge/logging-access/beneficiary',
  };

  getPatientData = () => this.get(this.routes.getPatientData);
  getConciergeLink = () => this.get(this.routes.getConciergeLink);
  getOpinions = () => this.get(this.routes.getOpinions);

  getMedicalVisits = ({ search, ...page }: StayPage) =>
    this.get(this.routes.getMedicalVisits, { 'doctor-name': search, ...page });
  getProcedures = ({ search, ...page }: StayPage) =>
    this.get(this.routes.getProcedures, { 'procedure-name': search, ...page });
  getPrescriptions = ({ search, ...page }: StayPage) =>
    this.get(this.routes.getPrescriptions, { 'medication-name': search, ...page });
  getExamRequested = ({ search, ...page }: StayPage) =>
    this.get(this.routes.getExamRequested, { 'exam-description': search, ...page });

  /** The results of one stay, by its service code. */
  getExamResults = (cdAtendimento: string | number) =>
    this.get(this.routes.getExamResults, { cdPontoEntrada: returnCdPontoEntrada(), cdAtendimento });

  getHomeBanners = (): Promise<HttpResponse> =>
    CorvaneApiSignedInFactory().request({
      method: 'post',
      url: this.routes.getHomeBanners,
      body: { lista_colection: ['minhainternacao'], numero_item: '3', operadora: String(COMPANY_ID[0]) },
    });

  async postLoggingAccess(body: { accessReference: string; actionType: string }): Promise<void> {
    await CorvaneApiSignedInFactory().request({
      method: 'post',
      url: this.routes.postLoggingAccess,
      body,
      once: true,
    });
  }

  private get(url: string, params?: Record<string, unknown>): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url, params });
  }
}

export const stayService = provide(FactoryKeys.MyHospitalizationService, () => new MyHospitalizationServiceHttp());
