import { registerTexts } from '@/core/translations';

const texts = {
  MY_REFERRALS: {
    TITLE: 'Meus encaminhamentos',
    TABS: {
      ON_GOING: 'Em andamento',
      HISTORY: 'Histórico',
    },
    SEARCH_REFERRALS: 'Buscar por procedimento',
    FOLLOW_AUTHORIZATIONS_AND_RESULTS: 'Acompanhe os procedimentos indicados e o resultado de cada autorização.',
    GO_TO_AUTOSOL_HEALTH: 'Ir para autorizações saúde',
    CIRURGY_CALL_ALERT: 'Para agendar a cirurgia, ligue para nossa central de atendimento.',
    DENIED: 'Indeferido',
    EMPTY_STATE: {
      TITLE: 'Nenhum encaminhamento encontrado',
      DESCRIPTION: 'Se você tem um pedido médico, solicite a autorização do procedimento.',
      REQUEST_AUTHORIZATION_BUTTON: 'Solicitar autorização',
      CLEAN_SEARCH_BUTTON: 'Limpar busca',
    },
    FEEDBACK_REQUEST_ERROR: {
      TITLE: 'Não foi possível carregar as informações',
      SUBTITLE: 'Por favor, tente novamente em alguns instantes.',
    },
    FILTERS: {
      PROCEDURE_TYPE: 'Tipo de procedimento',
      STATUS: 'Status',
    },
    BASE_DETAILS_BOTTOM_DRAWER: {
      TITLE: 'Detalhes do encaminhamento',
      PROCEDURE_AUTHORIZED: 'Procedimentos autorizados',
      PROVIDER_AUTHORIZED: 'Prestador autorizado',
      SITUATED_IN: 'Situado em {{address}}.',
    },
    PASSWORD_COPIED: 'Senha copiada',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    referrals: typeof texts;
  }
}
