import { registerTexts } from '@/core/translations';

const texts = {
  DENTAL_GUIDE: {
    PLACE_OF_SERVICE: 'Local de atendimento',
    RESULTS: 'Resultados da busca',
    SPECIFIC_NEIGHBORHOOD: 'Bairro específico',
    SPECIFIC_NEIGHBORHOOD_DESCRIPTION: 'Veja apenas as unidades de um bairro.',
    REFERENCE_POINT: '<1>Referência:</1> {{reference}}',
  },
  FRANCHISE_TABLE: {
    HEADER: 'Tabela de franquias',
    CODE: 'Codigo: {{code}}',
    INPUT: {
      SEARCH: {
        PLACEHOLDER: 'Buscar procedimento',
      },
    },
    DRAWER: {
      TITLE: 'Grupo de procedimentos',
    },
    EMPTY_STATE: {
      TITLE: 'Nenhum procedimento encontrado',
      DESCRIPTION: 'Limpe a busca ou altere os filtros.',
      ACTION: 'Limpar busca',
    },
    ERROR_STATE: {
      TITLE: 'Não foi possível carregar a tabela',
      DESCRIPTION: 'Por favor, tente novamente em alguns instantes.',
      TRY_AGAIN: 'Tentar novamente',
    },
  },
  LOCATIONS: {
    NOT_FIND_NEIGHBORHOOD_GUIDEFLOW: 'Não encontrou o bairro?',
    NEIGHBORHOOD_NOT_FOUND_DESCRIPTION:
      'A lista traz só os bairros com rede de atendimento do seu plano. Altere a cidade ou fale com o atendimento online.',
  },
  MEDICAL_GUIDE: {
    PLACE_OF_SERVICE: 'Local de atendimento',
    PLACEHOLDER_SELECT_UNIT: 'Selecione o tipo de rede',
    SELECT_UNIT_TYPE: 'Selecionar tipo de rede',
    EXAMS_PROCEDURES_AND_TERAPHY: 'Exames, procedimentos e terapias',
    SELECT_PROCEDURE: {
      SELECT_PROCEDURE_PLACEHOLDER: 'Buscar procedimento',
      SELECT_PROCEDURE_HELPER_TEXT: 'Busque pelo nome, como hemograma ou fisioterapia.',
    },
    RESULTS: 'Resultados da busca',
    PROCEDURE_SELECTED:
      'Estas unidades realizam o procedimento <1>{{procedure}}</1>. Entre em contato com uma delas para agendar.',
    SECTIONS: {
      REMOTE: 'Teleconsulta digital',
      OWN_NOTICE: 'Rede própria: escolha uma das unidades abaixo para agendar agora sua consulta.',
      ACCREDITED: 'Rede credenciada',
      ACCREDITED_NOTICE:
        'Rede credenciada: selecione uma das unidades abaixo e entre em contato pelo telefone para realizar o agendamento.',
    },
    REFERENCE_NETWORK: 'Rede de referência',
    DISTANCE_FILTER: 'Distância',
    DISTANCE_SHEET_TITLE: 'Filtrar por distância',
    MAX_DISTANCE: 'Distância máxima',
    SPECIFIC_NEIGHBORHOOD: 'Bairro específico',
    SPECIFIC_NEIGHBORHOOD_DESCRIPTION: 'Veja apenas as unidades de um bairro.',
  },
  MY_FINANCIAL: {
    ADDRESSES: 'Endereço',
  },
  SCHEDULE: {
    NEIGHBORHOOD_NOT_FOUND_LIST:
      'A lista traz só os bairros com atendimento disponível. Fale com o atendimento online para ver outras opções.',
    SEARCHED_NEIGHBORHOOD_NOT_FOUND: 'Confira o nome do bairro ou fale com o atendimento online.',
    EMPTY_NEIGHBORHOOD: 'Nenhum bairro encontrado',
    KILOMETER_TO_ME: 'km de distância',
    BUTTON_RESULT_MEDICAL_GUIDE: 'Buscar',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    'provider-guides': typeof texts;
  }
}
