import { registerTexts } from '@/core/translations';

const texts = {
  SCHEDULE: {
    THIS_FUNCTION_UNAVAILABLE: 'Agendamento indisponível',
    CHECK_ADMINISTRATOR_FOR_MORE_INFORMATION:
      'Procure a administradora do seu plano para saber como agendar. Em caso de dúvidas, fale com nosso atendimento.',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    bookingGates: typeof texts;
  }
}
