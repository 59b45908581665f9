import { registerTexts } from '@/core/translations';

const texts = {
  QA_MODE: {
    INSERT_PASSWORD: 'Modo de teste',
    ENTER_PASSWORD: 'Digite a senha',
    VALIDATION: {
      PASSWORD_REQUIRED: 'Digite a senha.',
      PASSWORD_INVALID: 'Senha incorreta.',
    },
    BUTTON: {
      SEND: 'Entrar',
      LOGS: 'Requisições',
      CLEAR: 'Limpar',
      RESPONSE: 'Resposta',
      RESPONSE_HEADERS: 'Headers resp.',
      REQUEST: 'Envio',
      REQUEST_HEADERS: 'Headers env.',
      SHARE: 'Compartilhar',
      COPY_CURL: 'Copiar cURL',
    },
    REQUEST_LOG: 'Requisições',
    LAST_LOGS: '({{length}} de {{total}})',
    NO_LOGS: 'Nenhuma requisição registrada',
    REQUEST_URL: 'URL:',
    METHOD: 'Método: ',
    STATUS_CODE: 'Status: ',
    UNKNOWN_URL: 'URL desconhecida',
    COPIED_SUCCESS: 'Copiado',
    REQUEST_DATA: 'Dados da requisição',
    TEXT_CURL: 'cURL:',
    RESPONSE: 'Resposta:',
    RESPONSE_HEADERS: 'Headers da resposta:',
    REQUEST: 'Envio:',
    REQUEST_HEADERS: 'Headers do envio:',
    THERE_IS_NO: 'Não há',
    SHARED_ERROR: 'Não foi possível compartilhar',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    testerMode: typeof texts;
  }
}
