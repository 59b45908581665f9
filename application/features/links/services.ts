/*
 * Fetches the links and offers that screens open or show, from the back end over HTTP and from the
 * document database, and keeps a few small flags in the store behind `getRealm`. Methods typed as
 * HttpResponse leave the status to their caller, who can pass a link answer to `addressIn`.
 * ServicesScreenService checks the status itself and rejects when it is not ok. `get` and
 * `readLink` catch nothing, so a failed call reaches the caller as a rejection.
 */
import { FactoryKeys, provide } from '@/core/container';
import { COMPANY_ID } from '@/core/brand';
import { getRealm } from '@/core/database';
import { list, number, object, optional, text, withDefault, type ValueOf } from '@/core/fields';
import { CorvaneApiSignedInFactory, CorvaneApiSignedOffFactory, type HttpResponse } from '@/core/http';
import { toBase64 } from '@/core/utils';
import { HttpStatusCode, type PlansTypes } from '@/core/vocabulary';
import { getDocument } from '@/features/documents';

export interface LinkResponse {
  url?: string;
}

/**
 * Asks the factory for a client at each call, so none is kept between requests. `Body` is only a
 * type that the caller names; the answer is not checked against it here.
 */
const get = <Body>(url: string, params?: Record<string, unknown>): Promise<HttpResponse<Body>> =>
  CorvaneApiSignedInFactory().request<Body>({ method: 'get', url, params });

/** These addresses stand in the document database. Fails when it cannot be read. */
async function readLink(name: string): Promise<LinkResponse> {
  // Loaded only when an address is asked for, so importing this module does not itself load the
  // database client. The tests rely on this too: their mock is ready by then.
  const { read } = await import('@/core/platform/documentDatabase/client');
  // A missing document, or a `url` that is not a string, gives { url: undefined } and no error;
  // only a rejected import or `read` makes the call fail.
  const url = (await read('links', name))?.url;
  return { url: typeof url === 'string' ? url : undefined };
}

/**
 * One offer of the shop. The optional amounts may be absent, so whoever shows them must handle
 * undefined, whereas a missing image address becomes an empty string.
 */
const product = object({
  ProductName: text,
  SkuImageUrl: withDefault(text, ''),
  /** Amounts are in centavos. */
  Price: number,
  ListPrice: optional(number),
  Installment: optional(number),
  InstallmentValue: optional(number),
  ProductLink: text,
});
export type KelvaroProduct = ValueOf<typeof product>;
/**
 * The products come wrapped in `Data`. getKelvaroProducts does not apply this shape, so its caller
 * gets the body as it arrived.
 */
export const productsAnswer = object({ Data: list(product) });

export class BenefitsService {
  routes = {
    getRecommendations: 'v1/recommendations/auth-url',
    trevanseV2: 'v1/trevanse/url',
    kelvaroLink: 'v1/ecommerce/kelvaro/link',
    kelvaroProducts: 'v1/ecommerce/kelvaro/products',
  };

  /**
   * Calls another route than V2 and brings the address under `url`, where V2 brings it as the
   * whole body. `addressIn` accepts both forms.
   */
  async getTrevanseUrlV1(cdPessoa: string): Promise<HttpResponse<LinkResponse>> {
    return get(this.routes.getRecommendations, { cdPessoa });
  }

  /** The member's own page of the refer-a-friend programme; `utm_medium` tells where they came from. */
  async getTrevanseUrlV2(utm_medium?: string): Promise<HttpResponse<string>> {
    // An empty `utm_medium` counts as left out: no params are sent, rather than a blank value.
    return get(this.routes.trevanseV2, utm_medium ? { utm_medium } : undefined);
  }

  async getKelvaroLink(): Promise<HttpResponse<LinkResponse>> {
    return get(this.routes.kelvaroLink);
  }

  /**
   * Each default applies on its own, and `= {}` allows a call without an argument. So { page: 2 }
   * asks for id 147, quantity 8 and page 2.
   */
  async getKelvaroProducts({ id = 147, quantity = 8, page = 1 } = {}): Promise<HttpResponse> {
    return get(this.routes.kelvaroProducts, { id, quantity, page });
  }
}

export class LinksService {
  routes = {
    getManualLinkRoute: 'v1/publicity/register-manual-pdf',
    getAuthorizationsLinkRoute: '/v1/entry-flow/authorization/url',
    getLegacyPortalLinkRoute: '/v1/entry-flow/nerith-portal/url',
    getHospitalAdmissionLinkRoute: '/v1/hospitalization-flow/url',
    getExamsResultLinkRoute: '/v1/booked-flow/exams/results-url',
    getWomenChannelLinkRoute: '/v1/links-flow/women-channel',
  };

  /**
   * Goes through the signed-off client, whereas `get` uses the signed-in one. `join()` puts commas
   * between the ids, so [1, 2] would be sent as '1,2'. As a method it needs its `this`, so it must
   * be called on the service and not handed over bare.
   */
  async getManualLink(): Promise<HttpResponse<LinkResponse>> {
    return CorvaneApiSignedOffFactory().request({
      method: 'get',
      url: this.routes.getManualLinkRoute,
      params: { cdEmpresaPlano: COMPANY_ID.join() },
    });
  }

  /**
   * Arrow fields keep their `this`, so useEmbedLinks can pass them on as bare functions; as
   * methods they would lose `this.routes` there.
   */
  getAuthorizationsLink = () => get<LinkResponse>(this.routes.getAuthorizationsLinkRoute);
  getLegacyPortalLink = () => get<LinkResponse>(this.routes.getLegacyPortalLinkRoute);
  getHospitalAdmissionLink = () => get<LinkResponse>(this.routes.getHospitalAdmissionLinkRoute);
  getExamsResultLink = () => get<LinkResponse>(this.routes.getExamsResultLinkRoute);
  getWomenChannelLink = () => get<LinkResponse>(this.routes.getWomenChannelLinkRoute);
  getAdditionalConverages = () => get<LinkResponse>('/v1/links-flow/beneficiary/additional-benefits');
  /**
   * This getter and the next read a named document instead of calling a route, so their answer has
   * no status to check.
   */
  getFaqLink = () => readLink('reimbursement');
  getChatLink = () => readLink('online-chat');
}

export class PerksClubService {
  routes = { getPerksClubUrlRoute: '/v1/corvane-club/url' };

  async getPerksClubUrl(): Promise<HttpResponse<string>> {
    return get(this.routes.getPerksClubUrlRoute);
  }

  async changeVisualization(wasViewed: boolean): Promise<void> {
    await (await getRealm()).write((writer) => writer.save('PerksClub', { wasViewed }));
  }

  /**
   * Without a stored record the club counts as not viewed yet.
   */
  async checkIfItWasViewed(): Promise<boolean> {
    return (await getRealm()).first('PerksClub')?.wasViewed ?? false;
  }
}

/** Gives the addresses themselves, and fails when there is none. */
export class ServicesScreenService {
  routes = {
    serviceCenter: '/v1/links-flow/service-center',
    pinSs: '/v1/links-flow/vad-ov',
    debtSettlmentStatment: '/v1/links-flow/debt-settlement-statement',
    portabilityCard: '/v1/links-flow/portability-card',
    supportDodirOv: '/v1/contact-us/sac/link-page',
    supportVevizAzivo: '/v1/links-flow/customer-service',
    beneficiaryDocument: '/v1/links-flow/beneficiary-document',
    stayLetter: '/v1/my-payments-flow/letter-permanence-pdf',
  };
  /**
   * Made once with the instance and shared by the getUrl calls, while `get` asks the factory anew
   * each time.
   */
  private readonly client = CorvaneApiSignedInFactory();

  /**
   * Rejects while no menu type is stored, so callers must be ready for a failure.
   */
  async getMenuType(): Promise<PlansTypes> {
    const stored = (await getRealm()).first('TypeMenu');
    if (!stored) throw new Error('No menu type is stored');
    return stored.typeMenu;
  }

  getServiceCenterUrl = () => this.getUrl(this.routes.serviceCenter);
  getPinSsUrl = () => this.getUrl(this.routes.pinSs);
  getDebtSettlmentStatmentUrl = () => this.getUrl(this.routes.debtSettlmentStatment);
  getPortabilityCardUrl = () => this.getUrl(this.routes.portabilityCard);
  getSupportDodirOvUrl = () => this.getUrl(this.routes.supportDodirOv);
  getSupportVevizAzivo = () => this.getUrl(this.routes.supportVevizAzivo);
  getBeneficiaryDocumentUrl = () => this.getUrl(this.routes.beneficiaryDocument);

  /** The member's permanence letter, a PDF, as a data address. */
  async getStayLetterUrl(): Promise<string> {
    // The whole file goes into the address. Base64 turns 3 bytes into 4 characters, so the text is
    // about a third longer than the PDF.
    return `data:application/pdf;base64,${toBase64(await getDocument({ path: this.routes.stayLetter }))}`;
  }

  /**
   * The one path of the service pages. Any status but ok rejects with the same error, so a 204 and
   * a 500 look alike to the caller.
   */
  private async getUrl(url: string): Promise<string | undefined> {
    const { statusCode, body } = await this.client.request<LinkResponse>({ method: 'get', url });
    if (statusCode !== HttpStatusCode.ok) throw new Error('Failed to return url');
    return body?.url;
  }
}

export class ReimbursementDentalService {
  routes = { getExternalUrl: '/v1/links-flow/odonto-refund-url' };

  async getOdontoExternalURL(): Promise<HttpResponse<LinkResponse>> {
    return get(this.routes.getExternalUrl);
  }
}

/**
 * A function to call, not the service itself; useEmbedLinks gets its instance through it.
 */
export const linksService = provide(FactoryKeys.LinksService, () => new LinksService());
