import { DentalGuideScreens, MyFinancialScreens, Navigators, Screens } from '@/navigation/names';

import type { ServiceId } from './titles';

type Route = [route: string, screen?: string];

/** The routes by which services open. Those that lead out of the app or open a drawer need none. */
const routes = {
  MEUS_AGENDAMENTOS: [Navigators.MY_SCHEDULES_NAVIGATOR],
  MEUS_ENCAMINHAMENTOS: [Navigators.MY_REFERRALS],
  PRONTO_ATENDIMENTO_DIGITAL: [Screens.EMBED],
  RESULTADOS_DE_EXAMES: [Navigators.EXAM_RESULTS],
  AUTORIZACOES_SAUDE: [Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR, 'AuthorizationsList'],
  AUTORIZACOES_ODONTO: [Navigators.SOLICITATION_AUTHORIZATION_NAVIGATOR],
  REDE_DE_ATENDIMENTO: [Navigators.MEDICAL_GUIDE_NAVIGATOR],
  TOKEN: [Navigators.TOKEN_SCREEN],
  MINHA_INTERNACAO: [Navigators.MY_HOSPITALIZATION],
  REDE_DE_ATENDIMENTO_ODONTO: [Navigators.DENTAL_GUIDE_NAVIGATOR],
  TABELA_DE_FRANQUIAS: [Navigators.DENTAL_GUIDE_NAVIGATOR, DentalGuideScreens.FRANCHISE_TABLE],
  BOLETOS: [Navigators.MY_FINANCIAL_NAVIGATOR, MyFinancialScreens.INVOICE_HISTORY],
  EXTRATO_DE_COPARTICIPACAO: [Navigators.MY_FINANCIAL_NAVIGATOR, MyFinancialScreens.COPARTICIPATION_EXTRACT_V2],
  DEMONSTRATIVO_DE_IR: [Navigators.MY_FINANCIAL_NAVIGATOR, MyFinancialScreens.INCOME_TAX],
  REEMBOLSO_SAUDE: [Navigators.REIMBURSEMENT_NAVIGATOR],
  CONSULTA_DE_REEMBOLSO: [Navigators.REIMBURSEMENT_NAVIGATOR],
  COBERTURAS_ADICIONAIS: [Screens.ADDITIONAL_COVERAGES],
  PRECISA_DE_AJUDA: [Navigators.HELP_NAVIGATOR],
  CONSULTA_DE_PROTOCOLOS: [Navigators.CONSULTING_PROTOCOLS_NAVIGATOR],
  CARTA_DE_PERMANENCIA: [Screens.PREVIEW_PDF_FILE],
} satisfies Partial<Record<ServiceId, Route>>;

export type RoutedService = keyof typeof routes;
export const routeOf = (id: ServiceId): Route | undefined => (routes as Partial<Record<ServiceId, Route>>)[id];
