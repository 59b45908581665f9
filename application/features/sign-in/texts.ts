import { registerTexts } from '@/core/translations';

const texts = {
  ACCOUNT_OPTIONS: {
    FINGERPRINT_MODAL_ADVICE: {
      TITLE: 'Desabilitar autenticação',
      TEXT: 'Desabilitar o acesso com a senha do celular?',
      DESCRIPTION: 'Você vai precisar digitar usuário e senha para entrar no aplicativo.',
    },
    FINGERPRINT_MODAL_SUCCESS_DISABLED: {
      TITLE: 'Autenticação desabilitada',
      TEXT: 'Agora você entra com usuário e senha',
      DESCRIPTION: 'Você pode habilitar o acesso com a senha do celular quando quiser.',
    },
    DISABLE_ACCESS_PERMISSION_MODAL: {
      CONFIRMATION: 'Confirmar ação',
      ARE_YOU_SURE_YOU_WANT: 'Retirar o acesso da empresa?',
      BY_PROCEEDING_HOLDER:
        'A sua empresa não poderá mais acessar seus dados para cuidar de agendamentos, autorizações e reembolsos.',
      BY_PROCEEDING_DEPENDENT:
        'A empresa do titular não poderá mais acessar seus dados para cuidar de agendamentos, autorizações e reembolsos.',
      DISABLE_AUTHORIZATION: 'Retirar acesso',
    },
  },
  LOGIN: {
    PASSWORD_PLACEHOLDER: 'Digite sua senha',
    FINGER_PRINT_ERROR:
      'O acesso com a senha do seu celular não está disponível agora. Entre com seu usuário e sua senha.',
    ALERT_OTHER_PORTAL_ACCOUNT: {
      TITLE: 'Sua conta é de outro aplicativo do nosso grupo. Acesse por lá.',
      BUTTON: 'Ir para o outro aplicativo',
    },
    NOT_REGISTERED: 'Ainda não tem uma conta',
    SIGN_UP: 'Criar conta',
    TAKE_CARE_HEALTH_YOU_LOVE: 'Cuide da saúde de quem você ama',
    COMPLETE_COVERAGE_NETWORK: 'Conheça nossos planos e nossa rede de atendimento',
    SIMULATE_PLAN: 'Simular um plano',
  },
  LOGIN_AND_PRIVACY: {
    TITLE: 'Acesso e privacidade',
    CHANGE_PASSWORD: {
      TITLE: 'Alterar senha',
      DESCRIPTION: 'Enviamos um código para você criar uma nova senha.',
    },
    FINGERPRINT: {
      TITLE: 'Acessar com a senha do seu celular',
      DESCRIPTION: 'Entre no aplicativo sem digitar usuário e senha.',
    },
    ACCESS_PERMISSION: {
      TITLE: 'Acesso da empresa',
    },
  },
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
    'sign-in': typeof texts;
  }
}
