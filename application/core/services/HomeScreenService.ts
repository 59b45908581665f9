import { getRealm } from '@/core/database';
import { CorvaneApiSignedInFactory, type HttpRequest, type HttpResponse } from '@/core/http';
import { HttpStatusCode, sideBarAnswer, type PlansTypes, type SideBarResponse } from '@/core/vocabulary';

/** Loads the home of the chosen beneficiary, and the side bar, which says what they may open. */
export class HomeScreenService {
  routes = {
    getBanners: '/v1/publicity/management-banner',
    getBannersV2: '/v2/publicity/management-banner',
    getDetails: '/v1/entry-flow/beneficiary/home',
    getPreparoExams: '/v1/booked-flow/exams/preparo-exams',
    getSideBar: '/v1/entry-flow/beneficiary/sidebar',
    getOurUnits: '/v1/links-flow/orvik/units',
  };

  async GetDetails<Body>(): Promise<HttpResponse<Body>> {
    return this.get(this.routes.getDetails);
  }

  async GetDetailsV2<Body>(): Promise<HttpResponse<Body>> {
    return this.get('/v2/entry-flow/beneficiary/home');
  }

  async GetBanners({ tipodeproduto, operadora }: { tipodeproduto: string; operadora: string }): Promise<HttpResponse> {
    const body = { operadora, canal: 'aplicativo', tipodeproduto };
    return CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.getBanners, body });
  }

  async GetBannersV2(body: Record<string, unknown>): Promise<HttpResponse> {
    return CorvaneApiSignedInFactory().request({ method: 'post', url: this.routes.getBannersV2, body });
  }

  async GetPreparoExams(params: Record<string, unknown>): Promise<HttpResponse<{ dsDescricao?: string }>> {
    return this.get(this.routes.getPreparoExams, params);
  }

  /** Fails if a good answer contains no whole side bar, because half of one would show the wrong services. */
  async GetSideBar(): Promise<HttpResponse<SideBarResponse>> {
    const { statusCode, body } = await this.get(this.routes.getSideBar);
    return statusCode === HttpStatusCode.ok
      ? { statusCode, body: sideBarAnswer.read(body, 'side bar') }
      : { statusCode };
  }

  async getUrlOurUnits(): Promise<HttpResponse<{ url?: string }>> {
    return this.get(this.routes.getOurUnits);
  }

  /**
   * Stores a side bar. `isWanted` is called right before it is written, since somebody else may have been chosen by
   * then.
   */
  async SaveSideBarDB(
    { sideBar, accesses }: Pick<SideBarResponse, 'sideBar' | 'accesses'>,
    isWanted = () => true,
  ): Promise<void> {
    if (!sideBar || !accesses) throw new Error('A side bar without its details cannot be stored.');
    const { ctOperacional } = sideBar;
    const fields = {
      flUsuarioInadimplente: sideBar.flUsuarioInadimplente,
      flPlanoSomenteHospitalar: sideBar.flPlanoSomenteHospitalar,
      cdEmpresaCTO: ctOperacional?.cdEmpresa,
      ativoCTO: ctOperacional?.ativo,
      exigeSenhaCTO: ctOperacional?.exigeSenha,
      mensagemCTO: ctOperacional?.mensagem,
      permitirMarcacaoCTO: ctOperacional?.permitirMarcacao,
      nmTitularContrato: sideBar.nmTitularContrato,
      flAlbenira: sideBar.flAlbenira,
      flTessaly: sideBar.flTessaly,
      flMedicoFamilia: sideBar.flMedicoFamilia,
      flPad: sideBar.flPad,
      flAdministradora: sideBar.flAdministradora,
      accesses,
    };
    await (
      await getRealm()
    ).write((writer) => {
      if (!isWanted()) return;
      const stored = writer.first('BeneficiaryDetail');
      if (stored) writer.update('BeneficiaryDetail', stored, fields);
      else writer.create('BeneficiaryDetail', { id: Math.floor(Math.random() * 1000), ...fields });
    });
  }

  async SaveTypeMenu(typeMenu: PlansTypes, isWanted = () => true): Promise<void> {
    await (await getRealm()).write((writer) => isWanted() && writer.save('TypeMenu', { typeMenu }));
  }

  private get<Body>(url: string, params?: HttpRequest['params']): Promise<HttpResponse<Body>> {
    return CorvaneApiSignedInFactory().request({ method: 'get', url, params });
  }
}
