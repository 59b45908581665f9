import { registerTexts } from '@/core/translations';

const texts = {
  LAYOUT: {
    FILTERS_ON: '{{filters}}, {{count}} em uso',
    FILTER_OR_SORT: 'Filtrar / ordenar',
    SCROLL_TO_TOP: 'Voltar ao topo',
    VERSION: 'versão {{version}}',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    foundation: typeof texts;
  }
}
