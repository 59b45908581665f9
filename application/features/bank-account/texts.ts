import { registerTexts } from '@/core/translations';

const texts = {
  REGISTRATION_DATA_MY_PROFILE: {
    BANK_INFOS: {
      BANK_UPDATED: 'Dados bancários salvos com sucesso.',
      ERROR_UPDATE_INFO: 'Não conseguimos salvar seus dados bancários. Tente novamente.',
      UNCONFIRMED: 'Não recebemos a confirmação. Tente novamente.',
    },
    LABELS: {
      BANK: {
        NAME: 'Banco',
        AGENCY: 'Agência',
        ACCOUNT: 'Conta',
        DIGIT: 'Dígito',
      },
    },
    FORM: {
      BANK: {
        SELECT_PLACEHOLDER: 'Buscar banco',
      },
    },
    VALIDATIONS: {
      COMMON: {
        FIELD_REQUIRED: 'Este campo é obrigatório.',
      },
      BANK: {
        INVALID_AGENCY: 'Informe a agência, sem o dígito.',
        INVALID_ACCOUNT: 'Informe a conta, sem o dígito.',
        INVALID_DIGIT: 'O dígito tem no máximo 2 números.',
      },
    },
    MODAL: {
      BANK_CONFIRMATION_MODAL: {
        TEXT: 'Confira seus dados bancários',
        DESCRIPTION: 'Vamos depositar seus reembolsos nesta conta.',
        INFO: 'Agência: <1>{{agency}}</1>\nConta: <2>{{account}}</2>',
      },
    },
  },
  REIMBURSEMENT: {
    HOLDER_DATA_INFOS: {
      EDIT_BANK_DATA: 'Quer cadastrar ou mudar sua conta?',
    },
    EXPANDED_TITLE: 'Confira seus dados',
    ALERT_REVIEW_DATA: {
      RETRACT_TEXT: 'O reembolso é pago na <1>conta cadastrada no seu perfil</1>.',
      EXPANDED_TEXT:
        'O reembolso é pago na <1>conta cadastrada no seu perfil</1>. Ela deve estar em nome do titular do plano.\n\nConfira o banco, a agência e a conta, com os dígitos. Dados incorretos podem atrasar o pagamento.',
    },
    READ_MORE: 'Ler mais',
    READ_LESS: 'Ler menos',
    BANK_INFOS: {
      BANK: 'Banco',
      AGENCY: 'Agência',
      AGENCY_WITHOUT_DIGIT: 'Agência (sem dígito)',
      ACCOUNT: 'Conta',
      DIGIT: 'Dígito',
    },
    REGISTER_BANK_MISS_WARNING_ALERT: 'Você ainda não tem uma conta cadastrada para receber reembolsos.',
    REGISTER: 'Cadastrar conta',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    bankAccount: typeof texts;
  }
}
