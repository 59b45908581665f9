// Addresses that the app asks for before it opens a page outside. All pages are this back end's own.
import { makePdf } from '../data/pdf';
import { pageAddress } from '../frame/pages';
import { area, type Call } from '../frame/route';

/** The address within a record, or as the whole body. */
const inRecord =
  (page: string) =>
  ({ headers }: Call) => ({ url: pageAddress(headers.host, page) });
/**
 * Gives the address as the bare body, with no record around it. The choice between this and
 * inRecord is part of each route's contract, so swapping one for the other changes what the caller
 * has to read.
 */
const asText =
  (page: string) =>
  ({ headers }: Call) =>
    pageAddress(headers.host, page);

/**
 * Both helpers read nothing but the host header, which is why inRecord serves the group without a
 * member as well as the one with a member. Several routes share a page: the general manual, the
 * register manual and the logged user's manual all lead to 'manual', and both referral routes lead
 * to 'indique-e-ganhe', one as text and one in a record. The letter of permanence is the
 * exception: it returns a PDF made on the spot from the member's name, plan and contract instead
 * of an address.
 */
export default area({
  none: {
    'GET /v1/links-flow/general-user-manual-orvik': inRecord('manual'),
    'GET /v1/publicity/register-manual-pdf': inRecord('manual'),
  },

  access: {
    'GET /v1/trevanse/url': asText('indique-e-ganhe'),
    'GET /v1/corvane-club/url': asText('clube-de-vantagens'),
    'GET /v1/telehealth/urgency': asText('pronto-atendimento'),

    'GET /v1/recommendations/auth-url': inRecord('indique-e-ganhe'),
    'GET /v1/entry-flow/authorization/url': inRecord('autorizacoes'),
    'GET /v1/entry-flow/nerith-portal/url': inRecord('portal'),
    'GET /v1/hospitalization-flow/url': inRecord('internacao'),
    'GET /v1/booked-flow/exams/results-url': inRecord('resultados-de-exames'),
    'GET /v1/contact-us/sac/link-page': inRecord('ouvidoria'),
    'GET /v1/links-flow/logged-user-manual-orvik': inRecord('manual'),
    'GET /v1/links-flow/women-channel': inRecord('canal-da-mulher'),
    'GET /v1/links-flow/beneficiary/additional-benefits': inRecord('coberturas-adicionais'),
    'GET /v1/links-flow/service-center': inRecord('central-de-servicos'),
    'GET /v1/links-flow/customer-service': inRecord('atendimento'),
    // This one comes with blanks around it.
    'GET /v1/links-flow/vad-ov': ({ headers }) => ({ url: `  ${pageAddress(headers.host, 'vad-ov')} ` }),
    'GET /v1/links-flow/debt-settlement-statement': inRecord('quitacao-de-debitos'),
    'GET /v1/links-flow/portability-card': inRecord('carta-de-portabilidade'),
    'GET /v1/links-flow/beneficiary-document': inRecord('documentos'),
    'GET /v1/links-flow/odonto-refund-url': inRecord('reembolso-odonto'),
    'GET /v1/links-flow/orvik/units': inRecord('rede-propria'),
    'GET /v1/links-flow/faq': inRecord('perguntas-frequentes'),
    'GET /v1/links-flow/tea-form': inRecord('primeira-consulta-tea'),

    'GET /v1/my-payments-flow/letter-permanence-pdf': ({ member }) =>
      makePdf('Carta de permanência', [
        `Declaramos que ${member.person.name} é beneficiário(a) do ${member.plan.name},`,
        `contrato ${member.plan.contract}, sem interrupção desde a adesão.`,
        'Este documento vale por 30 dias.',
      ]),
  },
});
