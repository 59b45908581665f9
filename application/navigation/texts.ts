import { registerTexts } from '@/core/translations';

const texts = {
  CODE_PUSH_UPDATE: {
    OPTIMIZING_APP: 'Estamos atualizando o aplicativo.',
    DONT_CLOSE_APP: 'Não feche o aplicativo. Ele vai reiniciar sozinho.',
  },
  MAINTENANCE: {
    TITLE: 'Estamos em manutenção',
    DESCRIPTION: 'O aplicativo volta em breve. Abra de novo em alguns instantes.',
    SUBDESCRIPTION: 'Precisa de atendimento agora?',
    ACCESS_PORTAL: 'Acessar portal institucional:',
    LINK: 'https://www.corvane.example',
  },
  MY_PROFILE: {
    REGISTRATION_DATA: 'Dados de cadastro',
    LOGIN_AND_PRIVACY: 'Acesso e privacidade',
    SETTINGS: 'Permissões do aplicativo',
  },
  ONBOARDING: {
    STEP_1: {
      TITLE: 'Boas-vindas ao novo aplicativo',
      TEXT: 'Seu plano mais perto de você, com tudo em um só lugar.',
    },
    STEP_2: {
      TITLE: 'Seus agendamentos à mão',
      TEXT: 'Veja quando e onde é sua próxima consulta e confirme sua presença.',
    },
    STEP_3: {
      TITLE: 'Carteirinha sempre com você',
      TEXT: 'Apresente sua carteirinha pelo celular, mesmo sem internet.',
    },
    STEP_4: {
      TITLE: 'Boletos em dia',
      TEXT: 'Copie o código de pagamento e receba os próximos boletos por e-mail.',
    },
    STEP_5: {
      TITLE: 'Cuidado para toda a família',
      TEXT: 'Escolha o beneficiário e cuide de quem está no seu plano.',
    },
  },
  OUT_OF_DATE: {
    OUTDATED_APPLICATION: 'Há uma nova versão do aplicativo.',
    UPDATE_YOUR_VERSION: 'Atualize para continuar usando.',
    DOWNLOAD_NEW_VERSION: 'Baixar nova versão',
  },
  PROFILE_CHANGE_DATA: {
    ALERT_PROGRESS: {
      COMPLETE_PROFILE: {
        TITLE: 'Seu perfil está completo',
        DESCRIPTION: 'Agradecemos por manter seus dados em dia.',
      },
      INCOMPLETE_PROFILE: {
        TITLE: 'Complete seu perfil',
        DESCRIPTION: 'Veja o que falta em Dados de cadastro.',
      },
    },
  },
  PROFILE_DRAWER: {
    TITLE: 'Meu perfil',
    WITHOUT_NETWORK: 'Você está sem internet. Conecte-se para abrir.',
  },
  TABS: { POSITION: '{{title}}, aba {{position}} de {{total}}' },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    navigation: typeof texts;
  }
}
