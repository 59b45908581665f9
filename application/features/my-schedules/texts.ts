import { registerTexts } from '@/core/translations';

const texts = {
  MY_SCHEDULE: {
    MY_APPOINTMENTS: 'Meus agendamentos',
    UPCOMING: 'Agendamentos',
    HISTORY: 'Histórico',
    ERROR_LOADING_HISTORY: 'Não foi possível carregar seu histórico',
    TOTAL_OF: '{{count}} agendamento',
    TOTAL_OF_PLURAL: '{{count}} agendamentos',
    AUTHORIZATION_TYPES: 'Tipo de atendimento',
    NO_HAVE_APPOINTMENTS: 'Não há agendamentos',
    CAN_SCHEDULE_CONSULTATION_OR_EXAM: 'Agende uma consulta ou um exame quando precisar.',
    CAN_SCHEDULE_CONSULTATION: 'Agende uma consulta com o dentista quando precisar.',
    DENTAL_SCHEDULE_DISABLED: 'Seu plano não tem agendamento pelo aplicativo.',
    ERROR_LOADING_NEXT_APPOINTMENTS: 'Não foi possível carregar seus agendamentos',
    NO_HAVE_APPOINTMENTS_HISTORY_V2: 'O histórico está vazio',
    CAN_SCHEDULE_CONSULTATION_OR_EXAM_V2: 'Depois do atendimento, as consultas aparecem aqui.',
    TELEHEALTH_DOCUMENTS: {
      SCHEDULE_LIST_INFO: 'Os documentos das teleconsultas ficam no Histórico.',
      FIND_DOCUMENTS_IN_HISTORY: 'Toque em “Histórico” para ver os documentos das teleconsultas.',
      SCHEDULE_HISTORY_LIST_INFO: 'Para ver os documentos de uma teleconsulta, abra os detalhes dela.',
      CLICK_TO_SEE_DOCUMENTS: 'Toque em “Ver detalhes” para ver os documentos da teleconsulta.',
      BUTTON_TEXT: 'Entendi',
    },
    APPOINTMENT_DETAILS: 'Detalhes do agendamento',
    ATTENDANCE_CONFIRMED_SUCCESSFULLY: 'Presença confirmada',
    SURGERY_ALERT_DETAIL: {
      TITLE: 'Fique atento ao preparo para a cirurgia.',
      BUTTON: 'Ver orientações de preparo',
    },
    SAVE_CALENDAR_REQUIRED_PERMISSION: 'Permita o acesso à agenda do celular para salvar.',
    CANCEL_SURGERY_CONFIRMATION:
      'Deseja cancelar a cirurgia marcada para <1>{{date}} às {{hour}}</1>?\n<1>{{surgeryName}}</1>',
    CANCEL_APPOINTMENT: 'Cancelar',
    CANCEL_SURGERY: 'Cancelar cirurgia',
    APPOINTMENT_CANCELED: 'Consulta cancelada',
    APPOINTMENT_CANCELED_SUCCESSFULLY: 'A consulta foi cancelada',
    VIEW_DETAILS_IN_YOUR_PAST_APPOINTMENT: 'O horário foi liberado. Você pode agendar de novo quando precisar.',
    EXAM_CANCELED: 'Exame cancelado',
    EXAM_CANCELED_SUCCESSFULLY: 'O exame foi cancelado',
    SURGERY_CANCELED: 'Cirurgia cancelada',
    SURGERY_CANCELED_SUCCESS: 'A cirurgia foi cancelada',
    ERROR_CANCELING: 'Erro ao cancelar',
    ERROR_OCCURRED_WHILE_CANCELING_APPOINTMENT: 'Não foi possível cancelar a consulta',
    ERROR_OCCURRED_WHILE_CANCELING_TELECONSULTATION: 'Não foi possível cancelar a teleconsulta',
    ERROR_OCCURRED_WHILE_CANCELING_EXAM: 'Não foi possível cancelar o exame',
    CANCEL_SURGERY_ERROR: 'Não foi possível cancelar a cirurgia',
    RESCHEDULE_APPOINTMENT: 'Remarcar',
    RESCHEDULING_APPOINTMENT_EXAM: 'Buscando o exame para remarcar...',
    SUSPENDED_CONTRACT_MODAL_TITLE: 'Seu plano está suspenso',
    SUSPENDED_CONTRACT_MODAL_CONTENT: 'Para remarcar, regularize a situação do plano.',
    INFO_SERVICE_CHANNELS_MODAL: {
      TITLE: 'Remarcação pelos canais de atendimento',
      DESCRIPTION:
        'Não foi possível remarcar este agendamento pelo aplicativo. Fale com o atendimento online ou ligue para remarcar.',
    },
    EXCLUSIVE_SCHEDULE: {
      TITLE: 'Remarcação pelos canais de atendimento',
      DESCRIPTION:
        'As consultas do programa Albenira não são remarcadas pelo aplicativo. Fale com o atendimento online ou ligue para remarcar.',
      ALERT: 'Atendimento de segunda a sábado, das 7h às 19h',
    },
    WAIT_AND_TRY_AGAIN: 'Aguarde alguns instantes e tente novamente.',
  },
  SCHEDULE: {
    CANCEL_TEXT:
      'Deseja cancelar {{type}} marcada para <1>{{date}} às {{hour}}</1>?\n<1>{{specialty}}</1>\n<1>{{doctor}}</1>',
    CANCEL_TEXT_EXAM: 'Deseja cancelar o exame marcado para <1>{{date}} às {{hour}}</1>?\n<1>{{specialty}}</1>',
    CANCEL_TYPE: { CONSULTATION: 'a consulta', TELECONSULTATION: 'a teleconsulta' },
    CANCEL_MULTI_APPOINTMENT:
      'Esta consulta faz parte de uma série de sessões. Confira as demais em Meus agendamentos.',
  },
  SCHEDULE_HISTORY: {
    ELETIVE_TELECONSULTATION: 'Teleconsulta',
    OPEN: 'Abrir',
    CONSULTATION_FILES: 'Documentos do atendimento',
    NO_FILES_OR_PRESCRIPTION: 'Nenhum documento disponível',
    MEDICAL_CERTIFICATE: 'Atestado médico',
    MEDICAL_PRESCRIPTION: 'Prescrição médica',
    REPORT_CERTIFICATE: 'Relatório médico',
    ATTENDANCE_CERTIFICATE: 'Pedido de exame',
    MEDICAL_CERTIFICATE_LOAD_ERROR: 'Não foi possível abrir o atestado',
    MEDICAL_PRESCRIPTION_LOAD_ERROR: 'Não foi possível abrir a prescrição',
    REPORT_CERTIFICATE_LOAD_ERROR: 'Não foi possível abrir o relatório',
    ATTENDANCE_CERTIFICATE_LOAD_ERROR: 'Não foi possível abrir o pedido de exame',
  },
  SUSPENDED_CONTRACT: {
    EMPTY_SCHEDULE_MESSAGE: 'Seu plano está suspenso. Regularize para voltar a agendar.',
    EMPTY_HISTORY_MESSAGE: 'Seu plano está suspenso. Regularize para voltar a agendar.',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    mySchedules: typeof texts;
  }
}
