import { SchedulingType } from '@/core/vocabulary';

export const eventNames = {
  FINANCIAL_INCOME_TAX_DOWNLOAD: 'financial_income_tax_download',
  FINANCIAL_INVOICE_DOWNLOAD: 'financial_invoice_download',
  FINANCIAL_COPARTICIPATION_DOWNLOAD: 'financial_coparticipation_download',
  REGISTER_SEND_VERIFICATION_CODE: 'register_send_verification_code',
  REGISTER_VALIDATE_VERIFICATION_CODE: 'register_validate_verification_code',
  FORGOT_PASSWORD_VERIFICATION_CODE: 'forgot_password_verification_code',
  FORGOT_PASSWORD_VALIDATE_CODE: 'forgot_password_validate_code',
  SKIP_ONBOARDING: 'skip_onboarding',
  ENTER_MEDICAL_GUIDE: 'enter_medical_guide',
  ENTER_DENTAL_GUIDE: 'enter_dental_guide',
  LOGIN: 'login',
  TELE_BOOKING_IN_HEALTH_FLOW: 'tele_booking_in_health_flow',
} as const;

/** Events that are logged when a flow was completed. */
export const conversionNames = {
  SIGN_UP_COMPLETE: 'sign_up_complete',
  CHANGE_PASSWORD_COMPLETE: 'change_password_complete',
  HEALTH_BOOKING_COMPLETE: 'health_booking_complete',
  EXAM_BOOKING_COMPLETE: 'exam_booking_complete',
  DENTAL_BOOKING_COMPLETE: 'dental_booking_complete',
  TELE_BOOKING_COMPLETE: 'tele_booking_complete',
  HEALTH_RESCHEDULE_COMPLETE: 'health_reschedule_complete',
  EXAM_RESCHEDULE_COMPLETE: 'exam_reschedule_complete',
  DENTAL_RESCHEDULE_COMPLETE: 'dental_reschedule_complete',
  TELE_RESCHEDULE_COMPLETE: 'tele_reschedule_complete',
} as const;

export const customDefinitions = {
  CANCEL_SCHEDULE: 'cancel_schedule',
  ABANDON_SCHEDULE: 'abandon_schedule',
} as const;

export const fluxTypes = { HEALTH: 'health', TELECONSULT: 'teleconsult', DENTAL: 'dental', EXAM: 'exam' } as const;

const fluxOfScheduling: Record<string, string> = {
  [SchedulingType.health]: fluxTypes.HEALTH,
  [SchedulingType.teleconsultation]: fluxTypes.TELECONSULT,
  [SchedulingType.odonto]: fluxTypes.DENTAL,
  [SchedulingType.exam]: fluxTypes.EXAM,
};

export function getScheduleTypeString(type?: string): string | undefined {
  return fluxOfScheduling[type ?? ''];
}

export const ServicesTaggingEnum = {
  CLICK_SCHEDULE_EXAM: 'click_agendar_exame',
  CLICK_PROTOCOL_CONSULT: 'click_consulta_de_protocolos',
  CLICK_NEED_HELP: 'click_precisa_de_ajuda',
  CLICK_ASSISTANCE_NETWORK: 'click_rede_assistencial',
  CLICK_PORTABILITY_LETTER: 'click_carta_portabilidade',
  CLICK_PERMANENCE_LETTER: 'click_carta_permanencia',
  CLICK_CO_PARTICIPATION: 'click_co_participacao',
  CLICK_DOCS_AND_FORMS: 'click_docs_e_forms',
  CLICK_MY_HOSPITALIZATION: 'click_minha_internacao',
  CLICK_OMBUDSMAN: 'click_ouvidoria',
  CLICK_PIN_SS: 'click_pin_ss',
  CLICK_DEBT_SETTLEMENT: 'click_quitacao_debito',
  CLICK_OWN_NETWORK: 'click_rede_propria',
  CLICK_CHANGE_BENEFICIARY: 'click_alterar_beneficiario',
  CLICK_SAVE_IMAGE: 'click_salvar_imagem',
  CLICK_DEMONSTRATIVE_IR: 'click_demonstrativo_ir',
  CLICK_DIGITAL_TREATMENT: 'click_pronto_atendimento_digital',
  PROFILE_CHANGE_BENEFICIARY: 'perfil_alterar_beneficiario',
  PROFILE_CHANGE_CELL_PHONE: 'perfil_alterar_celular',
  PROFILE_CHANGE_EMAIL: 'perfil_alterar_email',
  PROFILE_CHANGE_LOCATION: 'perfil_alterar_local',
  PROFILE_CHANGE_ADDRESS: 'perfil_alterar_endereco',
  CLICK_CONCIERGE: 'click_concierge',
} as const;

export const TabsTaggingEnum = {
  CLICK_CARDS: 'click_carteirinhas',
  CLICK_BENEFITS: 'click_beneficios',
} as const;
