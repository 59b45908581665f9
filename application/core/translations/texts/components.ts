export const COMPONENTS = {
  CAROUSEL_V2: {
    NEXT: 'Próxima',
    PREVIOUS: 'Anterior',
  },
  TREVANSE_BANNER: {
    RECOMMEND_OUR_PLAN: 'Indique nosso plano de saúde e ganhe um bônus em dinheiro',
    ITS_QUICK: 'É fácil, rápido e totalmente online.',
    REFER_AND_EARN: 'Indique nosso plano de saúde e ganhe dinheiro',
  },
  RATE_IN_STORE_MODAL: {
    KEEP_RATING_US: 'Continue nos avaliando',
    AFTER: 'Depois',
    GO_TO_STORE: 'Avaliar na loja',
    RATE_US_IN_STORES: 'Nos avalie nas lojas',
    SHARE_YOUR_SATISFACTION:
      'Compartilhe sua satisfação com o novo aplicativo nas lojas. Isso nos ajudará a continuar melhorando sua experiência de atendimento.',
  },
  WRONG_EMAIL_MODAL_WARNING: {
    TO_PROCEED: 'Para prosseguir é necessário completar o seu perfil',
    THE_REGISTERED_EMAIL:
      'O <1>seu e-mail</1> está cadastrado em um <1>formato inválido.</1>\nPor favor, atualize o seu perfil e depois retorne para prosseguir com a solicitação.',
    THE_REGISTERED_PHONE:
      'O <1>seu celular</1> está cadastrado em um <1>formato inválido.</1>\nPor favor, atualize e retorne para prosseguir com a solicitação.',
    BOTH_INFOS_REGISTERED_WRONG:
      'As <1>informações de contato</1> devem ser cadastradas no seu perfil.\nPor favor, atualize e retorne para prosseguir com a solicitação.',
    GO_TO_PROFILE: 'Ir para o meu perfil',
    GO_TO_INITIAL_SCREEN: 'Voltar para a tela inicial',
  },
  CANT_EDIT_DATA_MODAL: {
    TITLE: 'O beneficiário selecionado não possui informações de contato',
    DESCRIPTION:
      'Para editar as <1>informações de contato</1> é necessário acessar o <1>meu perfil</1> com as credenciais do beneficiário selecionado.',
    SIGN_OUT: 'Sair da conta',
    GO_BACK: 'Voltar para a tela inicial',
  },
  PROFILE_REQUIRED_MODAL: {
    TITLE: 'Para prosseguir é necessário completar o perfil',
    DESCRIPTION:
      'As <1>informações de contato</1> devem ser cadastradas no seu perfil.\nPor favor, atualize o seu perfil e depois retorne para prosseguir com a solicitação.',
    SIGN_OUT: 'Sair da conta',
    GO_TO_HOME: 'Voltar para a tela inicial',
    GO_TO_PROFILE: 'Ir para o meu perfil',
  },
  USER_CHIP: {
    USER: 'Usuário',
    PLAN: 'Plano',
  },
  MANUAL_ALERT: {
    REGISTRATION_STEP_BY_STEP: 'Para criar uma conta, é preciso ser um cliente.',
  },
  FEEDBACK_REQUEST_ERROR: {
    TITLE: 'Não foi possível carregar as informações',
    DESCRIPTION: 'Por favor, tente novamente em alguns instantes',
    BUTTON: 'Tentar novamente',
  },
  EXPIRED_TOKEN_MODAL: {
    EXPIRED_ACCESS: 'Acesso expirado',
    APP_ACCESS_EXPIRED: 'Seu acesso ao aplicativo expirou',
    LOG_IN_AGAIN: 'Para continuar utilizando o aplicativo, realize o login novamente.',
  },
  SELECT_YEAR_MODAL: {
    SELECT_BASE_YEAR: 'Selecione o ano base',
  },
  PORTAL_ALERT: {
    ACCESS_PORTAL: 'Acessar portal',
  },
  GUIDE_FLOW: {
    NO_UNITS_FOUNDED: 'Nenhuma unidade encontrada',
    EMPTY_CREDENTIAL_PROVIDER: 'Nenhuma unidade credenciada encontrada na área selecionada.',
    CHANGE_LOCATION: 'Alterar local de atendimento',
    FILTER_OR_SORT: 'Filtrar/ordenar',
    ALPHABETICAL_ORDER_A_Z: 'Crescente A - Z',
    ALPHABETICAL_ORDER_Z_A: 'Decrescente Z - A',
    NAME_OR_COMPANY_NAME: 'Nome/Razão Social',
    FICTITIUS_NAME: 'Nome fantasia',
    WEBSITE: 'Website',
    CRM_OR_CNES: 'CRM/CNES',
    CRO_OR_CNES: 'CRO/CNES',
    CNPJ: 'CNPJ',
    CPF: 'CPF',
    TYPES_SERVICES: 'Tipos de serviços',
    TYPES_ATTENDANCE: 'Tipos de atendimento',
    HOSPITALIZATION: 'Internação',
    MATERNITY: 'Maternidade',
    SPECIALTIES: 'Especialidades',
    CALL_SCHEDULE_APPOINTMENT: 'Ligue para agendar uma consulta:',
    NUMBER_COPIED_SUCCESSFULLY: 'Número copiado com sucesso',
    NO_RESULTS_FOR_SELECTED_CITY: 'Ops!\nNão existem resultados para a\ncidade selecionada',
    SELECT_ANOTHER_CITY: 'Selecione outra cidade de\natendimento e tente novamente.',
    CHOOSE_TYPE_SERVICE: 'Tipo de serviço',
    CHOOSE_TYPE_SERVICE_DENTAL_GUIDE: 'Escolha o tipo de serviço',
    ENTER_CALL_CENTER_NAME: 'Digite o nome da unidade de atendimento',
    CALL_CENTER_NAME_OPTIONAL: 'Nome da unidade de atendimento (opcional)',
    SELECT_NEIGHBORHOOD: 'Selecione um bairro',
    SELECT_THE_NEIGHBORHOOD: 'Selecione o bairro',
    NEIGHBORHOOD: 'Bairro',
    SELECT_SPECIALTY: 'Selecione uma especialidade',
    CHOOSE_SPECIALTY: 'Escolha uma especialidade',
    ENABLE_PHONES: 'telefones disponíveis',
    ANY_INFORMATION_AVAIABLE: 'Nenhuma informação disponível',
    ANY_PHONE_AVAIABLE: 'Nenhum telefone disponível',
    ACCORDION_OPENING_HOURS: {
      OPENING_HOURS: 'Horários de atendimento',
      CLOSED: 'Fechado',
    },
  },
  GUIDE_CANCEL_MODAL: {
    DISCARD_SEARCH: 'Descartar a busca',
    PROCEED_AND_DISCARD_SEARCH:
      'Deseja prosseguir e descartar a busca no {{guide}}? Os dados informados até o momento não serão salvos.',
  },
  RN_MODAL: {
    QUALIFICATIONS: 'Qualificações',
    LEGEND_RN_510: 'Legenda das qualificações da RN 510 da ANS',
    ACCREDITATION_PROGRAM: 'Programa de Acreditação-A',
    PROFESSIONAL_WITH_RESIDENCE: 'Profissional com Residência',
    CERTIFICATION_MANAGEMENT_ENTITIES: 'Certificação de Entidades Gestoras de outros Programas de Qualidade',
    COMMUNICATION_ADVERSE_EVENTS: 'Comunicação de eventos adversos',
    SPECIALIST_TITLE: 'Título de Especialista',
    CERTIFICATE_ISO_9001: 'Certificação ISO 9001-I',
    PROFESSIONAL_WITH_SPECIALIZATION: 'Profissional com especialização',
    QUALITY_MONITORED: 'Qualidade monitorada',
    PROFESSIONAL_PHD_OR_POSTGRADUATE: 'Profissional com Doutorado/Pós Doutorado',
    PROFESSIONAL_MASTER: 'Profissional com Mestrado',
    CERTIFICATE_QUALIFICATION_ONE: 'Certificação ONA Acreditado',
    CERTIFICATE_QUALIFICATION_TWO: 'Certificação ONA Acreditado Pleno',
    CERTIFICATE_QUALIFICATION_THREE: 'Certificação ONA Acreditado com Excelência',
  },
  FILTER_DRAWER: {
    MODALITY: 'Modalidade',
  },
  UNEXPECTED_ERROR_MODAL: {
    UNEXPECTED_ERROR: 'Aviso',
    UNEXPECTED_ERROR_OCCURRED: 'Não foi possível prosseguir com a solicitação',
    WORKING_SOLVE_ERROR: 'Um erro ocorreu no processamento. Por favor, tente novamente em alguns instantes.',
    TRY_AGAIN: 'Tentar novamente',
    GO_TO_INITIAL: 'Voltar para tela inicial',
  },
  RATE_APP_MODAL: {
    SUBMITTING: 'Enviando avaliação...',
    SUBMIT_SUCCESS: 'Avaliação enviada com sucesso',
    THANK_REVIEW:
      'Agradecemos a sua avaliação. Ela será muito importante para nós melhorarmos o aplicativo cada vez mais',
    SUBMIT_REVIEW_ERROR: 'Ocorreu um erro ao enviar a avaliação',
    ENJOYING_APP: 'Você está gostando do aplicativo',
    OPTIONAL: 'Opcional',
    HELP_US:
      'Nos ajude a tornar o aplicativo cada vez melhor. Deixe sua opinião, ela pode ser uma crítica ou um elogio.',
    WHAT_LIKE: 'O que você está gostando',
    WHAT_DONT_LIKE: 'O que você não está gostando',
    LIKING: 'Estou gostando',
    NOT_LIKING: 'Não estou gostando',
  },
  TERMS_MODAL: {
    TERMS_AND_CONDITIONS_USE: 'Termos e condições de uso',
    TYPE_INFORMATION_GET: 'Que tipo de informações obtemos:',
    TYPE_INFORMATION_GET_TEXT:
      'As informações solicitadas aos usuários restringem-se apenas as necessárias à manutenção e ao aprimoramento dos serviços prestados, tais como: nome, e-mail, celular, número da carteira do plano. Elas são utilizadas com o objetivo de personalizar os conteúdos de acordo com o perfil do internauta e suas necessidades,facilitando o acesso aos serviços de seu interesse. Todas as informações são fornecidas voluntariamente pelo usuário e são coletadas em diferentes áreas sob a forma de: cadastro de identificação de acesso ao portal, e-mails e formulários.',
    HOW_INFORMATION_USED:
      'Como são utilizadas as informações obtidas e com quem as suas informações podem ser compartilhadas:',
    HOW_INFORMATION_USED_TEXT:
      'As informações fornecidas são enviadas apenas às empresas. Não fornecemos dados pessoais dos internautas a parceiros, patrocinadores, anunciantes dentre outros.',
    COOKIES: 'Os "cookies" e a sua utilidade:',
    COOKIES_TEXT:
      '"Cookies" são pequenos arquivos de texto que são salvos no computador do usuário, através do navegador, quando ele visita um site. Esses arquivos contêm informações que servem para identificar o visitante, seja para personalizar a página de acordo com o perfil ou para facilitar o transporte de dados entre as páginas de um mesmo site. A Empresa não utiliza cookies em seu site.',
    SECURITY_POLICY: 'Política de segurança:',
    SECURITY_POLICY_TEXT:
      'A Empresa utiliza ferramentas de última geração para assegurar a privacidade das informações pessoais fornecidas pelo cliente. Essa tecnologia é capaz de proteger os dados fornecidos, evitando a perda, o uso indevido, as possíveis alterações e o acesso não autorizado. A Empresa reserva-se o direito de alterar essas definições sem aviso prévio.',
  },
  ENABLE_FINGERPRINT_MODAL: {
    TITLE: 'Habilitar autenticação',
    TEXT: 'Acesse o aplicativo com a autenticação via senha do seu celular',
    DESCRIPTION:
      'Ao habilitar, não será mais necessário utilizar usuário e senha. Você poderá acessar o aplicativo usando apenas a autenticação via senha do seu celular. Você pode desativar essa opção a qualquer momento.',
    DENY: 'Agora não',
  },
  SERVICE_OUT_MODAL: {
    TITLE: 'Serviço com instabilidade',
    DESCRIPTION: ' Nosso serviço de localização está passando por instabilidades, por favor tente novamente.',
  },
  SCHEDULE_DETAIL: {
    DATE_TIME: 'Data e horário',
    MORE_INFORMATION: 'Mais informações',
    PROTECTION_TIPS: 'Você precisará ir a uma unidade. Queremos dar algumas dicas de proteção:',
    AVOID_COMPANION: 'Evite levar acompanhante',
    MINIMUM_DISTANCE: 'Mantenha uma distância mínima de 1,5 metro de outras pessoas',
    USE_MASK_ALCOHOL: 'Não esqueça do uso de máscaras e álcool em gel',
    SCHEDULING_PROTOCOL: 'Protocolo de agendamento',
    UNDERSTAND_AGREE: 'Entendi e concordo',
    PROTOCOL_NUMBER: 'Número do protocolo',
  },
  CALENDAR_MODAL: {
    SELECT_DATE: 'Selecionar data',
    MAKE_APPOINTMENTS_AFTER_GRACE_PERIOD: 'Você só pode marcar consultas em datas posteriores ao período de carência',
    DIFFICULTY_FIND_DATE: 'Dificuldade em encontrar uma data?',
    SEE_CLOSEST_DATES_AVAILABLE: 'Ver datas mais próximas disponíveis',
  },
  LOCATION_MODAL: {
    NOT_NOW: 'Agora não',
    GO_SETTINGS: 'Ir para Ajustes',
    ALLOW_AUTOMATICALLY_SELECT_REGION:
      'Ative suas configurações de localização para selecionar automaticamente sua cidade de atendimento. ',
    TAP_PERMISSIONS: 'Selecione “Permissões” e depois “Localização”.',
    SELECT_LOCATION: 'Selecione “Localização”.',
    ONLY_USE_APP: 'Escolha “Sempre” ou “Durante o uso do app”.',
    ALWAYS_WHILE_USING: 'Escolha “Perguntar sempre” ou “Permitir durante o uso do app”.',
  },
  LOCATION_INFO_MODAL: {
    AUTOMATIC_LOCATION: 'Localização automática',
    LOCATION_PERMISSION: 'Permitir localização',
    MANUAL_SELECTION: 'Selecionar manualmente',
    INSTRUCTION_TITLE: 'Toque em "Sempre" ou "Durante o uso" na próxima tela',
    INSTRUCTION_DESCRIPTION:
      'A informação de localização é utilizada para selecionar automaticamente a região padrão para utilizar os serviços do app. Você  pode alterar sempre que necessário ou selecionar manualmente.',
  },
  FEEDBACK: {
    FEEDBACK: 'Feedback',
  },
  DROP_DOWN: {
    PRODUCT_INFO: 'Informações sobre o seu produto',
    ANS_NUMBER: 'Número do produto (ANS)',
    PLAN_SITUATION: 'Situação do plano',
    CLASSIFICATION: 'Classificação',
    ACTIVE: 'ATIVO',
  },
  SCHEDULE_HISTORY: {
    DOCTORS_PRESCRIPTION: {
      TITLE: 'Prescrição médica',
      PRESCRIPTION_DETAILS: 'Detalhes da prescrição',
      PRESCRIPTION_NOT_ADDED: 'Nenhuma prescrição adicionada.',
    },
    STATUS: {
      FINISH: 'Resultado liberado',
      CONSULTED: {
        HEALTH: 'Consulta presencial realizada',
        URGENCY: 'Pronto atendimento digital',
        TELECONSULTATION: 'Teleconsulta eletiva realizada',
        SURGERY: 'Cirurgia realizada',
      },
      WAITING: 'Aguardando liberação',
      PARTIAL: 'Liberado parcialmente',
    },
  },
  CHOOSE_ATTACHMENT_TYPE_BOTTOM_DRAWER: {
    DOCUMENTS: 'Documentos',
    TAKE_PICTURE: 'Tirar uma foto',
    SEND_PHOTO: 'Enviar foto',
  },
  CALENDAR: {
    INITIAL_DATE: 'Data inicial',
    FINAL_DATE: 'Data final',
    OPTIONAL: 'opcional',
  },
  UNDERAGE_MODAL: {
    REFUND: {
      TITLE: 'Regularize os dados bancários para reembolso',
      DESCRIPTION: 'Solicite o cadastro do responsável financeiro do seu plano para receber os seus reembolsos.',
      VIEW_SERVICE_CHANNELS_BUTTON: 'Ver canais de atendimento',
    },
    MY_PROFILE: {
      TITLE: 'Regularize os dados bancários\npara reembolso',
      DESCRIPTION: 'Solicite o cadastro do responsável\nfinanceiro via telefone ou\npresencialmente.',
      TRIGGER_BUTTON: 'Ver Agências de Atendimento',
    },
    ATTENDANCE_AGENCY: 'Agências de Atendimento',
    AGENCY_SAO_PAULO:
      '<1>Agência - São Paulo</1>\n{{street}}\n{{complement}}\n{{district}}\nSegunda a sexta, das 9h às 17h',
    AGENCY_JUNDIAI: '<1>Agência - Jundiaí</1>\n{{street}}\n{{district}}\nSegunda a sexta, das 9h às 17h',
    BUTTON: 'Entendi',
    INFOS: {
      PHONES: 'Telefones',
      ADDRESS: 'Endereços',
      CAPITAL: 'São Paulo Capital',
      OTHER_REGIONS: 'Demais regiões',
    },
  },
};
