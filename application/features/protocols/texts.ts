import { registerTexts } from '@/core/translations';

const texts = {
  CONSULTING_PROTOCOLS: {
    TITLE: 'Consulta de protocolos',
    TOOLTIP_TEXT: 'Para mudar o período, toque nas datas. Para escolher os protocolos, toque em “Filtrar”.',
    PERIOD: '{{initialDate}} a {{finalDate}}',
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
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    protocols: typeof texts;
  }
}
