import { registerTexts } from '@/core/translations';

const texts = {
  START: {
    NEXT_SCHEDULE: 'Próximos agendamentos',
    SEE_ALL: 'Ver todos',
    NO_UPCOMING_APPOINTMENTS: 'Nenhum agendamento marcado',
    CONTENT: 'Conteúdos para você',
    LAST_VIDEOS: 'Últimos vídeos',
    VIDEO: 'Vídeo',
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
