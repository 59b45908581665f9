import { registerTexts } from '@/core/translations';

const texts = {
  ACCESS_PERMISSION: {
    ACCESS_PERMISSION: 'Acesso da empresa',
    ACTIONS_INCLUDED_HOLDER: 'Com a sua permissão, a {{name}} compartilha seus dados com a sua empresa para:',
    ACTIONS_INCLUDED_DEPENDENT: 'Com a sua permissão, a {{name}} compartilha seus dados com a empresa do titular para:',
    SCHEDULING_RESCHEDULING_AND_CANCELING: 'Agendar, remarcar e cancelar consultas e exames',
    MANAGEMENT_OF_AUTHORIZATIONS: 'Cuidar das autorizações',
    REFUND_REQUEST_AND_TRACKING: 'Solicitar e acompanhar reembolsos',
    CHANGE_THIS_PERMISSION_IN_PROFILE: 'Você pode mudar essa escolha quando quiser, no seu perfil.',
    APPLIES_ONLY_TO_BENEFICIARIES_REGISTERED: 'Vale apenas para beneficiários cadastrados em planos empresariais.',
    READ_AND_AGREE: 'Li e concordo com o ',
    CONSENT_FORM: 'termo de consentimento',
    MANDATORY_FIELD: 'Marque esta opção para permitir o acesso.',
    AUTHORIZE_ACCESS: 'Permitir acesso',
    NOT_AUTHORIZE: 'Não permitir',
    CONSENT_TERM: 'Termo de consentimento',
    DESCRIPTION_CONSENT_FORM_DESCRIBES:
      'Este termo explica como seus dados pessoais são compartilhados com a empresa que contratou o seu plano, conforme a Lei Geral de Proteção de Dados (LGPD).',
    WHAT_PERSONAL_DATA_WILL_BE_SHARED: 'Quais dados pessoais são compartilhados',
    FULL_NAME_HOLDER: 'Nome completo do titular',
    FULL_NAME_DEPENDENT: 'Nome completo do dependente',
    CPF: 'CPF',
    DATE_OF_BIRTH: 'Data de nascimento',
    CARD_NUMBER: 'Número da carteirinha',
    DIGITAL_CARD: 'Carteirinha digital',
    PLAN_TYPE: 'Tipo de plano',
    PERMANENCE_LETTER: 'Carta de permanência',
    INCOME_TAX_STATEMENT: 'Demonstrativo de IR',
    COPARTICIPATION_STATEMENT: 'Extrato de coparticipação',
    MOBILE_PHONE: 'Celular',
    PROCEDURE_TYPE_DESCRIPTION: 'Tipo e descrição do procedimento',
    MEDICAL_GUIDE: 'Guia de autorização',
    CONSULTATION_HISTORY: 'Histórico de consultas',
    SPECIALTY: 'Especialidade',
    DOCTOR_NAME: 'Nome do médico',
    EMAIL: 'E-mail',
    PAYMENT_STATUS: 'Situação do pagamento',
    GENDER: 'Sexo',
    BENEFICIARY_CONDITION: 'Condição do beneficiário',
    RECEIPT: 'Recibo',
    INVOICE: 'Nota fiscal',
    PAYMENT_PROOF: 'Comprovante de pagamento',
    BANK_DETAILS: 'Dados bancários',
    WHAT_ARE_THE_PURPOSES_OF_PROCESSING: 'Para que os dados são usados',
    CLAUSE_TWO: 'Com os seus dados, a empresa que contratou o seu plano pode:',
    SCHEDULE_CANCEL_APPOINTMENT_IN_YOUR_OWN_NETWORK: 'Agendar ou cancelar consultas na rede própria',
    SCHEDULE_CANCEL_EXAM_IN_YOUR_OWN_NETWORK: 'Agendar ou cancelar exames na rede própria',
    REQUEST_GUIDE: 'Solicitar guias de autorização',
    EXTRACT_GUIDE_ALREADY_ISSUED: 'Obter guias de autorização já emitidas',
    REQUEST_TRACK_REFUND: 'Solicitar e acompanhar reembolsos',
    APPLIES_ONLY_TO_BENEFICIARIES_REGISTERED_TWO:
      'Este termo vale apenas para beneficiários cadastrados em planos empresariais.',
    SHARING: 'Compartilhamento',
    CLAUSE_THREE:
      'Os dados são compartilhados somente com a empresa que contratou o seu plano e apenas para os usos descritos neste termo.',
    DATA_STORAGE_AND_PROTECTION: 'Armazenamento e proteção dos dados',
    CLAUSE_FOUR:
      'Os dados são guardados com medidas de segurança, pelo tempo necessário para os usos deste termo e para cumprir a lei.',
    EXERCISE_OF_RIGHTS_AND_PRIVACY_POLICIES: 'Seus direitos e políticas de privacidade',
    CLAUSE_FIVE:
      'Você pode pedir acesso, correção ou exclusão dos seus dados e retirar o consentimento a qualquer momento, nos termos da LGPD.',
    TO_REVOKE_CONSENT: 'Para retirar o consentimento, desative o acesso da empresa no seu perfil ou use o ',
    PRIVACY_PORTAL: 'Portal de Privacidade',
    FAILURE_TO_SIGN_IMPLIES_NON_CONSENT:
      '. Se você não aceitar este termo, seus dados não serão compartilhados com a empresa.',
    WE_RECOMMEND_READING: 'Leia também o ',
    PRIVACY_NOTICE: 'Aviso de Privacidade',
    FOR_MORE_INFO: ' para saber mais sobre como cuidamos dos seus dados.',
  },
  ACCOUNT_OPTIONS: {
    MY_PROFILE: 'Meu perfil',
    FINGERPRINT_PERMISSION: 'Acessar com a senha do seu celular',
    CHANGE_PASSWORD_MODAL_ERROR: {
      TEXT: 'Não conseguimos enviar o código',
    },
    FINGERPRINT_MODAL_ADVICE: {
      TITLE: 'Desabilitar autenticação',
      TEXT: 'Desabilitar o acesso com a senha do celular?',
      DESCRIPTION: 'Você vai precisar digitar usuário e senha para entrar no aplicativo.',
      FAILED: 'O celular ainda guarda sua senha. Tente novamente.',
      DISABLE: 'Desabilitar',
    },
    FINGERPRINT_MODAL_SUCCESS_DISABLED: {
      TITLE: 'Autenticação desabilitada',
      TEXT: 'Agora você entra com usuário e senha',
      DESCRIPTION: 'Você pode habilitar o acesso com a senha do celular quando quiser.',
    },
    DISABLE_ACCESS_PERMISSION_MODAL: {
      CONFIRMATION: 'Confirmar ação',
      ARE_YOU_SURE_YOU_WANT: 'Retirar o acesso da empresa?',
      BY_PROCEEDING_HOLDER:
        'A sua empresa não poderá mais acessar seus dados para cuidar de agendamentos, autorizações e reembolsos.',
      BY_PROCEEDING_DEPENDENT:
        'A empresa do titular não poderá mais acessar seus dados para cuidar de agendamentos, autorizações e reembolsos.',
      DISABLE_AUTHORIZATION: 'Retirar acesso',
    },
  },
  LOGIN_AND_PRIVACY: {
    TITLE: 'Acesso e privacidade',
    CHANGE_PASSWORD: {
      TITLE: 'Alterar senha',
      DESCRIPTION: 'Você recebe um código e cria uma nova senha.',
    },
    FINGERPRINT: {
      TITLE: 'Acessar com a senha do seu celular',
      DESCRIPTION: 'Entre no aplicativo sem digitar usuário e senha.',
    },
    ACCESS_PERMISSION: {
      TITLE: 'Acesso da empresa',
    },
  },
  MY_PROFILE: {
    MY_PROFILE: 'Meu perfil',
    CHANGE_PLAN_BENEFICIARY: 'Trocar plano e beneficiário',
    HELP: 'Ajuda',
  },
  PROFILE_CHANGE_DATA: {
    CELLPHONE_LABEL: 'Novo celular',
    CELLPHONE_PLACEHOLDER: 'Digite o novo celular',
    EMAIL_LABEL: 'Novo e-mail',
    EMAIL_PLACEHOLDER: 'Digite o novo e-mail',
    SUBMIT_FORM_ERROR: 'Não conseguimos fazer a alteração. Tente novamente.',
    HAVE_TO_VALIDATE_CELLPHONE: 'O celular não foi alterado. Salve novamente e confirme o código.',
    HAVE_TO_VALIDATE_EMAIL: 'O e-mail não foi alterado. Salve novamente e confirme o código.',
    CHANGE_CELLPHONE: 'Alterar celular',
    CHANGE_EMAIL: 'Alterar e-mail',
    CELLPHONE_OF: 'Celular de {{person}}',
    EMAIL_OF: 'E-mail de {{person}}',
    SUBTITLE_CELLPHONE: 'Digite o código que enviamos para o celular',
    SUBTITLE_EMAIL: 'Digite o código que enviamos para o e-mail',
    SECURITY_CODE: 'Código de segurança',
    OTP_INCORRECT: 'Código inválido ou expirado. Confira o código ou peça um novo.',
    OTP_FAILED: 'Não conseguimos confirmar o código.',
    LOADING: 'Confirmando código...',
    RESEND: 'Reenviar código',
    RESEND_IN: 'Reenviar código em',
  },
  REGISTRATION_DATA: {
    TITLE: 'Dados de cadastro',
    UNREADABLE: 'Não conseguimos carregar.',
    PHONE: {
      TITLE: 'Celular',
      ERROR_MESSAGE: 'Cadastre um celular válido, com DDD.',
      SUCCESS_MESSAGE: 'Celular alterado com sucesso.',
    },
    EMAIL: {
      TITLE: 'E-mail',
      ERROR_MESSAGE: 'Cadastre um e-mail válido.',
      SUCCESS_MESSAGE: 'E-mail alterado com sucesso.',
    },
    ADDRESS: {
      TITLE: 'Endereço',
      WARNING_MESSAGE: 'Complete seu endereço.',
    },
    BANK: {
      TITLE: 'Dados bancários',
      NUMBERS: 'agência {{agency}}, conta {{account}}',
    },
    REFUND: {
      ERROR_MESSAGE: 'Cadastre uma conta para receber reembolsos.',
    },
  },
  REGISTRATION_DATA_MY_PROFILE: {
    CONTACT_INFOS: {
      PHONES: 'Celular',
      EMAIL: 'E-mail',
      WITHOUT_PHONE: 'Nenhum celular cadastrado',
      WITHOUT_EMAIL: 'Nenhum e-mail cadastrado',
      REGISTER: 'Cadastrar',
      KEEP_UPDATED: 'Mantenha seu e-mail atualizado para receber nossos avisos.',
      INFO_CHANGED: 'Alteração feita com sucesso.',
      ERROR_TITLE: 'Não conseguimos carregar o contato',
      ERROR_SUBTITLE: 'Tente novamente em alguns instantes.',
      TRY_AGAIN: 'Tentar novamente',
    },
    ADDRESS_INFOS: {
      TITLE: 'Endereço',
      CEP: 'CEP',
      STREET: 'Rua ou avenida',
      NUMBER: 'Número',
      DONT_HAVE_NUMBER: 'Sem número',
      COMPLEMENT: 'Complemento',
      NEIGHBORHOOD: 'Bairro',
      CITY: 'Cidade',
      UF: 'Estado',
      NONE: 'Nenhum endereço cadastrado',
    },
    LABELS: {
      CONTACT: {
        CELLPHONE: 'Celular',
        EMAIL: 'E-mail',
      },
      ADDRESS: {
        CANCELED_ALERT:
          'Seu contrato está cancelado. Mantenha seu endereço atualizado para receber nossas correspondências.',
      },
    },
    VALIDATIONS: {
      CONTACT: {
        REQUIRED: 'Este campo é obrigatório.',
        INVALID_PHONE: 'Digite um celular válido, com DDD.',
        INVALID_EMAIL: 'Digite um e-mail válido.',
      },
    },
    WARNINGS: {
      ADDRESS: {
        SUCCESS: {
          CONTENT: 'Endereço alterado com sucesso.',
        },
      },
    },
  },
  SETTINGS: {
    TITLE: 'Permissões do aplicativo',
    SUBTITLE: 'Escolha o que o aplicativo pode usar no seu celular.',
    PERMISSIONS_DESCRIPTION: 'Acesso permitido',
    PERMISSIONS: {
      LOCATION: {
        TITLE: 'Localização',
        ERROR: 'Permita para encontrar unidades perto de você.',
      },
      NOTIFICATIONS: {
        TITLE: 'Notificações',
        ERROR: 'Permita para receber avisos dos seus agendamentos.',
      },
      CALENDAR: {
        TITLE: 'Agenda',
        ERROR: 'Permita para salvar seus agendamentos na agenda.',
      },
      PHOTOS_AND_VIDEOS: {
        TITLE: 'Câmera (fotos e vídeos)',
        ERROR: 'Permita para fotografar e enviar documentos.',
      },
    },
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    profile: typeof texts;
  }
}
