import { registerTexts } from '@/core/translations';

const texts = {
  ACTIVE_FINGERPRINT: {
    TITLE: 'Habilitar autenticação',
    SUBTITLE: 'Acesse com a senha do seu celular',
    DESCRIPTION: 'Para habilitar, confirme seu usuário e sua senha do aplicativo.',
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
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    'sign-in': typeof texts;
  }
}
