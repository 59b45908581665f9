// Texts that several features show, grouped by what they are about.
export const SHARED = {
  ACCESS_PERMISSION: {
    UNABLE_TO_PROCEED: 'Não conseguimos salvar sua escolha',
    ERROR_OCCURED_WHILE_PROCESSING: 'Tente novamente em alguns instantes.',
  },
  ACCOUNT_OPTIONS: {
    SOCIAL_NAME: 'Sobre o nome social',
    SOCIAL_NAME_INFO:
      'Quando há um nome social no cadastro, é ele que aparece aqui. Em caso de dúvida, fale com o nosso atendimento.',
    NO_RIGHT_ALERT:
      'Você é titular do contrato, mas não tem cobertura neste plano. Por isso, alguns serviços não aparecem.',
    RH_PERMISSION_HOLDER: 'Permitir que a sua empresa acesse seus dados.',
    RH_PERMISSION_DEPENDENT: 'Permitir que a empresa do titular acesse seus dados.',
    CHANGE_PASSWORD: 'Alterar senha',
    SIGN_OUT: 'Sair da conta',
    SURE_SIGN_OUT: 'Deseja realmente sair?',
  },
  ADDITIONAL_COVERAGES: {
    TITLE: 'Coberturas adicionais',
  },
  AUTHORIZATION_AND_SOLICITATIONS: {
    CONTACT_INFO: 'Informações de contato',
  },
  CREDENTIALS: {
    UNKNOWN_MEMBER: 'Dados de usuário e/ou carteirinha incorretos.',
    PASSWORD_NOT_CREATED: 'Houve um problema na criação da sua nova senha. Por favor tente novamente',
    PASSWORD_UNCONFIRMED: 'Não recebemos a confirmação. Antes de tentar de novo, veja se a nova senha já funciona.',
  },
  DENTAL_GUIDE: {
    ALL_NEIGHBORHOODS: 'Todos os bairros',
  },
  DISPLAY: {
    COPY: 'Copiar',
  },
  DOTARE: {
    WELCOME_DRAWER: {
      GOT_IT: 'Entendi',
      NEED_HELP: 'Preciso de ajuda',
    },
  },
  EMAIL_CONFIRM: {
    HEADER_TITLE: 'E-mail de contato',
    SELECT_CONFIRM_EMAIL: 'Escolha um e-mail',
    EMAIL_TO_CONTACT: 'E-mail de contato',
    WANT_DISCARD_CHANGES: 'Deseja descartar as alterações?',
    EMAIL_CHANGES_NOT_SAVED: 'Se você sair agora, o e-mail de contato não será alterado.',
  },
  EMBED: {
    ERROR_OCCURRED_LOADING_THE: 'Não conseguimos abrir a página',
    NOT_POSSIBLE_ACCESS_THE: 'No momento, não é possível acessar a página',
  },
  HELP: {
    HELP_TEXT: 'Ajuda',
    TEA_FIRST_CONSULT: 'TEA - 1ª consulta',
    SEND_MESSAGE: 'Envie uma mensagem',
  },
  LOCATIONS: {
    NO_UNITS_NEAR_YOU: 'Não encontramos unidades próximas a você',
    SELECT_CITY: 'Selecione a cidade',
    ALTER_CITY: 'Alterar cidade',
    SEARCH_STATE: 'Buscar estado',
    SEARCH_CITY: 'Buscar cidade',
    STATE_NOT_FOUND_DESIRED: 'Não encontrei o estado',
    CITY_NOT_FOUND_DESIRED: 'Não encontrei a cidade',
    LOADING_ERROR: 'Não conseguimos carregar',
    STATES: 'os estados',
    CITIES: 'as cidades',
    CLEAR_SEARCH: 'Limpar busca',
    NOT_FIND_UF: 'Não encontrou o estado?',
    NOT_FIND_CITY: 'Não encontrou a cidade?',
  },
  LOGIN: {
    ACCEPT_TERMS_USE_CONDITIONS: 'Ao continuar, você está de acordo com nossos',
    TERMS_USE_CONDITIONS: 'Termos e Condições de Uso',
    PRIVACY_POLICY: 'Política de Privacidade',
  },
  MY_FINANCIAL: {
    SELECT_MONTH_AND_YEAR: 'Selecione o mês e o ano',
  },
  MY_HOSPITALIZATION: {
    TITLE: 'Minha internação',
    ACTIVE_HOSPITALIZATION_BANNER: {
      TITLE: 'Internação em andamento',
      SUBTITLE: 'Acompanhe exames, prescrições e visitas médicas.',
      BUTTON: 'Acompanhar',
    },
  },
  MY_SCHEDULE: {
    NO_LONGER_BOOKED: 'Este agendamento não está mais marcado',
    SAVED_IN_CALENDAR: 'Salvo na agenda do celular',
    NO_LONGER_BOOKED_WHY: 'Ele foi remarcado ou cancelado. Confira em Meus agendamentos.',
    TELECONSULTATION_RELEASED: 'Sua teleconsulta está liberada. Você já pode entrar.',
    PRESENT_DOCUMENT_PHOTO_USER_CARD: 'No dia da consulta, apresente um documento com foto e sua carteirinha.',
  },
  NOTICES: {
    MODAL: {
      DESCRIPTION: 'Por favor, tente novamente em alguns instantes.',
    },
  },
  PHONE_CONFIRM: {
    CUSTOM_HEADER: 'Alterar celular',
    HEADER_TITLE: 'Celular de contato',
    SELECT_CONFIRM_PHONE: 'Escolha um celular',
    INFORM_ANOTHER_NUMBER: 'Informar outro número',
    PHONE_TO_CONTACT: 'Celular de contato',
    CONFIRM_PHONE: 'Confirmar celular',
    WANT_DISCARD_CHANGES: 'Deseja descartar as alterações?',
  },
  PROCEDURE_EMPTY_STATE: {
    CONSULT_GUIDE: 'Buscar no guia médico',
  },
  PUSH: {
    CHANNEL: 'Avisos do plano',
  },
  RATE_APP: {
    YOUR_OPINION: {
      APP: 'O que você acha do aplicativo?',
    },
  },
  REGISTRATION_DATA_MY_PROFILE: {
    BANK_INFOS: {
      TITLE: 'Dados bancários',
    },
    LABELS: {
      ADDRESS: {
        ALERT: 'Mantenha seu endereço atualizado para receber nossas correspondências.',
        CEP: 'CEP',
        TYPE_NUMBERS: 'Digite os 8 números do CEP.',
        HELP: 'Com o CEP, preenchemos o endereço para você. Se não souber o seu, consulte o site dos Correios.',
        ADDRESS_NOT_FOUND: 'Não encontramos o endereço deste CEP. Preencha os campos abaixo.',
        ERROR_CEP_SEARCH: 'Não conseguimos buscar o CEP. Preencha os campos abaixo.',
        STREET: 'Rua ou avenida',
        STREET_EXAMPLE: 'Exemplo: Rua das Flores',
        STREET_EXAMPLE_ERROR: 'Informe a rua ou avenida.',
        NUMBER: 'Número',
        DONT_HAVE_NUMBER: 'Sem número',
        COMPLEMENT: 'Complemento',
        COMPLEMENT_EXAMPLE: 'Exemplo: apartamento 12, bloco B',
        NEIGHBORHOOD: 'Bairro',
        NEIGHBORHOOD_ERROR: 'Informe o bairro.',
        CITY: 'Cidade',
        CITY_ERROR: 'Informe a cidade.',
        UF: 'Estado',
        TYPE_STATE: 'Digite a sigla do estado.',
      },
    },
    VALIDATIONS: {
      ADDRESS: {
        INVALID_CEP: 'CEP inválido. Confira os números.',
        NUMBER_REQUIRED: 'Informe o número ou marque “Sem número”.',
        ONLY_NUMBER: 'Digite só o número. O resto vai no complemento.',
      },
      BANK: {
        REQUIRED_BANK: 'Informe o CEP.',
      },
    },
    BUTTONS: {
      CANCEL: 'Cancelar',
      SAVE: 'Salvar',
    },
    MODAL: {
      FLOW_ABANDONMENT_CONFIRMATION_MODAL: {
        TEXT: 'Sair sem salvar?',
        DESCRIPTION: 'As alterações que você fez serão perdidas.',
      },
    },
  },
  REIMBURSEMENT: {
    BANK_INFOS: {
      TITLE: 'Dados bancários',
    },
    COMPLEMENTARY_DOCUMENTS: {
      SEND_DOCUMENTS: 'Enviar documentos',
    },
  },
  RESEND_VERIFICATION_CODE: {
    RESEND: 'Reenviar',
    TRY_AGAIN: 'Não conseguimos reenviar o código. Tente novamente.',
  },
  SCHEDULE: {
    LOCATION_SELECT: {
      SELECT_OPTION: 'Selecione uma opção',
      NEAR_ME: 'Próximo a mim',
      MANUAL: 'Escolher local',
      SEARCHING_YOUR_LOCATION: 'Buscando sua localização...',
      FAVORITE_LOCATIONS: 'Locais favoritos',
    },
    STAGE: 'Etapa',
    NOTICE: 'Aviso',
    SCHEDULE_EXAM: 'Agendar exame',
    SCHEDULE_TELECONSULTATION: 'Agendar teleconsulta',
    SCHEDULE_ODONTO: 'Agendar dentista',
    SELECT_PLAN_BENEFICIARY: 'Selecione o plano e o beneficiário',
    ACCESS_PASSWORD: 'Senha de acesso',
    TO_ACCESS_THE_FEATURE_TYPE_THE_PASSWORD: 'Digite a senha de acesso da sua empresa para continuar',
    NOT_HAVE_PASSWORD: 'Não tem a senha?',
    VALIDATE_PASSWORD: 'Validar senha',
    AUTHORIZATION_REQUIRED: 'Autorização necessária',
    AUTHORIZATION_REQUIRED_TO_SCHEDULE: 'Este serviço precisa da autorização da sua empresa',
    CHAT_ATTENDANT: 'Falar com atendimento online',
    LOCATION_NOT_AVAILABLE: 'Sem acesso à sua localização. Escolha o local para continuar.',
    CONSULT_MEDICAL_GUIDE_EMPTY_STATE_MESSAGE: 'Consulte o guia médico para ver outras opções de atendimento.',
    CONSULT_ODONTO_GUIDE_EMPTY_STATE_MESSAGE: 'Consulte o guia odonto para ver outras opções de atendimento.',
    CONSULT_MEDICAL_GUIDE_PROVIDERS_TEXT_MAX_RADIUS: 'Fale com o atendimento online para ver outras opções.',
    CHANGE_LOCATION_BUTTON: 'Alterar local',
    SELECT_NEIGHBORHOOD: 'Bairro de atendimento',
    SEARCH_NEIGHBORHOOD: 'Buscar bairro',
    NEIGHBORHOOD_SELECT: 'Todos os bairros já vêm marcados. Para ver só alguns, desmarque “Todos” primeiro.',
    DIND_FIND_NEIGHBORHOOD: 'Não encontrei o bairro',
    DESIRED_NEIGHBORHOOD_NOT_FOUND: 'Não encontrei o bairro',
    NEIGHBORHOOD_NOT_FOUND: 'Não encontrou o bairro?',
    EMPTY_NEIGHBORHOOD_DESCRIPTION:
      'Não há bairros com atendimento disponível neste local. Altere o local para ver outras opções.',
    VIDEO_CALL_SERVICE: 'Atendimento por vídeo',
    RADIUS_DRAWER: {
      SUBTITLE: {
        FROM_YOUR_LOCATION: 'A partir da localização em <1>{{city}}</1>',
        FOR_CITY: 'A partir da região central de <1>{{city}}</1>',
        FOR_ZONE: 'A partir do bairro <1>{{neighborhood}}</1>',
        MAX_YOUR_LOCATION: 'Você já busca na maior distância a partir da <1>sua localização</1>',
        MAX_CITY: 'Você já busca na maior distância a partir da região central de <1>{{city}}</1>',
        MAX_ZONE: 'Você já busca na maior distância a partir do bairro <1>{{neighborhood}}</1>',
      },
      SELECT_NEIGHBORHOOD: 'Selecione um bairro',
    },
    CHOOSE_PHONE: 'Escolha um telefone',
    ATTENDENCE_WARNING_DESCRIPTION: 'Ao ligar, tenha em mãos sua carteirinha e um documento com foto.',
    CAPITAL_AND_METROPOLITAN_REGION: 'Capital e regiões metropolitanas',
    OTHER_LOCALITIES: 'Demais regiões',
    DATE_AND_PREFESSIONAL: 'Data e profissional',
  },
  SEND_VERIFICATION_CODE: {
    PHONE_NUMBER_PLACEHOLDER: 'Digite seu celular',
  },
  START: {
    MY_HOSPITALIZATION: 'Minha internação',
    YOU_HAVE_AN_ACTIVE_HOSPITALIZATION: 'Há uma internação em andamento',
    ACCESS_THE_SERVICES_AVAILABLE: 'Veja os serviços disponíveis durante a internação.',
    ERROR_FINISH_REQUEST: 'Não conseguimos abrir esta página',
    AN_ERROR_OCCURRED_PATCH_REQUEST: 'Por favor, tente novamente em alguns instantes.',
    TRY_AGAIN: 'Tentar novamente',
    KNOW_MORE: 'Saber mais',
  },
  SUSPENDED_CONTRACT: {
    TITLE: 'Seu plano está suspenso',
  },
  TOKEN: {
    TOKEN: 'Token',
    BENEFICIARY_AND_PLAN: 'Beneficiário e plano',
  },
  USER_CARD: {
    USER_CARD: 'Carteirinha',
    CONTRACT_CANCELED_IN: 'Contrato cancelado em <1>{{cancellationDate}}</1>',
    CONTRACT_CANCELED: 'Contrato cancelado',
  },
  VERIFICATION_CODE: {
    SECURITY_CODE: 'Código de segurança',
    CODE_INCORRECT: 'Código de segurança inválido',
    CODE_EXPIRED: 'Código de segurança expirado',
  },
  WALKTHROUGH_ACTIVE_LOCATION: {
    TITLE: 'Ative sua localização',
    DESCRIPTION: 'Para encontrar unidades próximas a você, siga estes passos:',
    ANDROID: {
      STEP_ONE: 'Toque em <1>Ir para Ajustes</1>, aqui embaixo.',
      STEP_TWO: 'Toque em <1>Permissões</1> e depois em <1>Localização</1>.',
      STEP_THREE: 'Escolha <1>Permitir durante o uso do app</1>.',
      STEP_FOUR: 'Volte ao aplicativo e toque em <1>Próximo a mim</1>.',
    },
    IOS: {
      STEP_ONE: 'Toque em <1>Ir para Ajustes</1>, aqui embaixo.',
    },
    GO_TO_INFO: 'Ir para Ajustes',
    SELECT_MANUAL: 'Selecionar manualmente',
  },
  WEB_PAGE: {
    DOWNLOADING: 'Baixando o arquivo',
  },
  WITHOUT_CONNECTION: {
    TITLE: 'Sem internet',
    HEADING: 'Ops! Parece que você não está conectado na internet',
    TEXT: 'Conecte-se a uma rede Wi-Fi ou à internet do celular para acessar o aplicativo.',
  },
};
