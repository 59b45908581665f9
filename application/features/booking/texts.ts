import { registerTexts } from '@/core/translations';

const texts = {
  EMAIL_CONFIRM: {
    NEED_CONFIRM_EMAIL_LABEL: 'Para continuar o agendamento,',
    NEED_CONFIRM_EMAIL_BOLD: 'confirme o e-mail de contato.',
  },
  PACMAN: {
    MODALITY_OPTIONS: {
      TELE_AND_PRESENCIAL: 'Teleconsulta ou consulta presencial',
      PRESENCIAL_ONLY: 'Só consulta presencial',
    },
    AVAILABILITY_OPTIONS: {
      ANY_TIME: 'Qualquer dia e período',
      HAVE_RESTRICTIONS: 'Só em alguns dias ou períodos',
    },
  },
  PHONE_CONFIRM: {
    NEED_CONFIRM_PHONE_LABEL: 'Para continuar o agendamento,',
    NEED_CONFIRM_PHONE_BOLD: 'confirme o celular de contato.',
  },
  PROCEDURE_EMPTY_STATE: {
    TITLE: 'Exame não encontrado',
    DESCRIPTION: 'Busque no guia médico onde fazer o exame ou fale com o atendimento online.',
  },
  REQUEST_SCHEDULE: {
    TITLE: 'Solicitar agendamento',
    FILL_THE_DATA:
      'Preencha os dados para solicitar um agendamento de <1>{{specialty}}</1> em <1>{{city}}, {{state}}</1>.',
    I_AGREE_WHATSAPP_UPDATES: 'Quero receber avisos pelo WhatsApp',
    CONSULT_MODALITY: 'Tipo de consulta',
    SELECT_CONSULT_MODALITY: 'Selecione o tipo de consulta',
    CONSULT_AVAILABILITY: 'Sua disponibilidade',
    SELECT_CONSULT_AVAILABILITY: 'Selecione sua disponibilidade',
    SELECT_PERIOD_AND_DAY: 'Selecione os períodos e os dias',
    SELECT_AT_LEAST_ONE_PERIOD: 'Selecione pelo menos um período.',
    MORNING_PERIOD: 'Manhã',
    AFTERNOON_PERIOD: 'Tarde',
    NIGHT_PERIOD: 'Noite',
    PERIOD_CHECKBOX: {
      SELECT_ALL_WEEK_DAYS: 'Todos os dias',
      SELECT_AT_LEAST_ONE_WEEK_DAY: 'Selecione pelo menos um dia da semana.',
    },
    CONFIRM_REQUEST: 'Confirmar solicitação',
    REQUEST_SUCCESSFULL: 'Solicitação enviada',
    SOON_AS_AVAILABLE: 'Avisaremos você assim que houver vaga.',
    SCHEDULE_REQUEST: 'Protocolo da solicitação',
    GO_TO_PROTOCOLS: 'Ver protocolos',
    GO_BACK_HOME: 'Voltar para a tela inicial',
    ERROR_TO_SCHEDULE_MODAL: {
      IT_WAS_NOT_POSSIBLE: 'Não foi possível enviar a solicitação',
      PLEASE_TRY_AGAIN: 'Seus dados continuam preenchidos. Tente novamente em alguns instantes.',
    },
    NO_CONFIRMATION: {
      TITLE: 'Não recebemos a confirmação',
      TEXT: 'Sua solicitação pode ter sido enviada. Antes de tentar de novo, confira seus protocolos.',
    },
    DISCARD_MODAL: {
      CONFIRM_ACTION: 'Confirmar ação',
      DISCARD_REQUEST: 'Descartar solicitação',
      DO_YOU_WANT_TO_LEAVE: 'Deseja sair? Os dados preenchidos não serão salvos.',
    },
    YOU_ALREADY_HAVE_SCHEDULE: 'Já existe uma solicitação',
    AS_SOON_AS_THERE_IS_AVAILABILITY: 'Avisaremos você assim que houver vaga.',
  },
  SCHEDULE: {
    TEA_CONSULT: {
      MODAL_TITLE: 'Precisamos de algumas informações',
      MODAL_DESCRIPTION:
        'Para prosseguir é necessário preencher o formulário para agendamento da especialidade <1>{{specialty}}</1>.',
      TEA_TEXT: 'TEA - 1ª consulta',
    },
    PSYCHO_AUTHORIZATION_DATE: {
      TITLE:
        'A data da validade da sua autorização\npara esta especialidade é anterior a data\nselecionada. Você pode escolher uma\nnova data dentro do período de validade\nou solicitar uma nova autorização.',
      SUBTITLE: 'Em caso de dúvidas, entre em contato\ncom nosso atendimento. ',
    },
    PREGNANCY: {
      ERROR: {
        TITLE: 'Não foi possível concluir a inscrição',
        DESCRIPTION: 'Por favor, tente novamente em alguns instantes.',
        TRY_AGAIN: 'Tentar novamente',
        CLOSE: 'Fechar',
      },
      DRAWER: {
        STEP_ONE: {
          TITLE: 'Você está grávida?',
          DESCRIPTION:
            'Você escolheu Ginecologia/Obstetrícia. Essa informação é importante para cuidarmos melhor de você e do seu bebê.',
          PRIMARY_BUTTON_TEXT: 'Sim, estou grávida',
          SECONDARY_BUTTON_TEXT: 'Não estou grávida',
        },
        STEP_TWO: {
          TITLE: 'O Albenira cuida de você e do seu bebê com muito carinho!',
          ALTERNATIVE_TITLE: 'O Morventa cuida de você e do seu bebê com muito carinho!',
          DESCRIPTION:
            'O programa conta com médicos e enfermeiros obstetras, palestras virtuais, psicólogos, nutricionistas e fisioterapeutas.',
          SUBTITLE: 'Deseja continuar com a inscrição?',
          PRIMARY_BUTTON_TEXT: 'Quero me inscrever',
          SECONDARY_BUTTON_TEXT: 'Não tenho interesse',
        },
      },
      SCREEN: {
        INFO_ALERT: 'Atendimento de segunda a sábado, das 7h às 19h',
        EXCLUSIVE_SCHEDULE: {
          TITLE: 'Agendamento exclusivo pelos canais de atendimento',
          DESCRIPTION:
            'A especialidade Ginecologia/Obstetrícia não está disponível para agendamento digital. Entre em contato para mais detalhes.',
          BUTTON_AGENDAR: 'Agendar Ginecologia clínica',
        },
        REGISTERED_CARD: {
          TITLE: 'Pronto! Sua inscrição foi enviada para o time do Albenira!',
          ALTERNATIVE_TITLE: 'Pronto! Sua inscrição foi enviada para o time do Morventa!',
          ALTERNATIVE_DESCRIPTION:
            '<1>Agende agora sua consulta</1> através do botão abaixo.\u00a0Em caso de dúvidas relacionadas a gestação, entre em contato com nosso canal exclusivo via <1>WhatsApp {{whatsappNumber}}.</1>',
          DESCRIPTION:
            'Agende agora pelo nosso  atendimento online ou telefone. Caso prefira, aguarde o contato da nossa central de atendimento.',
          ALTERNATIVE_BUTTON_TEXT: 'Continuar para agendamento',
        },
        ALREADY_REGISTERED_CARD: {
          TITLE: 'Pronto! Você já faz parte do programa Albenira',
          DESCRIPTION:
            'Para tornar sua experiência ainda mais especial e acolhedora, marque sua consulta em um dos canais personalizados.',
        },
        IN_CAPITATION_CARD: {
          TITLE: 'Pronto! Sua inscrição foi enviada para o time do Albenira!',
          DESCRIPTION:
            'Agende agora pelo nosso atendimento online ou telefone. Caso prefira, aguarde o contato da nossa central de atendimento.',
        },
        SUBSCRIBE_CARD: {
          TITLE: 'O Albenira cuida de você e do seu bebê com muito carinho!',
          DESCRIPTION:
            'O programa conta com médicos e enfermeiros obstetras, palestras virtuais, psicólogos, nutricionistas e fisioterapeutas.',
          PRIMARY_BUTTON_TEXT: 'Quero me inscrever',
        },
      },
    },
    LOCATION_SELECT: {
      TITLE: 'Selecionar localização',
    },
    OWN_PROVIDER_EMPTY: {
      NOT_FOUND: 'Nenhum resultado encontrado',
      THERE_ARE_NO_VACANCIES:
        'No momento não há vagas disponíveis para esta especialidade. Fale com o atendimento para verificar outras opções.',
    },
    LOOKING_FOR_BETTER_OPTIONS: 'Buscando melhores opções...',
    TELECONSULTATION_OPTION_MODAL: {
      VIEW_AVAILABLE_SCHEDULES: 'Ver opções de horários',
      MAINTAIN_IN_PERSON_CONSULTATION: 'Manter consulta presencial',
      SCHEDULE_YOUR_APPOINTMENT_IN_ADVANCE: 'Antecipe seu atendimento',
      WE_FOUND_TELECONSULTATION_OPTIONS:
        'Encontramos opções de Teleconsulta para essa especialidade com data e hora mais próxima do que o seu agendamento atual. Seja atendido antes do previsto e receba o cuidado sem sair de casa.',
    },
    AUTHORIZATION_EXAM_DRAWER: {
      TITLE: 'Exame requer autorização',
      DESCRIPTION_ONE:
        'O <1>exame selecionado, {{exam}}, requer autorização</1> para que o agendamento possa ser realizado.',
      DESCRIPTION_TWO:
        'Para dar continuidade, por favor, <1>solicite a autorização</1>, permitindo assim que o agendamento seja efetuado.',
      REQUEST_AUTHORIZATION: 'Solicitar autorização',
      PAGE: 'Autorização de procedimentos',
    },
    TRY_AGAIN: 'Tentar novamente',
    CONVENIENCE_FOR_YOU: 'Consulta sem sair de casa',
    MAKE_APPOINTMENT_VIDEO:
      'Fale com o profissional por vídeo, de onde você estiver. Se preferir, agende uma consulta presencial.',
    SCHEDULE_APPOINTMENT_IN_PERSON: 'Agendar consulta presencial',
    CHECK_DATA_BEFORE_PROCEEDING: 'Revise os dados antes de prosseguir',
    STATE_SEARCHED_NOT_FOUND_CONSULT_MEDICAL_GUIDE:
      'Confira o nome do estado. Se ele não aparecer, consulte o guia médico ou fale com o atendimento online.',
    CITY_SEARCHED_NOT_FOUND_CONSULT_MEDICAL_GUIDE:
      'Confira o nome da cidade. Se ela não aparecer, consulte o guia médico ou fale com o atendimento online.',
    STATE_SEARCHED_NOT_FOUND_CONSULT_ODONTO_GUIDE:
      'Confira o nome do estado. Se ele não aparecer, consulte o guia odonto ou fale com o atendimento online.',
    CITY_SEARCHED_NOT_FOUND_CONSULT_ODONTO_GUIDE:
      'Confira o nome da cidade. Se ela não aparecer, consulte o guia odonto ou fale com o atendimento online.',
    SPECIALTY: 'especialidade',
    MOST_REQUESTED: 'Mais procuradas',
    SUGGESTED_SPECIALTY: 'Especialidade sugerida',
    SPECIALTY_DETAIL: 'Sobre a especialidade',
    DESIRED_EXAM_NOT_FOUND: 'Não encontrei o exame',
    NOT_FIND_SPECIALTY: 'Não encontrou a especialidade?',
    CONSULT_MEDICAL_GUIDE_TEXT: 'Consulte o guia médico ou fale com o atendimento online para ver outras opções.',
    CONSULT_ODONTO_GUIDE_TEXT: 'Consulte o guia odonto ou fale com o atendimento online para ver outras opções.',
    EMPTY_HEALTH_SPECIALTY: 'Nenhuma especialidade encontrada',
    EMPTY_EXAM_SPECIALTY: 'Nenhum exame encontrado',
    TRY_AGAIN_CHANGE_LOCATION: 'Altere o local de atendimento para ver outras opções.',
    NOT_FOUND_SPECIALTIES_AVAILABLE:
      'No momento, não há especialidades para agendar. Fale com o atendimento online para ver outras opções.',
    ATTENTION_BEFORE_SCHEDULING_EXAM: 'Atenção ao preparo do exame',
    AWARE_AND_SCHEDULE: 'Li as orientações e quero agendar',
    ORIENTATIONS_IN_REVIEW: 'Não conseguimos carregar as orientações. Leia-as na revisão, antes de confirmar o exame.',
    SPECIALTY_AUTHORIATION_WARNING:
      'Esta especialidade precisa de autorização antes do agendamento. Solicite a autorização para continuar.',
    SPECIALTY_AUTHORIATION_WARNING_ALL_DATES_SCHEDULED:
      'Você já agendou todas as consultas autorizadas para esta especialidade. Para marcar outras, solicite uma nova autorização.',
    TALK_ATTENDANT: 'Em caso de dúvidas, fale com o atendimento online.',
    AUTHORIZATION_PASSWORD: 'Senha de autorização',
    INFORM_AUTHORIZATION_PASSWORD: 'Informe a senha de autorização do exame',
    INFORM_PASSWORD_OR_PRE_PASSWORD: 'Informe a senha ou a pré-senha',
    PASSWORD_OR_PRE_PASSWORD: 'Senha ou pré-senha',
    SELECTED_EXAM: 'O exame selecionado',
    REQUIRES_AUTHORIZATION_SCHEDULE: 'precisa de autorização para ser agendado.',
    INVALID_PASSWORD: 'Senha inválida',
    INVALID_AUTHORIZATION_PASSWORD: 'Senha de autorização não reconhecida',
    PASSWORD_INVALID_PROCEDURE_AUTHORIZATION: 'Confira a senha ou a pré-senha deste exame e tente novamente.',
    VALIDATE_PASSWORD_ERROR: 'Não foi possível validar a senha',
    NOT_VALIDATE_AUTHORIZATION_PASSWORD: 'Tente novamente em alguns instantes.',
    REPLACE_HEALTH: 'Substituir consulta',
    REPLACE_TELECONSULTATION: 'Substituir teleconsulta',
    REPLACE_EXAM: 'Substituir exame',
    REPLACE_ODONTO: 'Substituir consulta com dentista',
    HAVE_HEALTH_SCHEDULED_CONTINUE_REPLACE: 'Já existe uma consulta agendada nesta especialidade. Deseja substituí-la?',
    HAVE_TELECONSULTATION_SCHEDULED_CONTINUE_REPLACE:
      'Já existe uma teleconsulta agendada nesta especialidade. Deseja substituí-la?',
    HAVE_EXAM_SCHEDULED_CONTINUE_REPLACE: 'Este exame já está agendado. Deseja substituí-lo?',
    ERROR_LOADING_APPOINTMENT_DETAILS: 'Não foi possível abrir os detalhes',
    NOT_LOAD_APPOINTMENT_DETAILS: 'Tente novamente em alguns instantes ou acesse Meus agendamentos.',
    ALTER_NEIGHBORHOOD: 'Alterar bairro',
    CHOOSE_NEIGHBORHOOD: 'Selecionar bairro',
    SELECT_ONE_NEIGHBORHOOD: 'Selecione pelo menos um bairro',
    NEIGHBORHOOD_NOT_FOUND_LIST_CONSULT_SCHEDULE_EXAM:
      'A lista traz só os bairros com atendimento disponível. Consulte o guia médico ou fale com o atendimento online.',
    NEIGHBORHOOD_NOT_FOUND_LIST_CONSULT_ODONTO_GUIDE:
      'A lista traz só os bairros com atendimento disponível. Consulte o guia odonto para ver outras opções.',
    CONSULT_GUIDE: 'Consultar guia médico',
    CONSULT_MEDICAL_GUIDE_TITLE: 'Consultar guia médico',
    CONSULT_ODONTO_GUIDE_TITLE: 'Consultar guia odonto',
    HAVE_NOT_FOUND_NEIGHBORHOOD:
      'Não encontramos bairros com esta especialidade neste local, mas você pode fazer uma teleconsulta.',
    GO_TO_PROVIDER: 'Ver opções de atendimento',
    ENTER_PASSWORD_MAKE_APPOINTMENT: 'Digite a senha de acesso da sua empresa para agendar',
    SELECT_UNIT: 'Selecionar unidade',
    DESCRIPTION_ERROR_PROVIDER: 'Não foi possível carregar as unidades',
    TITLE_ERROR_PROVIDER: 'Tente novamente em alguns instantes.',
    VIDEO_CALL_SERVICE_SEPARETED: 'Atendimento por vídeo',
    OWNER_PROVIDER_TITLE: 'Rede própria',
    OWNER_PROVIDER: 'Nas unidades da rede própria, você agenda pelo aplicativo.',
    OWNER_PROVIDER_EXAM: 'Nas unidades da rede própria, você agenda o exame pelo aplicativo.',
    EMPTY_OWNER_PROVIDER: 'Não há unidades da rede própria neste local.',
    CREDENTIAL_TITLE: 'Rede credenciada',
    CREDENTIAL_PROVIDER: 'Nas unidades credenciadas, você agenda por telefone.',
    ACCREDITED_COUNT: '{{count}} unidades credenciada na sua região',
    ACCREDITED_PROVIDER: 'Nas unidades credenciadas, você agenda por telefone.',
    EMPTY_CREDENTIAL_PROVIDER: 'Não há unidades credenciadas neste local.',
    SCHEDULE_BY_PHONE_CALL: 'Agendamento por telefone',
    SERVICE_CENTERS_AVAILABLE: 'Ligue para a unidade escolhida e marque seu atendimento.',
    ALERTS: {
      NO_UNITS_FOUND: 'Não há unidades da rede própria neste local. Veja abaixo as unidades credenciadas.',
      NO_UNITS_FOUND_IN_SELECTED_DISTANCE: 'Não há unidades da rede própria em até {{selectedRadius}}km.',
      NOT_UNITS_FOUND_IN_RADIUS: {
        TITLE: 'Busque em outra distância',
        DESCRIPTION: 'Altere a distância ou o local para ver outras unidades.',
      },
    },
    INFO: {
      NOT_UNITS_FOUND_IN_RADIUS: 'Nenhuma unidade em até <1>{{selectedRadius}}km</1>',
    },
    RADIUS_SEARCH_TITLE: '{{providersByRadiusLength}} unidade em até {{selectedRadius}}km da área selecionada',
    RADIUS_SEARCH_TITLE_PLURAL: '{{providersByRadiusLength}} unidades em até {{selectedRadius}}km da área selecionada',
    KILOMETER_NEXT_TO_ME: 'km de você',
    KILOMETER_TO_NEIGHBORHOOD: 'km do bairro',
    KILOMETER_TO_CENTER_REGION: 'km da região central de',
    SEARCH_NEXT_RIRUDIVIR: 'Buscar unidades próximas',
    BUTTON_DISTANCE: {
      CHANGE_DISTANCE: 'Alterar distância',
    },
    CHANGE_FILTER: 'Alterar filtro',
    UNITS_EMPTY_STATE_MODAL: {
      DEFAULT_DESCRIPTION:
        'Não encontramos unidades com esta especialidade para a sua busca. Veja abaixo outras opções.',
      DEFAULT_DESCRIPTION_WITHOUT_SPECIALTY: 'Não encontramos unidades para a sua busca. Veja abaixo outras opções.',
      PACMAN_DESCRIPTION:
        'No momento, não há vagas para esta especialidade neste local. Solicite um agendamento e avisaremos quando houver vaga.',
      PACMAN_DESCRIPTION_WITHOUT_SPECIALTY:
        'No momento, não há vagas neste local. Solicite um agendamento e avisaremos quando houver vaga.',
      CLOSED_SPECIALTY_TITLE: 'Agendamento pelos canais de atendimento',
      CLOSED_SPECIALTY_DESCRIPTION:
        'Este atendimento não está disponível para agendamento digital. Fale com o atendimento online ou ligue para marcar.',
    },
    MAX_RADIUS_EMPTY_DESCRIPTION:
      'Não encontramos unidades com esta especialidade para a sua busca, nem na maior distância. Altere a busca ou o local, ou fale com o atendimento.',
    MAX_RADIUS_EMPTY_DESCRIPTION_WITHOUT_SPECIALTY:
      'Não encontramos unidades para a sua busca, nem na maior distância. Altere a busca ou o local, ou fale com o atendimento.',
    REQUEST_SCHEDULE: 'Solicitar agendamento',
    SELECT_PROFESSIONAL: 'Selecionar horário',
    SEARCH_PROFESSIONAL: 'Buscar profissional',
    SELECT_DATE: 'Selecionar data',
    PERIODS: 'Período',
    MORNING: 'Manhã',
    AFTERNOON: 'Tarde',
    NIGHT: 'Noite',
    ERROR_LOADING_PROFESSIONALS: 'Não foi possível carregar os horários',
    SCHEDULE_NOT_FOUND: 'Nenhum horário encontrado',
    SCHEDULE_NOT_FOUND_DESCRIPTION: 'Limpe os filtros para ver outros horários ou fale com o atendimento online.',
    CLEAR_FILTERS: 'Limpar filtros',
    LESS_THAN_SEVEN_DAYS_ERROR:
      'As consultas desta especialidade precisam de um intervalo de pelo menos 7 dias. A próxima só pode ser depois desse prazo.',
    SELECT_NEW_DATE: 'Entendi',
    REVIEW_SCHEDULE: 'Revisar agendamento',
    CONFIRM_APPOINTMENT: 'Confirmar agendamento',
    SCHEDULING_ERROR: 'Erro ao agendar',
    UNABLE_CONFIRM_APPOINTMENT: 'Não foi possível confirmar o agendamento',
    ERROR_SCHEDULE: 'Não foi possível concluir o agendamento. Feche este aviso e tente novamente, ou recomece.',
    ERROR_SCHEDULE_MESSAGE: 'Não foi possível concluir este agendamento. Recomece e escolha outra opção.',
    ERROR_SCHEDULE_TIME_MESSAGE: 'Este horário não está mais disponível. Escolha outro para concluir o agendamento.',
    NO_CONFIRMATION_TEXT: 'Seu agendamento pode ter sido feito. Antes de tentar de novo, confira em Meus agendamentos.',
    BACK_TO_HOME: 'Recomeçar agendamento',
    BACK_TO_SCHEDULE: 'Recomeçar agendamento',
    SELECT_ANOTHER_TIME: 'Escolher outro horário',
    PACMAN_ACTIVE_SCHEDULE_MODAL: {
      TITLE: 'Já existe uma solicitação',
      YOU_ALREADY_HAVE_A_WAITING_SCHEDULE:
        'Sua solicitação de agendamento para esta especialidade está aguardando vaga.',
      CONTINUE_WITH_THIS_NEW_SCHEDULE_AND_CANCEL_THE_WAITING_SCHEDULE:
        'Deseja confirmar este novo agendamento no lugar da solicitação?',
      CONFIRM: 'Confirmar agendamento',
      CANCEL: 'Manter solicitação',
    },
    CONFIRM_TO_CONTINUE: 'Deseja continuar?',
    CHANGE_LOCATION_CONFIRMATION_TEXT: 'Ao alterar o local, você refaz as próximas etapas do agendamento.',
    CHANGE_BENEFICIARY_PLAN: 'Trocar plano e beneficiário',
    CONFIRM_BENEFICIARY_PLAN: 'Deseja trocar o plano ou o beneficiário?',
    SELECT_BENEFICIARY_PLAN: 'Ao trocar o plano ou o beneficiário, você refaz as próximas etapas do agendamento.',
    CHANGE_SPECIALTY: 'Alterar especialidade',
    CONFIRM_SPECIALTY: 'Deseja alterar a especialidade?',
    SELECT_SPECIALTY: 'Ao alterar a especialidade, você refaz as próximas etapas do agendamento.',
    CHANGE_EXAM: 'Alterar exame',
    CONFIRM_EXAM: 'Deseja alterar o exame?',
    SELECT_EXAM: 'Ao alterar o exame, você refaz as próximas etapas do agendamento.',
    CHANGE_UNIT: 'Alterar unidade',
    CONFIRM_UNIT: 'Deseja alterar a unidade?',
    SELECT_NEW_UNIT: 'Ao alterar a unidade, você escolhe novamente a data e o horário.',
    CANCEL_ACTION: 'Confirmar ação',
    DISCARD_SCHEDULE: 'Descartar agendamento',
    WANT_DISCARD_MEDICAL: 'Deseja sair sem agendar sua consulta?',
    WANT_DISCARD_TELE: 'Deseja sair sem agendar sua teleconsulta?',
    WANT_DISCARD_EXAM: 'Deseja sair sem agendar seu exame?',
    DISCARD_ODONTO_SCHEDULE: 'Deseja sair sem escolher o bairro?',
    CONFIRMATION: 'Confirmação',
    APPOINTMENT_SCHEDULED: 'Consulta agendada',
    APPOINTMENT_TELECONSULTATION: 'Teleconsulta agendada',
    EXAM_SCHEDULED: 'Exame agendado',
    APPOINTMENT_SCHEDULED_SUCCESSFULLY: 'Sua consulta foi agendada',
    TELECONSULTATION_SCHEDULED_SUCCESSFULLY: 'Sua teleconsulta foi agendada',
    EXAM_SCHEDULED_SUCCESSFULLY: 'Seu exame foi agendado',
    RESCHEDULE_CANCEL_APPOINTMENT: 'Para remarcar ou cancelar, acesse Meus agendamentos.',
    RESCHEDULE_CANCEL_EXAM: 'Para remarcar ou cancelar, acesse Meus agendamentos.',
    PRESENT_DOCUMENT_PHOTO_USER_CARD_RESCHEDULE_OR_CANCEL:
      'No dia da consulta, apresente um documento com foto e sua carteirinha. Para remarcar ou cancelar, acesse Meus agendamentos.',
  },
  SCHEDULE_SCRIPT: {
    SCHEDULING_SPECIALIST: 'Assistente de agendamento',
    ASSISTANT: 'Assistente',
    MEMBER: 'Você',
    FIRST_CONVERSATION: {
      HELLO: 'Olá, {{name}}.',
      MESSAGE: 'Responda a algumas perguntas para encontrarmos o melhor atendimento em {{specialty}} para você.',
    },
    UNABLE_TO_LOAD_INFORMATION: 'Não foi possível carregar as informações.',
    TRY_AGAIN_IN_A_FEW_MOMENTS: 'Tente novamente em alguns instantes.',
    TRY_AGAIN: 'Tentar novamente',
    FINAL_MESSAGE: {
      TELECONSULTATION: 'Certo. Vamos aos horários de teleconsulta de {{nameSpecialty}}.',
      SCHEDULE: 'Certo. Vamos agendar sua consulta de {{nameSpecialty}}.',
      CHAT: 'Certo. Vamos abrir o atendimento online para você.',
    },
    REPLACE_SCHEDULE: 'Substituir agendamento',
    REPLACE_THE_APPOINTMENT: 'Já existe uma consulta agendada nesta especialidade. Deseja substituí-la?',
    BACK_TO_INITIAL: 'Voltar ao início',
    WANT_TO_EXIT: 'Deseja sair?',
    DATA_ENTERED_SO_FAR_WILL_NOT_BE_SAVED: 'As respostas dadas até agora não serão salvas.',
  },
  SCHEDULE_SUMMARY_DRAWER: {
    USING_CURRENT_LOCATION: 'Sua localização atual',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    booking: typeof texts;
  }
}
