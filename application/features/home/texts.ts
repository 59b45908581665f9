import { registerTexts } from '@/core/translations';

const texts = {
  START: {
    TITLE: 'Início',
    NEXT_SCHEDULE: 'Próximos agendamentos',
    SEE_ALL: 'Ver todos',
    SHORTCUTS_FAILED: 'Não conseguimos carregar seus serviços.',
    NO_UPCOMING_APPOINTMENTS: 'Nenhum agendamento marcado',
    CONTENT: 'Conteúdos para você',
    LAST_VIDEOS: 'Últimos vídeos',
    VIDEO: 'Vídeo',
    NOTIFICATIONS_OFF: {
      TITLE: 'Ativar notificações',
      SUBTITLE:
        'Ative as notificações nas configurações do seu celular para receber informações sobre seus agendamentos, exames e muito mais!',
      BUTTON: 'Abrir configurações',
    },
    SEARCH: {
      PLACEHOLDER: 'Digite o que você procura',
      PLAN: 'Fendra + Odonto Brevan',
      PLACE: 'Fortaleza, Ceará',
      CHANGE: 'Alterar',
      RECENT: 'Buscas recentes',
      MOST_SEARCHED: 'Mais buscados',
      NOTHING: 'Nenhum resultado encontrado',
      NOTHING_HINT: 'O termo buscado não foi encontrado.\nPor favor, faça uma nova pesquisa ou utilize nossos',
      CHANNELS: 'canais de contato {{brand}}.',
      SEARCHED: 'Você buscou por',
      SPECIALTIES: 'Especialidades médicas',
    },
    PREVIOUS: 'Anterior',
    NEXT: 'Próxima',
    BANNER: 'Destaque {{number}} de {{total}}',
    TEST_ENVIRONMENT: 'Ambiente de Teste - {{name}}',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    home: typeof texts;
  }
}
