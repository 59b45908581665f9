import { registerTexts } from '@/core/translations';

const texts = {
  TOKEN: {
    ERROR_OCCURRED_WHILE_LOADING_INFORMATION: 'Não conseguimos carregar seu token',
    NO_TOKEN_GENERATED: 'Nenhum token no momento',
    TOKEN_WILL_ONLY_BE_GENERATED_WHEN_REQUESTED_BY_PROVIDER:
      'O token aparece aqui quando o prestador o solicita durante o seu atendimento.',
    PRESENT_THE_TOKEN_NUMBER: 'Apresente este número no atendimento.',
    EXPIRES_ON: 'Expira em ',
    EXPIRED_TOKEN: 'Este token expirou. Peça um novo ao prestador.',
    GO_TO_THE_HOME: 'Voltar para a tela inicial',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    'service-token': typeof texts;
  }
}
