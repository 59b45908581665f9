import { registerTexts } from '@/core/translations';

const texts = {
  ADDITIONAL_COVERAGES: {
    EMPTY_STATE: {
      TITLE: 'Não conseguimos abrir esta página',
      DESCRIPTION: 'Volte e tente novamente em alguns instantes.',
      ACTION: 'Voltar',
    },
  },
  CONSULTING_PROTOCOLS: {
    TITLE: 'Consulta de protocolos',
    TOOLTIP_TEXT: 'Aqui você muda o período e filtra os protocolos.',
    TOOLTIP_BUTTON: 'Entendi',
    PROTOCOL_INFO: 'Consulte aqui os protocolos dos seus atendimentos.',
    PROTOCOL_NUMBER: 'Protocolo <1>{{protocol}}</1>',
    SOLICITATION_DATE: 'Data da solicitação',
    LAST_UPDATE: 'Última atualização em',
    CLOSING_DATE: 'Data de encerramento',
    MOTIVATION: 'Motivo',
    PROTOCOL_TYPE: 'Tipo de protocolo',
    SELECT_OTHER_FILTER: 'Escolha outros filtros para ver seus protocolos.',
    CHANGE_FILTERS: 'Alterar filtros',
    EMPTY_STATE_DATE_TEXT: 'Não há protocolos neste período. Escolha outras datas.',
  },
  PREVIEW_PDF_FILE: {
    HEADER: 'Visualizar documento',
    PDF_DOWNLOAD: 'Baixar',
    SHARE_FILE: 'Compartilhar',
  },
  SERVICES: {
    ONLY_HOSPITAL_SERVICE:
      'Seu plano de saúde tem cobertura apenas hospitalar. Por isso, alguns serviços não aparecem aqui.',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    services: typeof texts;
  }
}
