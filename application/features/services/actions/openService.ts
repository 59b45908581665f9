import { appBrand, BrandsTypeEnum } from '@/core/brand';
import { showUnexpectedError } from '@/core/feedback';
import { openAddress } from '@/core/platform/links';
import { queryClient } from '@/core/query';
import { eventNames, RegisterEvent, ServicesTaggingEnum } from '@/core/reporting';
import { HomeScreenService } from '@/core/services';
import { FeatureNameEnum, featureQuery, isFeatureEnabled } from '@/core/toggles';
import { aside } from '@/core/utils';
import { HttpStatusCode, SchedulingType } from '@/core/vocabulary';
import { conciergeDrawer } from '@/features/concierge';
import {
  addressIn,
  BenefitsService,
  linksService,
  PerksClubService,
  ReimbursementDentalService,
  ServicesScreenService,
} from '@/features/links';
import { openFlow, startBooking, startToggledBooking, toggledNavigatorOf } from '@/features/start-booking';
import { filterTodayTeleconsultations, openDigitalUrgentCare, type TeleHealthUrgency } from '@/features/urgent-care';
import { goTo } from '@/navigation/moves';
import { holdPress } from '@/navigation/place';
import { Navigators, Screens, StartScreens } from '@/navigation/names';

import { routeOf, type RoutedService } from '../catalogue/routes';
import type { ServiceId } from '../catalogue/titles';
import type { ServiceItem } from '../catalogue/types';

export type Pressed = Pick<ServiceItem, 'id' | 'isExternal'> & {
  /** Only the full menu counts presses. */
  isCounted: boolean;
};
/**
 * An action that has to ask the back end first returns a function that opens the service. It is only called if the
 * member still waits for it.
 */
type Action = (urgency: TeleHealthUrgency, pressed: Pressed, isHere: () => boolean) => unknown;

const events: Partial<Record<ServiceId, string>> = {
  AGENDAR_EXAME: ServicesTaggingEnum.CLICK_SCHEDULE_EXAM,
  MEUS_ENCAMINHAMENTOS: 'click_meus_encaminhamentos',
  AUTORIZACOES_SAUDE: 'as_click_acesso_autosol_saude',
  REDE_DE_ATENDIMENTO: appBrand === BrandsTypeEnum.RIRUDIVIR ? ServicesTaggingEnum.CLICK_ASSISTANCE_NETWORK : undefined,
  REDE_PROPRIA_DE_ATENDIMENTO: ServicesTaggingEnum.CLICK_OWN_NETWORK,
  MINHA_INTERNACAO: ServicesTaggingEnum.CLICK_MY_HOSPITALIZATION,
  REDE_DE_ATENDIMENTO_ODONTO: eventNames.ENTER_DENTAL_GUIDE,
  EXTRATO_DE_COPARTICIPACAO: ServicesTaggingEnum.CLICK_CO_PARTICIPATION,
  DEMONSTRATIVO_DE_IR: ServicesTaggingEnum.CLICK_DEMONSTRATIVE_IR,
  REEMBOLSO_SAUDE: 'click_reembolso_saude',
  CONSULTA_DE_REEMBOLSO: 'click_reembolso_saude',
  OUVIDORIA: ServicesTaggingEnum.CLICK_OMBUDSMAN,
  PRECISA_DE_AJUDA: ServicesTaggingEnum.CLICK_NEED_HELP,
  CONSULTA_DE_PROTOCOLOS: ServicesTaggingEnum.CLICK_PROTOCOL_CONSULT,
  PIN_SS: ServicesTaggingEnum.CLICK_PIN_SS,
  DEMONSTRATIVO_DE_QUITACAO_DE_DEBITOS: ServicesTaggingEnum.CLICK_DEBT_SETTLEMENT,
  CARTA_DE_PERMANENCIA: ServicesTaggingEnum.CLICK_PERMANENCE_LETTER,
  CARTA_PORTABILIDADE: ServicesTaggingEnum.CLICK_PORTABILITY_LETTER,
  DOCUMENTOS_E_FORMULARIOS: ServicesTaggingEnum.CLICK_DOCS_AND_FORMS,
  CONCIERGE: ServicesTaggingEnum.CLICK_CONCIERGE,
};

type LinkAnswer = Parameters<typeof addressIn>[0];

function outside(answer: LinkAnswer) {
  const address = addressIn(answer);
  if (!address) throw new Error('Failed to return url');
  return () => openAddress(address);
}

/** A page whose service gives the address itself. */
const page =
  (ask: (service: ServicesScreenService) => Promise<string | undefined>): Action =>
  async () =>
    outside({ statusCode: HttpStatusCode.ok, body: await ask(new ServicesScreenService()) });

function openRoute(id: ServiceId, params?: Record<string, unknown>, thing?: unknown) {
  const [route = Navigators.START_NAVIGATOR, screen] = routeOf(id) ?? [];
  goTo(route, screen, params, thing);
}

/** Opens an outside page within the app; without an address that screen says so. */
const embed = (title: string, answer: LinkAnswer) => () =>
  goTo(Screens.EMBED, undefined, { title, url: addressIn(answer) ?? '', noMargin: true });

const serviceCenter = page((service) => service.getServiceCenterUrl());

async function openUrgentCare({ getHomeDetailsMutate, handleOpenTeleUrgencyDrawer }: TeleHealthUrgency) {
  // Both only serve a reminder, and whoever presses here may be in need.
  const [details, isWarned] = await Promise.all([
    aside(getHomeDetailsMutate(), 3000),
    queryClient.fetchQuery({ ...featureQuery(FeatureNameEnum.ALERT_URGENT_CARE), staleTime: 0 }),
  ]);
  const hasToday = isWarned && filterTodayTeleconsultations(details?.schedules ?? []).length > 0;
  return hasToday ? handleOpenTeleUrgencyDrawer : openDigitalUrgentCare;
}

async function openHealthAuthorizations() {
  const isOn = await isFeatureEnabled(FeatureNameEnum.AUTOSOL);
  return isOn ? () => openRoute('AUTORIZACOES_SAUDE', { flow: 'health' }) : authorizationsPage();
}

async function openDentalAuthorizations() {
  const isOn = await isFeatureEnabled(FeatureNameEnum.AUTOSOL);
  return isOn ? () => openRoute('AUTORIZACOES_ODONTO', { flow: 'odonto' }) : authorizationsPage();
}

async function authorizationsPage() {
  const answer = await linksService().getAuthorizationsLink();
  if (answer.statusCode !== HttpStatusCode.ok) throw new Error('Erro ao buscar link de autorização de procedimentos');
  return embed('Autorização de procedimentos', answer);
}

async function openConsultation() {
  const navigator = await toggledNavigatorOf(SchedulingType.health);
  return () => openFlow(navigator, SchedulingType.health);
}

const offerTheStart = () => showUnexpectedError({ navigator: Navigators.START_NAVIGATOR, screen: StartScreens.START });

async function openPermanenceLetter() {
  const base64 = await new ServicesScreenService().getStayLetterUrl();
  const document = { kind: 'letter', name: 'carta_permanencia', source: { base64 } };
  return () => openRoute('CARTA_DE_PERMANENCIA', undefined, { document, onFailed: offerTheStart });
}

/** What more is done than opening the service's route. */
const actions: Record<Exclude<ServiceId, RoutedService>, Action> & Partial<Record<RoutedService, Action>> = {
  AGENDAR_TELECONSULTA: (_, __, isHere) => startToggledBooking(SchedulingType.teleconsultation, isHere),
  AGENDAR_CONSULTA: openConsultation,
  AGENDAR_EXAME: (_, __, isHere) => startBooking(SchedulingType.exam, undefined, isHere),
  AGENDAR_DENTISTA: (_, __, isHere) => startBooking(SchedulingType.odonto, undefined, isHere),
  PRONTO_ATENDIMENTO_DIGITAL: openUrgentCare,
  RESULTADOS_DE_EXAMES: async () => {
    const isOn = await isFeatureEnabled(FeatureNameEnum.LAUDO_EXAMES);
    return isOn ? () => openRoute('RESULTADOS_DE_EXAMES') : outside(await linksService().getExamsResultLink());
  },
  AUTORIZACOES_SAUDE: openHealthAuthorizations,
  AUTORIZACOES_ODONTO: openDentalAuthorizations,
  REDE_PROPRIA_DE_ATENDIMENTO: async () => outside(await new HomeScreenService().getUrlOurUnits()),
  MINHA_INTERNACAO: async (_, { isExternal }) =>
    isExternal
      ? embed('Minha internação', await linksService().getHospitalAdmissionLink())
      : openRoute('MINHA_INTERNACAO'),
  CLUBE_DE_VANTAGENS: async () => outside(await new PerksClubService().getPerksClubUrl()),
  TREVANSE: async () => outside(await new BenefitsService().getTrevanseUrlV2()),
  REEMBOLSO_ODONTO: async () => outside(await new ReimbursementDentalService().getOdontoExternalURL()),
  COBERTURAS_ADICIONAIS: async () => {
    const url = addressIn(await linksService().getAdditionalConverages());
    return () => openRoute('COBERTURAS_ADICIONAIS', { url });
  },
  OUVIDORIA: page((service) =>
    appBrand === BrandsTypeEnum.RIRUDIVIR ? service.getSupportDodirOvUrl() : service.getSupportVevizAzivo(),
  ),
  MUDANCA_DE_PLANO: serviceCenter,
  ADAPTACAO_DE_CONTRATOS: serviceCenter,
  ALTERACAO_CADASTRAL: serviceCenter,
  INCLUSAO_DE_DEPENDENTES: serviceCenter,
  ALTERAR_DATA_DE_VENCIMENTO: serviceCenter,
  REATIVACAO_DE_CONTRATO_CANCELADO_POR_INADIMPLENCIA: serviceCenter,
  MUDAR_O_TITULAR_DO_PLANO: serviceCenter,
  ADESAO_AO_PAD_PROGRAMA_DE_APOSENTADOS_E_EX_FUNCIONARIOS: serviceCenter,
  PIN_SS: page((service) => service.getPinSsUrl()),
  DEMONSTRATIVO_DE_QUITACAO_DE_DEBITOS: page((service) => service.getDebtSettlmentStatmentUrl()),
  DECLARACOES_E_DOCUMENTOS_EMISSAO_E_2A_VIA: serviceCenter,
  CARTA_DE_PERMANENCIA: openPermanenceLetter,
  CARTA_PORTABILIDADE: page((service) => service.getPortabilityCardUrl()),
  DOCUMENTOS_E_FORMULARIOS: page((service) => service.getBeneficiaryDocumentUrl()),
  CONCIERGE: () => conciergeDrawer.current?.open(),
};

/** Opens a service; fails when its address cannot be had. What has to be asked for first opens only for who `isHere` by then. */
export async function openService(
  pressed: Pressed,
  urgency: TeleHealthUrgency,
  isHere: () => boolean = holdPress(),
): Promise<void> {
  const event = events[pressed.id];
  if (event && pressed.isCounted) void RegisterEvent(event);
  const act = actions[pressed.id];
  if (!act) return openRoute(pressed.id);
  const open = await act(urgency, pressed, isHere);
  if (typeof open === 'function' && isHere()) await open();
}
