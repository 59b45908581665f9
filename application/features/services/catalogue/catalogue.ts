import { Platform } from 'react-native';

import { PlanTypes, SESSIONS, type PlansTypes } from '@/core/vocabulary';

import { MenuItemTitles, type ServiceId } from './titles';
import type { ServiceItem, Situation } from './types';

// Menu types: odd ones are individual contracts, even ones company contracts.
const all: PlansTypes[] = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
const health: PlansTypes[] = [1, 2, 3, 4, 5, 6, 7, 8];
const dental: PlansTypes[] = [5, 6, 7, 8, 9, 10];
/** Whole health cover, not only the hospital. */
const wholeHealth: PlansTypes[] = [1, 2, 5, 6];
const individual: PlansTypes[] = [1, 3, 5, 7, 9];
const notHospitalAlone: PlansTypes[] = [1, 2, 5, 6, 7, 8, 9, 10];

const click = { eventName: 'click_agendar_consulta' };
const authorizations = { 1: 8, 2: 8, 3: 2, 4: 2, 5: 8, 6: 8, 7: 5, 8: 5 };
const schedules = { 1: 6, 2: 6, 5: 6, 6: 6, 7: 3, 8: 3, 9: 3, 10: 3 };

type Row = [
  id: ServiceId,
  icon: ServiceItem['icon'],
  session: keyof typeof SESSIONS,
  plansCovered: PlansTypes[],
  more?: Partial<ServiceItem>,
];

/** Every service in its order, as it stands for a member. */
export function catalogue(member: Situation): ServiceItem[] {
  const { isSuspended, isCancelled, isIndividual, isPad, isBusiness, isHolder, segment, accesses, brand } = member;
  const isOurs = brand === 'RIRUDIVIR';
  const isExternal = true;

  const rows: Row[] = [
    [
      'AGENDAR_TELECONSULTA',
      'remember-me-filled',
      'CONSULTATION_AND_HEALTH',
      wholeHealth,
      { planShortcuts: { 1: 1, 2: 1, 5: 1, 6: 1 }, disabled: isSuspended, analyticsData: click },
    ],
    [
      'AGENDAR_CONSULTA',
      'stethoscope',
      'CONSULTATION_AND_HEALTH',
      wholeHealth,
      { planShortcuts: { 1: 2, 2: 2, 5: 2, 6: 2 }, disabled: isSuspended, analyticsData: click },
    ],
    [
      'AGENDAR_EXAME',
      'needle',
      'EXAMS',
      [1, 2, 5, 6, 7, 8],
      { planShortcuts: { 1: 5, 2: 5, 5: 5, 6: 5, 7: 1, 8: 1 }, disabled: isSuspended },
    ],
    [
      'AGENDAR_DENTISTA',
      'tooth-outline',
      'ODONTO',
      dental,
      { planShortcuts: { 5: 7, 6: 7, 7: 7, 8: 7, 9: 1, 10: 1 }, disabled: isSuspended },
    ],
    ['MEUS_AGENDAMENTOS', 'event-filled', 'CONSULTATION_AND_HEALTH', notHospitalAlone, { planShortcuts: schedules }],
    [
      'MEUS_ENCAMINHAMENTOS',
      'assignment-outline',
      'CONSULTATION_AND_HEALTH',
      notHospitalAlone,
      { planShortcuts: schedules, disabled: !member.hasReferrals },
    ],
    [
      'PRONTO_ATENDIMENTO_DIGITAL',
      'video-camera-front-filled',
      'CONSULTATION_AND_HEALTH',
      wholeHealth,
      { planShortcuts: { 1: 3, 2: 3, 5: 3, 6: 3 } },
    ],
    [
      'RESULTADOS_DE_EXAMES',
      'clipboard-pulse-outline',
      'EXAMS',
      health,
      { planShortcuts: { 1: 8, 2: 8, 3: 1, 4: 1, 5: 8, 6: 8, 7: 4, 8: 4 } },
    ],
    [
      'AUTORIZACOES_SAUDE',
      'document-heart-outlined',
      'AUTHORIZATION',
      health,
      { planShortcuts: authorizations, disabled: segment === PlanTypes.ODONTO },
    ],
    [
      'AUTORIZACOES_ODONTO',
      'document-tooth-outlined',
      'AUTHORIZATION',
      all,
      { planShortcuts: { ...authorizations, 9: 1, 10: 1 }, disabled: !member.hasDentalAuthorizations },
    ],
    [
      'REDE_DE_ATENDIMENTO',
      'pin-drop-filled',
      'CONSULTATION_AND_HEALTH',
      health,
      { planShortcuts: isOurs ? { 1: 4, 2: 4, 5: 4, 6: 4 } : undefined, onlyShortcutHome: !isOurs },
    ],
    [
      'REDE_PROPRIA_DE_ATENDIMENTO',
      'location-on-filled',
      'CONSULTATION_AND_HEALTH',
      all,
      { disabled: !isOurs, isExternal },
    ],
    ['TOKEN', 'key-filled', 'CONSULTATION_AND_HEALTH', all, { disabled: !isOurs }],
    [
      'MINHA_INTERNACAO',
      'local-hospital-filled',
      'CONSULTATION_AND_HEALTH',
      wholeHealth,
      { isExternal: !member.hasHospitalStay },
    ],
    ['CLUBE_DE_VANTAGENS', 'basket', 'BENEFITS', all, { isExternal }],
    ['TREVANSE', 'add-reaction-filled', 'BENEFITS', all, { disabled: isCancelled, isExternal }],
    ['REDE_DE_ATENDIMENTO_ODONTO', 'pin-drop-filled', 'ODONTO', dental],
    ['TABELA_DE_FRANQUIAS', 'table-rows-filled', 'ODONTO', dental, { disabled: !accesses.hasFranchise }],
    ['BOLETOS', 'receipt-long-filled', 'FINANCIAL', all, { disabled: !isIndividual && !isPad, noBreakLine: true }],
    ['EXTRATO_DE_COPARTICIPACAO', 'text-box-outline', 'FINANCIAL', all],
    [
      'DEMONSTRATIVO_DE_IR',
      'lion-filled',
      'FINANCIAL',
      all,
      {
        planShortcuts: member.hasIncomeTaxShortcut ? { 1: 7, 2: 7, 5: 7, 6: 7, 7: 3, 8: 3, 9: 7, 10: 7 } : undefined,
        disabled: !(isIndividual || isPad || (isBusiness && accesses.incomeTaxEmploy)),
        noBreakLine: Platform.OS === 'ios',
      },
    ],
    ['REEMBOLSO_ODONTO', 'odonto-exchange-filled', 'ODONTO', dental, { disabled: !isOurs, isExternal }],
    [
      isHolder ? 'REEMBOLSO_SAUDE' : 'CONSULTA_DE_REEMBOLSO',
      'currency-exchange-filled',
      'FINANCIAL',
      all,
      {
        planShortcuts: { 1: 8, 2: 8, 3: 3, 4: 3, 5: 7, 6: 8, 7: 6, 8: 6 },
        disabled: !(isOurs && accesses.refund && segment !== PlanTypes.ODONTO),
      },
    ],
    ['COBERTURAS_ADICIONAIS', 'circular-star', 'BENEFITS', all, { disabled: !(isOurs && accesses.hasBenefits) }],
    ['OUVIDORIA', 'verified-user', 'SERVICE', all, { disabled: brand === 'other', isExternal }],
    ['PRECISA_DE_AJUDA', 'help-filled', 'SERVICE', all],
    ['CONSULTA_DE_PROTOCOLOS', 'content-paste-search-filled', 'SERVICE', all],
    ['MUDANCA_DE_PLANO', 'books-filled', 'MANAGEMENTS', individual, { isExternal }],
    ['ADAPTACAO_DE_CONTRATOS', 'source-filled', 'MANAGEMENTS', individual, { isExternal }],
    ['ALTERACAO_CADASTRAL', 'user-check', 'MANAGEMENTS', individual, { isExternal }],
    ['INCLUSAO_DE_DEPENDENTES', 'person-add', 'MANAGEMENTS', individual, { isExternal }],
    ['ALTERAR_DATA_DE_VENCIMENTO', 'event-repeat', 'FINANCIAL', individual, { isExternal }],
    ['REATIVACAO_DE_CONTRATO_CANCELADO_POR_INADIMPLENCIA', 'task-filled', 'MANAGEMENTS', individual, { isExternal }],
    ['MUDAR_O_TITULAR_DO_PLANO', 'join-left-filled', 'MANAGEMENTS', individual, { isExternal }],
    [
      'ADESAO_AO_PAD_PROGRAMA_DE_APOSENTADOS_E_EX_FUNCIONARIOS',
      'manage-account-filled',
      'MANAGEMENTS',
      individual,
      { isExternal },
    ],
    ['PIN_SS', 'keyboard-filled', 'PORTABILY_AND_PERMANENCE', all, { isExternal }],
    ['DEMONSTRATIVO_DE_QUITACAO_DE_DEBITOS', 'gavel-filled', 'FINANCIAL', all, { isExternal }],
    ['DECLARACOES_E_DOCUMENTOS_EMISSAO_E_2A_VIA', 'pending-action', 'FINANCIAL', individual, { isExternal }],
    ['CARTA_DE_PERMANENCIA', 'mark-as-read', 'PORTABILY_AND_PERMANENCE', all],
    ['CARTA_PORTABILIDADE', 'mark-as-unread', 'PORTABILY_AND_PERMANENCE', all, { isExternal }],
    ['DOCUMENTOS_E_FORMULARIOS', 'document-scanner', 'FINANCIAL', all, { disabled: !isOurs, isExternal }],
    [
      'CONCIERGE',
      'bell',
      'BENEFITS',
      all,
      {
        planShortcuts: { 1: 10, 2: 10, 5: 10, 6: 10 },
        disabled: !(isOurs && member.hasConcierge),
        isExternal,
        noBreakLine: true,
      },
    ],
  ];
  return rows.map(item);
}

/** What remains for holders without rights and, for a time, after the end of a contract. */
export function restrictedCatalogue(member: Situation): ServiceItem[] {
  const { isCancelled, isWithoutRight, isIndividual, isPad, isBusiness, isHolder, accesses, brand } = member;
  const isOurs = brand === 'RIRUDIVIR';
  const endedWithin = (days: number) => isCancelled && member.daysCancelled < days;
  const hasRefunds = isOurs && ((isWithoutRight && !isCancelled) || endedWithin(PeriodDaysEnum.ONE_YEAR_THREE_MONTHS));
  const lasts = !isCancelled || endedWithin(PeriodDaysEnum.FIVE_YEARS);

  const rows: Row[] = [
    [
      isHolder ? 'REEMBOLSO_SAUDE' : 'CONSULTA_DE_REEMBOLSO',
      'currency-exchange-filled',
      'FINANCIAL',
      all,
      { ...(isHolder && { title: 'Reembolso Saúde' }), disabled: !(hasRefunds && accesses.refund) },
    ],
    ['REEMBOLSO_ODONTO', 'odonto-exchange-filled', 'ODONTO', dental, { disabled: !hasRefunds, isExternal: true }],
    [
      'MEUS_AGENDAMENTOS',
      'event-filled',
      'CONSULTATION_AND_HEALTH',
      notHospitalAlone,
      { disabled: isWithoutRight || !endedWithin(PeriodDaysEnum.NINETY_DAYS) },
    ],
    [
      'RESULTADOS_DE_EXAMES',
      'clipboard-pulse-outline',
      'EXAMS',
      health,
      { disabled: isWithoutRight || !endedWithin(PeriodDaysEnum.TWO_YEARS) },
    ],
    [
      'AUTORIZACOES_SAUDE',
      'clipboard-text-clock-outline',
      'AUTHORIZATION',
      health,
      { title: 'Autorização de procedimentos', disabled: isWithoutRight || isCancelled },
    ],
    [
      'BOLETOS',
      'receipt-long-filled',
      'FINANCIAL',
      all,
      { disabled: !((isIndividual || isPad) && isWithoutRight && lasts), noBreakLine: true },
    ],
    ['EXTRATO_DE_COPARTICIPACAO', 'text-box-outline', 'FINANCIAL', all, { disabled: !isWithoutRight && isCancelled }],
    [
      'DEMONSTRATIVO_DE_IR',
      'lion-filled',
      'FINANCIAL',
      all,
      { disabled: !(isIndividual || isPad || (isBusiness && accesses.incomeTaxEmploy)) },
    ],
    [
      'CONSULTA_DE_PROTOCOLOS',
      'content-paste-search-filled',
      'FINANCIAL',
      all,
      { disabled: isWithoutRight ? !lasts : !endedWithin(PeriodDaysEnum.NINETY_DAYS) },
    ],
    [
      'PRECISA_DE_AJUDA',
      'help-filled',
      'FINANCIAL',
      all,
      { disabled: !((isWithoutRight && !isCancelled) || endedWithin(PeriodDaysEnum.ONE_YEAR)) },
    ],
  ];
  return rows.map(item);
}

/** For how many days after the end of a contract a service stays. */
export enum PeriodDaysEnum {
  NINETY_DAYS = 90,
  ONE_YEAR = 365,
  ONE_YEAR_THREE_MONTHS = 455,
  TWO_YEARS = 730,
  FIVE_YEARS = 1825,
}

const item = ([id, icon, session, plansCovered, more]: Row): ServiceItem => ({
  id,
  title: MenuItemTitles[id],
  icon,
  session: SESSIONS[session],
  disabled: false,
  plansCovered,
  ...more,
});
