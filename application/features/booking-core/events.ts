import type { SchedulingType } from '@/core/vocabulary';

/** The analytics events of booking, and of the appointments that are already booked. */
export const ScheduleTaggingEnum = {
  CURRENT_STEP: 'etapa_atual_agendamento',
  CLICK_BACK_STEP: 'click_voltar_step',
  CLICK_DISCARD: 'click_descartar_agendamento',
  CONFIRM_DISCARD: 'cancelou_agendamento',
  DISCARDED_SCHEDULING: 'descartou_agendamento',
  ABANDONED_SCHEDULING: 'abandonou_agendamento',
  SCHEDULING_FLOW_ERROR: 'erro_fluxo_agendamento',
  ONLY_PHONE_AVAILABLE: 'apenas_telefone_disponivel',
  NO_CLINIC_AVAILABLE: 'sem_unidades_agendamento_disponivel',
  NO_TIME_AVAILABLE: 'sem_horarios_agendamento_disponivel',
  FOUND_AVAILABLE_TIMES: 'encontrou_horarios_disponiveis',
  SCHEDULE_SUCCESS: 'realizou_agendamento_com_sucesso',
  RESCHEDULE: 'realizou_remarcacao_consulta',
  CLICK_SCHEDULE_CONSULT: 'click_agendar_consulta',
  CLICK_SCHEDULE_TELEHEALTH: 'click_agendar_teleconsulta',
  CLICK_SCHEDULE_IN_PERSON_BANNER: 'click_consulta_presencial',
  CLICK_SCHEDULE_TELEHEALTH_BANNER: 'click_teleconsulta',
  CLICK_SKIP_BANNER: 'click_pular_selecao_planos',
  CHANGE_INITIAL_OPTIONS_DATA: 'click_alterar_informacoes_agendamento',
  CONFIRM_INITIAL_OPTIONS: 'confirmou_informacoes',
  CLICK_CONFIRM_CONTINUE: 'click_confirmar_e_continuar',
  CLICK_CHANGE_PERSONAL_DATA: 'click_alterar_dados_pessoais',
  CLICK_CHANGE_PLAN: 'click_alterar_plano_drawer',
  CLICK_CLOSE_DATA_CONFIRMATION: 'click_fechar_confirmacao_dados',
  GO_TO_PROFILE: 'click_ir_para_perfil',
  SHOW_MODAL_REQUIRED_PROFILE: 'dv_visualizou_modal_aviso',
  DV_GO_TO_PROFILE: 'dv_click_ir_para_perfil',
  DV_GO_TO_HOME: 'dv_click_voltar_para_inicio',
  NEXT_TO_ME: 'click_proximo_a_mim',
  CHOOSE_LOCATION: 'click_escolher_local',
  CLICK_STATE: 'click_estado',
  CLICK_CITY: 'click_cidade',
  CLICK_RECENTLY_SELECTED: 'click_selecionado_recentemente',
  DIDNT_FIND_DESIRED_STATE: 'nao_encontrei_estado_desejado',
  SHOW_VERIFY_STATE_MODAL: 'visualizou_modal_verifique_estado',
  CLICK_CLOSE_VERIFY_STATE_MODAL: 'click_x_modal_verifique_estado',
  DIDNT_FIND_DESIRED_CITY: 'nao_encontrei_cidade_desejada',
  SHOW_VERIFY_CITY_MODAL: 'visualizou_modal_verifique_cidade',
  CLICK_CLOSE_VERIFY_CITY_MODAL: 'click_x_modal_verifique_cidade',
  CLICK_TALK_TO_ONLINE_SERVICE: 'click_falar_atendimento_online',
  CLICK_CONSULT_PROVIDER_NETWORK: 'click_consultar_rede_atendimento',
  SHOW_WARNING_MODAL: 'visualizou_modal_aviso',
  CONFIRM_WARNING_MODAL: 'confirmar_modal_aviso',
  CANCEL_WARNING_MODAL: 'cancelar_modal_aviso',
  SELECT_SPECIALTY: 'selecionou_especialidade',
  MOST_SEARCHED_SPECIALTY: 'especialidade_mais_procurada',
  DIDNT_FIND_SPECIALTY: 'nao_encontrei_especialidade',
  SHOW_VERIFY_SPECIALTY_MODAL: 'modal_verifique_especialidade',
  HAS_EXISTING_SCHEDULE_SPECIALTY: 'possui_consulta_existente_especialidade',
  NECESSARY_MEDICAL_REFERRAL: 'necessario_encaminhamento_medico',
  CLICK_SELECT_NEIGHBORHOOD: 'click_escolher_bairro',
  CLICK_ADVANCE_NEIGHBORHOOD_SELECTION: 'click_avancar_selecao_bairros',
  DIDNT_FIND_DESIRED_NEIGHBORHOOD: 'nao_encontrei_bairro_desejado',
  SHOW_NEIGHBORHOOD_WARNING_MODAL: 'visualizou_modal_aviso_bairro',
  CLICK_CLOSE_NEIGHBORHOOD_WARNING_MODAL: 'click_x_modal_aviso_bairro',
  SELECT_CLINIC: 'selecionou_unidade',
  CLICK_SELECTED_UNIT: 'click_selecionou_unidade',
  SELECTED_TELECONSULTATION: 'selecionou_teleconsulta',
  CLICK_SEE_IN_MAP: 'click_ver_no_mapa',
  CHANGE_LOCATION: 'click_alterar_localizacao',
  CHANGE_CARE_LOCATION: 'alterar_local_de_atendimento',
  SHOW_CHANGE_CARE_LOCATION_MODAL: 'modal_alterar_local_atendimento',
  CLICK_CLOSE_CHANGE_CARE_LOCATION_MODAL: 'click_x_modal_alterar_local',
  CLICK_CONFIRM_CHANGE_CARE_LOCATION: 'click_confirmar_alterar_local',
  CLICK_CANCEL_CHANGE_CARE_LOCATION: 'click_cancelar_alterar_local',
  FILTERED_DISTANCE: 'distancia_filtrada',
  CLICK_APPLY_FILTER_DISTANCE: 'click_aplicar_filtro_distancia',
  CLICK_NEAREST_DATES: 'click_datas_mais_proximas',
  CLICK_SELECTED_TIME: 'selecionou_horario_disponivel',
  ACESSED_STAGE_REVISION: 'acessou_etapa_revisao_agendamento',
  CLICK_CONFIRM_SCHEDULING: 'click_confirmar_agendamento',
  CLICK_SEE_WAY: 'click_ver_como_chegar',
  CLICK_CHANGE_SPECIALTY: 'click_alterar_especialidade',
  CLICK_CHANGE_LOCATION: 'click_alterar_local',
  CLICK_CHANGE_NEIGHBORHOOD: 'click_alterar_bairro',
  CLICK_UNDERSTOOD_MODAL: 'click_entendi_modal',
  CLICK_DOWNLOAD_SCHEDULING: 'click_baixar_agendamento',
  CLICK_SAVE_TO_CALENDAR: 'click_salvar_na_agenda',
  CLICK_VIEW_MY_SCHEDULINGS: 'click_ver_meus_agendamentos',
  CLICK_BENEFITS_CLUB: 'click_clube_vantagens',
  CLICK_CONFIRM_SCHEDULE: 'click_confirmar_presenca',
  CONFIRM_PRESENTATION: 'confirmou_presenca_com_sucesso',
  CLICK_CANCEL_SCHEDULE: 'click_cancelar_consulta',
  CLICK_RESCHEDULE: 'click_remarcar_consulta',
  CANCEL_SCHEDULE: 'cancel_schedule',
  SHOW_CANCEL_APPOINTMENT_MODAL: 'visualizou_modal_cancelar_consulta',
  CLICK_CONFIRM_CANCEL_APPOINTMENT: 'click_confirmar_cancelar_consulta',
  CLOSE_CANCEL_APPOINTMENT_MODAL: 'fechar_modal_cancelar_consulta',
  SHOW_MODAL_EXCLUSIVE_SCHEDULING_SERVICE_CHANNEL: 'visualizou_modal_canal_atendimento_agendamento_exclusivo',
  CLICK_MODAL_ONLINE_CHAT_EXCLUSIVE_SERVICE_CHANNEL: 'click_chat_online_canal_atendimento_agendamento_exclusivo',
  CLICK_MODAL_CALL_PHONE_EXCLUSIVE_SERVICE_CHANNEL: 'click_ligar_canal_atendimento_agendamento_exclusivo',
} as const;

/** The events of the programmes for pregnant members and newborns. */
export const SchedulePregnancyTaggingEnum = {
  CLICK_PREGNANCY_CONFIRM: 'click_confirmar_gestante',
  CLICK_PREGNANCY_DENIED: 'click_negou_gestante',
  CLICK_PREGNANCY_SUBSCRIBE: 'click_inscrever_gestante',
  CLICK_PREGNANCY_NOT_SUBSCRIBE: 'click_nao_inscrever_gestante',
  SHOW_PREGNANCY_DRAWER: 'visualizou_gestante',
  SHOW_ALBENIRA_SUBSCRIBE_SUCCESS: 'visualizou_sucesso_albenira',
  SHOW_HEALTH_PREGNANCY_SUBSCRIBE_SUCCESS: 'visualizou_sucesso_inscricao_morventa',
  SHOW_EXCLUSIVE_SCHEDULE: 'visualizou_agendamento_exclusivo',
  CLICK_SCHEDULE_CLINIC_GINECO_EXCLUSIVE_SCHEDULE: 'click_agendar_exclusivo_gestante',
  SHOW_ALBENIRA_CARD: 'visualizou_albenira_card',
  CLICK_SUBSCRIBE_ALBENIRA_CARD: 'click_inscrever_albenira_card',
  CLICK_PREGNANCY_SPEAK_ONLINE_CHAT: 'click_falar_online_gestante',
  CLICK_PREGNANCY_CALL_PHONE: 'click_ligar_gestante',
  CLICK_CONTINUE_SCHEDULE_HEALTH_PREGNANCY_SUBSCRIBE_SUCCESS: 'click_continuar_agendamento_inscrito',
} as const;

/**
 * The events of the dialog that tells why a consultation was not booked: one when it is shown, one when its button is
 * pressed.
 */
export const ScheduleErrorTaggingNames = {
  CANT_CONCLUDE_SCHEDULE: 'v2_erro_agendamento',
  CANT_CONCLUDE_SCHEDULE_CTA_PRESSED: 'v2_click_cta_erro_agendamento',
  UNAVAILABLE_TIME: 'v2_erro_horario',
  UNAVAILABLE_TIME_CTA_PRESSED: 'v2_click_cta_erro_horario',
  GENERIC_ERROR: 'v2_modal_erro_generico',
  GENERIC_ERROR_CTA_PRESSED: 'v2_click_cta_erro_generico',
} as const;

/** The events of the filters for distance. */
export const DistanceFilterEnum = {
  CLICK_CHANGE_DISTANCE: 'click_alterar_distancia',
  CLICK_SEARCH_UNITS: 'click_buscar_unidades',
  CLICK_APPLY_DISTANCE_FILTER: 'click_aplicar_filtro_distancia',
  CLICK_FILTER_BUTTON: 'click_btn_filtrar',
  CLICK_CLEAR_RANGE: 'click_limpar_range',
  DISTANCE_FILTERED: 'distancia_filtrada',
} as const;

/** The names of the parameters that these events have. */
export const ScheduleTaggingVariables = {
  FILTERED_DISTANCE: 'distancia_filtrada',
  CURRENT_STEP: 'agendamento_etapa_atual',
  SCHEDULE_TYPE: 'tipo_consulta',
  SELECTED_SPECIALTY: 'especialidade_selecionada',
  CHANGE_TYPE: 'tipo_ajuste',
  SELECTED_UNIT: 'unidade_selecionada',
  CITY_SCHEDULE: 'cidade_agendamento',
  STATE_SCHEDULE: 'estado_agendamento',
  SCHEDULE_TIME: 'horario_agendamento',
  CODE_SPECIALTY: 'codigo_especialidade',
  HAD_AVAILABLE_TIMES: 'teve_horarios_disponiveis',
  STEP_ERROR: 'etapa_erro_agendamento',
  SUGGESTED_SPECIALTY: 'especialidade_sugerida',
  HAD_SUGGESTION_SPECIALTY: 'teve_sugestao_especialidade',
  BOOKING_ORIGIN: 'booking_origin',
  BOOKING_TYPE: 'booking_type',
  BOOKING_REDIRECT: 'booking_redirect',
  IS_REBOOKING: 'is_rebooking',
  SCHEDULE_DATE: 'data_agendamento',
} as const;

/** The values of CURRENT_STEP. */
export const ScheduleStepsNames = {
  CONFIRM_USER_DATA: 'Confirmação dados usuário',
  SPECIALTY: 'Especialidade',
  AUTHORIZATION_EXAM: 'Senha de autorização',
  PROVIDER: 'Unidade',
  PROFESSIONAL: 'Profissional',
  REVIEW: 'Revisão de Agendamento',
  SCHEDULE_FINISH: 'Agendamento Concluído',
  SCRIPT: 'Script de agendamento',
  NEIGHBORHOOD: 'Bairro',
  SELECT_LOCATION: 'Selecionar localização',
} as const;

export const ScheduleConfirmation = { YES: 'Sim', NO: 'Não' } as const;
export const booleanToYesOrNoStr = (isTrue?: boolean) => (isTrue ? ScheduleConfirmation.YES : ScheduleConfirmation.NO);

/** The value of HAD_AVAILABLE_TIMES if the member left before they saw any free hours. */
export const ScheduleCanceledValues = {
  USER_NOT_ARRIVED_AVAILABLE_TIME_STEP: 'Usuário não chegou na etapa de horário',
} as const;

/** The values of STEP_ERROR: what was missing. */
export const ScheduleTypeError = {
  NOT_UNITY_AVAILABLE: 'Sem Unidade disponível',
  NOT_SCHEDULE_AVAILABLE: 'Sem horário disponível',
} as const;

/** The values of CHANGE_TYPE: what the member changed before the booking. */
export const ScheduleChangeTypeTaggingNames = {
  PLAN_BENEFICIARY: 'Plano e beneficiário',
  LOCATION: 'Cidade de atendimento',
  PHONE: 'Celular',
  EMAIL: 'Email',
} as const;

type ByKind = Partial<Record<SchedulingType, string>>;

/** The values of SCHEDULE_TYPE in the events for a finished, failed or abandoned booking. */
export const ScheduleTypeTaggingNames: ByKind = {
  EXAM: 'Exame',
  HEALTH: 'Presencial',
  TELECONSULTATION: 'Teleconsulta',
  ODONTO: 'Odonto',
};
export const BookingOrigin: ByKind = {
  EXAM: 'agendarExame',
  HEALTH: 'agendarConsulta',
  TELECONSULTATION: 'agendarTeleconsulta',
  ODONTO: 'agendarOdonto',
  SCRIPT: 'scriptAgendamento',
};
export const BookingType: ByKind = {
  EXAM: 'exame',
  HEALTH: 'saude',
  TELECONSULTATION: 'teleconsulta',
  ODONTO: 'odonto',
};
