import { registerTexts } from '@/core/translations';

const texts = {
  EXAM_RESULTS: {
    EXAMS_RESULTS: 'Resultados de exames',
    TABS: { RELEASED: 'Resultados liberados', AWAITING: 'Aguardando liberação' },
    CHECK_PREVIOUS_EXAMS: 'Para consultar <1>resultados anteriores</1>, acesse o portal da sua região.',
    PORTAL_ACCESS_SP: 'Acessar portal de São Paulo',
    PORTAL_ACCESS_RJ: 'Acessar portal do Rio de Janeiro',
    LAST_TWELVE_MONTHS: 'Últimos 12 meses',
    TOTAL_OF: '<1>{{count}}</1> pedido de exame',
    TOTAL_OF_PLURAL: '<1>{{count}}</1> pedidos de exame',
    TOTAL_OF_V1: '<1>{{count}}</1> pedido de exame',
    TOTAL_OF_V1_PLURAL: '<1>{{count}}</1> pedidos de exame',
    EXAM_TYPE: 'Tipo de exame',
    TYPES: {
      LABORATORY: 'Laboratorial',
      IMAGE: 'Imagem',
      BOTH: 'Laboratorial e de imagem',
    },
    EXAM_RESULTS_TYPES: 'Status',
    LABORATORY_EXAM: 'Exame laboratorial',
    IMAGING_EXAM: 'Exame de imagem',
    VARIOUS_EXAMS: 'Exame laboratorial e de imagem',
    EXECUTATION_DATA: 'Data do pedido',
    RELEASED: 'Liberado',
    PARTIALLY_RELEASED: 'Liberado parcialmente',
    AWAITING_RELEASE: 'Aguardando liberação',
    RELEASED_IN: 'Liberado em',
    UNABLE_TO_LOAD_TEST_RESULTS: 'Não foi possível carregar os resultados',
    PLEASE_WAIT_A_FEW_MINUTES_AND_TRY_AGAIN: 'Aguarde alguns minutos e tente novamente.',
    EMPTY_STATE: {
      RESULTS_RELEASED: {
        NO_RECORDS: {
          TITLE: 'Nenhum resultado liberado',
          DESCRIPTION: 'Não encontramos resultados nos últimos 12 meses. Os próximos aparecem aqui.',
        },
        FILTER_APPLIED: {
          TITLE: 'Nenhum resultado neste mês',
          DESCRIPTION: 'Escolha outro mês ou limpe os filtros.',
        },
      },
      WAITING_FOR_RELEASE: {
        NO_RECORDS: {
          TITLE: 'Nenhum resultado aguardando liberação',
          DESCRIPTION: 'Depois da coleta, o exame aparece aqui até a liberação do resultado.',
        },
      },
      EMPTY_STATE_WITH_FILTER_APPLIED: {
        TITLE: 'Nenhum exame deste tipo',
        DESCRIPTION: 'Escolha outro tipo de exame ou limpe os filtros.',
      },
    },
    NO_RESULTS_FOR_THE_SELECTED_MONTH: 'Nenhum resultado neste mês',
    SELECT_ANOTHER_MONTH_OR_CLEAR_THE_FILTER: 'Escolha outro mês ou limpe os filtros.',
    CLEAR_FILTERS: 'Limpar filtros',
    SELECT_A_SPECIFIC_MONTH: 'Selecione um mês específico',
    NO_AVAILABLE_EXAMS: 'Não encontramos exames nos últimos 12 meses. Se precisar, agende um exame.',
    AFTER_TAKING_THE_TEST_THE_RESULT_WILL_APPEAR_HERE: 'Os resultados dos exames aparecem aqui.',
    EXAM_RESULT_TITLE: 'Detalhes do exame',
    SUMARY_DRAWER: {
      INFOS: {
        BENEFICIARY: 'Beneficiário',
        NUMBER_OF_REQUESTED: 'Número do pedido',
        LOCALIZATION: 'Unidade de atendimento',
      },
    },
    RESULT: 'Resultado',
    RESULTS: 'Resultados',
    ANALYSIS_IN_PROGRESS: 'Em análise',
    SEE_IMAGE: 'Ver imagem',
    DOWNLOAD_ALL: 'Baixar laudo',
    DOWNLOAD_PARTIALS: 'Baixar laudo parcial',
    SHARE: {
      COMPLETED: 'Compartilhar laudo',
      PARTIALS: 'Compartilhar laudo parcial',
    },
    SHARE_REPORT: 'Compartilhar laudo',
    SHARE_ALL_REPORTS: 'Compartilhar laudo',
    NO_REPORTS_AVAILABLE: 'Nenhum laudo disponível',
    ALERTS_DOWNLOAD: {
      INFO: {
        TITLE: 'Laudo em preparação',
        DESCRIPTION: 'Tente novamente em alguns instantes.',
      },
      ERROR: {
        TITLE: 'Não foi possível baixar o laudo',
        DESCRIPTION: 'Tente novamente em alguns instantes.',
      },
    },
    EXAM_DETAILS: 'Detalhes do exame',
    RESULTS_RELEASED: 'Resultados liberados',
    RESULT_DATA: 'Dados do pedido',
    ORDER_NUMBER: 'Número do pedido',
    RESULT_NOT_YET_AVAILABLE_FOR_CONSULTATION: 'Este resultado ainda não foi liberado',
    ONCE_THE_RESULT_IS_RELEASED_YOU_CAN_DOWNLOAD_SHARE_OR_VIEW:
      'Depois da liberação, você pode ver, baixar e compartilhar o resultado.',
    MODAL_LOADING_FILE: {
      TITLE: 'Laudo em preparação',
      DESCRIPTION: 'Tente novamente em alguns instantes.',
      BUTTON: 'Entendi',
    },
    MODAL_ERROR: {
      TITLE: 'Não foi possível abrir o laudo',
      DESCRIPTION: 'Tente novamente em alguns instantes.',
      BUTTON_BACK: 'Voltar para a tela inicial',
      BUTTON_RETRY: 'Voltar ao exame',
    },
    UNABLE_TO_LOAD_TEST_RESULT: 'Não foi possível carregar o resultado',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    'exam-results': typeof texts;
  }
}
