import { registerTexts } from '@/core/translations';

const texts = {
  MEDICAL_GUIDE: {
    SELECT_PROCEDURE: {
      TITLE: 'Selecionar procedimento',
      SEARCH_PROCEDURE_PLACEHOLDER: 'Buscar procedimento',
      FEEDBACK_TO_SEARCH_TITLE: 'Busque um procedimento',
      FEEDBACK_TO_SEARCH_SUBTITLE: 'Digite ao menos 2 letras do nome do exame, procedimento ou terapia.',
      EMPTY_STATE_ON_SEARCH_TITLE: 'Nenhum procedimento encontrado',
      EMPTY_STATE_ON_SEARCH_SUBTITLE: 'Confira o nome ou tente outra palavra.',
      IT_WASNT_POSSIBLE_TO_LIST_PROCEDURES: 'Não foi possível carregar os procedimentos',
    },
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    'procedure-search': typeof texts;
  }
}
