import { registerTexts } from '@/core/translations';

const texts = {
  FAVORITE_LOCATIONS: {
    TITLE: 'Locais favoritos',
    SELECTED_RECENTLY: 'Selecionado recentemente',
    SELECT_ADDRESS: 'Selecione um endereço',
    ADDRESS_REGISTERED_IN_PROFILE: 'Endereço cadastrado no seu perfil',
    ADD_NEW_ADDRESS: 'Adicionar endereço',
    DELETE_CONFIRM_MODAL: {
      TITLE: 'Excluir este endereço?',
      DESCRIPTION: 'Ele deixa de aparecer nos seus locais favoritos.',
    },
    EDIT_DEFAULT_ADDRESS_MODAL: {
      TITLE: 'Editar o endereço do seu perfil?',
      DESCRIPTION: 'Este é o endereço do seu cadastro. A alteração é feita no seu perfil.',
    },
    SUCCESS_DELETE_ADDRESS: 'Endereço excluído',
    ERROR_DELETE_ADDRESS: 'Não foi possível excluir o endereço',
    SUCCESS_CREATE_ADDRESS: 'Endereço adicionado',
    ERROR_CREATE_ADDRESS: 'Não foi possível adicionar o endereço',
    SUCCESS_EDIT_ADDRESS: 'Endereço atualizado',
    ERROR_EDIT_ADDRESS: 'Não foi possível atualizar o endereço',
    SELECT_OPTION: 'Escolha ou digite um nome para o local.',
  },
  LOCATIONS: {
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
    NO_UNITS_NEXT_TO_YOU: 'Não encontramos unidades próximas a você',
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
  NEW_ADDRESS: {
    TITLE: 'Endereço favorito',
    FORM: {
      FAVORITE: 'Nome do local',
      NAME_LOCATION: 'Digite um nome para o local',
    },
    SAVE_ADDRESS: 'Salvar endereço',
  },
  SCHEDULE: {
    UF: 'Estado',
    CITY: 'Cidade',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    location: typeof texts;
  }
}
