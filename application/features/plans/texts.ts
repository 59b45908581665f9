import { registerTexts } from '@/core/translations';

const texts = {
  AVAILABLE_FEATURES: {
    TITLE: 'Serviços disponíveis',
    ALERT_DAYS:
      'Seu contrato foi cancelado há <1>{{days}} {{dayPlaceholder}}</1>. Veja o que continua disponível em cada período.',
    ALERT_YEARS_DAYS:
      'Seu contrato foi cancelado há <1>{{years}} {{yearPlaceholder}} e {{days}} {{dayPlaceholder}}</1>. Veja o que continua disponível em cada período.',
    FIRST_TITLE: 'Até 90 dias após o cancelamento',
    SECOND_TITLE: 'Até 1 ano após o cancelamento',
    THIRD_TITLE: 'De 1 a 2 anos após o cancelamento',
    FOURTH_TITLE: 'De 2 a 5 anos após o cancelamento',
    FEATURES: {
      MY_SCHEDULE: {
        TITLE: 'Meus agendamentos',
        DESCRIPTION: 'Consulte seu histórico de atendimentos.',
      },
      EXAMS_RESULTS: 'Resultados de exames',
      REFUND_HEALTH: {
        TITLE: 'Reembolso saúde',
        DESCRIPTION: 'Para atendimentos feitos até a data do cancelamento.',
        DEPENDENT_DESCRIPTION: 'Acompanhe os reembolsos. O pedido é feito pelo titular.',
      },
      REFUND_DENTAL: {
        TITLE: 'Reembolso odonto',
        DESCRIPTION: 'Para atendimentos feitos até a data do cancelamento.',
      },
      INCOME_TAX: 'Demonstrativo de IR',
      CONSULT_PROTOCOL: 'Consulta de protocolos',
      DEBIT_DECLARATION: {
        TITLE: 'Demonstrativo de quitação de débitos',
        DESCRIPTION: 'Comprova os pagamentos feitos ao plano.',
      },
      HELP: 'Ajuda',
    },
  },
  DEFICIENCY_DETAILS: {
    CURRENT_SHORTAGES: 'Carências atuais',
    GRACE_PERIOD: 'Período de carência',
    EXPIRES_IN: 'Fim da carência:',
    YOU_CAN_SCHEDULE: 'Você já pode agendar para datas após o fim da carência.',
    SPECIALTY_LIST: 'Especialidades em carência',
  },
  PLAN_BENEFICIARY: {
    SELECT_PLAN: 'Selecione o plano',
    SUSPENDED_PLAN_MSG: 'O acesso a este plano está suspenso.',
    BENEFICIARY_HEADER: 'Selecione o beneficiário',
    HOLDER: 'Titular',
    NO_RIGHT: 'Sem cobertura neste plano',
    DEPENDENT: 'Dependente',
    DEPENDENTS: 'Dependentes',
    DISCARD_CHANGES_MODAL: {
      TITLE: 'Sair sem trocar de beneficiário?',
      DESCRIPTION: 'O plano e o beneficiário atuais continuam selecionados.',
    },
    ERROR_LOADING_PLANS: 'Não conseguimos carregar seus planos',
    CONFIRM_PLAN_BENEFICIARY: 'Confirme o plano e o beneficiário',
  },
  SCHEDULE: {
    CHANGE_PLAN: 'Trocar plano',
  },
  USER_CARD: {
    REGULARIZE_NOW: 'Regularizar agora',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    plans: typeof texts;
  }
}
