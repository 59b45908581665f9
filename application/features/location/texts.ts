import { registerTexts } from '@/core/translations';

const texts = {
  LOCATIONS: {
    SCHEDULE_ODONTO: 'Agendar odonto',
    NEIGHBORHOOD: 'Bairro',
    WHOLE_ZONE: 'Em todas as cidades da região',
    ELSEWHERE: {
      STATE_TITLE: 'Seleção de estado diferente da sua localização atual',
      CITY_TITLE: 'Seleção de cidade diferente da sua localização atual',
      STATE_TEXT:
        'Você acaba de selecionar o estado <1>{{chosen}}</1>, porém sua localização atual é no estado do <1>{{current}}</1>.',
      CITY_TEXT:
        'Você acaba de selecionar a cidade <1>{{chosen}}</1>, porém sua localização atual é na cidade do <1>{{current}}</1>.',
      QUESTION: 'Deseja continuar mesmo assim?',
    },
    MODAL_NO_PERMISSION: {
      TITLE: 'Permita o acesso à sua localização',
      SUBTITLE_IOS: 'Em Ajustes, toque em <1>Localização</1> e escolha <1>Durante o Uso do App</1>.',
      SUBTITLE_ANDROID:
        'Em Configurações, toque em <1>Permissões</1>, depois em <1>Localização</1> e escolha <1>Permitir durante o uso do app</1>.',
      DESCRIPTION:
        'Assim, sua cidade de atendimento é selecionada automaticamente. Você também pode selecionar manualmente.',
      GO_TO_SETTINGS: 'Ir para Ajustes',
      GO_TO_CONFIG: 'Ir para Configurações',
      MANUALLY_SELECT: 'Selecionar manualmente',
    },
    CONFIRM_SERVICE_CITY: 'Confirme a cidade de atendimento',
    CONFIRM_USER_CITY: 'Confirme o beneficiário e a cidade',
    MY_LOCATION: 'Local de atendimento',
    CARD_LOCATION_TITLE: 'Local de atendimento',
    ACTIVE_LOCATION_AUTOMATICALLY_CITY: 'Ative a localização para selecionar sua cidade automaticamente.',
    SELECT_LOCATION_BELLOW: 'Selecione abaixo o local de atendimento.',
    CONFIRM_OR_CHANGE_LOCATION: 'Confirme ou altere o local',
    SELECT_STATE: 'Selecione o estado',
    SELECT_CITY_REGION: 'Selecione a região/cidade',
    ALTER_STATE: 'Alterar estado',
    ALTERING_REGION_CITY: 'Alterar região/cidade',
    SERVICE_STATE: 'estado de atendimento',
    OF_ATTENDANCE: 'de atendimento',
    SEARCH_CITY_REGION: 'Buscar região/cidade',
    CHOOSE_STATE: 'Escolha o estado',
    CHOOSE_CITY: 'Escolha a cidade',
    TITLE_EMPTY_LIST: 'Nenhum resultado encontrado',
    STATE_DESCRIPTION_EMPTY_LIST: 'Confira o nome do estado ou fale com o atendimento online.',
    CITY_DESCRIPTION_EMPTY_LIST: 'Confira o nome da cidade ou fale com o atendimento online.',
    STATE_EMPTY_LIST: 'Confira o nome do estado ou fale com o atendimento online.',
    CITY_EMPTY_LIST: 'Confira o nome da cidade ou fale com o atendimento online.',
    STATE_NOT_FOUND: 'Não encontrou o estado?',
    CITY_NOT_FOUND: 'Não encontrou a cidade?',
    NOT_FIND_UF_GUIDEFLOW: 'Não encontrou o estado?',
    STATE_NOT_FOUND_DESCRIPTION_GUIDEFLOW:
      'A lista traz só os estados com rede de atendimento do seu plano. Em caso de dúvidas, fale com o atendimento online.',
    NOT_FIND_CITY_GUIDEFLOW: 'Não encontrou a cidade?',
    CITY_NOT_FOUND_DESCRIPTION_GUIDEFLOW:
      'A lista traz só as cidades com rede de atendimento do seu plano. Em caso de dúvidas, fale com o atendimento online.',
  },
  SCHEDULE: {
    UF: 'Estado',
    CITY: 'Cidade',
    RADIUS_DRAWER: {
      TITLE: 'Distância máxima',
      SPECIFIC_NEIGHBORHOOD: 'Bairro específico',
      SPECIFIC_NEIGHBORHOOD_DESCRIPTION: 'Veja só as unidades de um bairro.',
    },
    SERVES_PWD: 'Atende pessoas com deficiência',
    UNITS_ADAPTED_TO_SERVE_PWD: 'Ver só unidades adaptadas',
  },
  WALKTHROUGH_ACTIVE_LOCATION: {
    IOS: {
      STEP_TWO: 'Toque em <1>Localização</1>.',
      STEP_THREE: 'Escolha <1>Durante o Uso do App</1>.',
      STEP_FOUR: 'Volte ao aplicativo e toque em <1>Próximo a mim</1>.',
    },
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    location: typeof texts;
  }
}
