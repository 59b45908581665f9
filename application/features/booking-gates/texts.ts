import { registerTexts } from '@/core/translations';

const texts = {
  BOOKING_GATES: {
    CANCELLED: 'Seu contrato foi cancelado. Em caso de dúvidas, fale com nosso atendimento.',
    SUSPENDED: 'O acesso a este plano está suspenso. Para regularizar, fale com nosso atendimento.',
    NOT_COVERED: 'Seu plano não inclui este atendimento. Para saber o que ele cobre, fale com nosso atendimento.',
    WITHOUT_RIGHT: 'Você é titular sem direito a atendimento neste plano. Para agendar, escolha um dependente.',
  },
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
