import { registerTexts } from '@/core/translations';

const texts = {
  FAVORITE_LOCATIONS: {
    TITLE: 'Locais favoritos',
    SELECTED_RECENTLY: 'Selecionado recentemente',
    SELECT_ADDRESS: 'Selecione um endereço',
    ADDRESS_REGISTERED_IN_PROFILE: 'Endereço cadastrado no seu perfil',
    OPTIONS: 'Opções de {{name}}',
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
    ERROR_DELETE_ADDRESS: 'Não conseguimos excluir o endereço. Tente novamente.',
    SUCCESS_CREATE_ADDRESS: 'Endereço adicionado',
    ERROR_CREATE_ADDRESS: 'Não conseguimos adicionar o endereço. Tente novamente.',
    SUCCESS_EDIT_ADDRESS: 'Endereço atualizado',
    ERROR_EDIT_ADDRESS: 'Não conseguimos atualizar o endereço. Tente novamente.',
    UNCONFIRMED: 'Não recebemos a confirmação. Confira antes de tentar de novo.',
    SELECT_OPTION: 'Escolha ou digite um nome para o local.',
  },
  NEW_ADDRESS: {
    TITLE: 'Endereço favorito',
    FORM: {
      ADDRESS: 'Endereço',
      FAVORITE: 'Nome do local',
      NAME_LOCATION: 'Digite um nome para o local',
      COMPLEMENT_TOO_LONG: 'Use no máximo 150 caracteres.',
    },
    SAVE_ADDRESS: 'Salvar endereço',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    addresses: typeof texts;
  }
}
