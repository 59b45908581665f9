/*
 * Holds the Portuguese wording for the bell, the screen and the cards, registers it on import and
 * types the dictionary from the same object.
 */
import { registerTexts } from '@/core/translations';

/**
 * The card builds its keys from a look's `texts` name, so each of those groups needs `TITLE`,
 * `TEXT` and `BUTTON_TITLE`. With a count of 3 the bell is read out as “Notificações, 3 sem ler”.
 */
const texts = {
  NOTIFICATIONS: {
    NOTIFICATIONS: 'Notificações',
    UNREAD: 'Notificações, {{count}} sem ler',
    NOT_READ: 'Não lida',
    ACTION_NECESSARY: 'Ação necessária',
    MARK_AS_READ: 'Marcar como lida',
    SUSPENDED_CONTRACT: {
      TITLE: 'Seu plano está suspenso',
      TEXT: 'Veja como regularizar e voltar a usar os serviços.',
      BUTTON_TITLE: 'Falar com atendimento online',
    },
    HAS_CHARGE: {
      TITLE: 'Você tem um boleto vencido',
      TEXT: 'Para manter o plano em dia, veja seus boletos e como pagar.',
      BUTTON_TITLE: 'Ver boletos',
    },
    MY_REFERRALS: {
      TITLE: 'Você tem encaminhamentos',
      TEXT: 'Acompanhe os procedimentos indicados para você.',
      BUTTON_TITLE: 'Ver encaminhamentos',
    },
    IR_AVAILABLE: {
      TITLE: 'Demonstrativo de IR disponível',
      TEXT: 'Use o demonstrativo do ano passado na sua declaração de imposto de renda.',
      BUTTON_TITLE: 'Ver demonstrativo',
    },
    DIGITAL_INVOICE: {
      TITLE: 'Conheça o boleto digital',
      TEXT: 'Com ele, você recebe seus boletos por e-mail.',
      BUTTON_TITLE: 'Ativar boleto digital',
    },
    NO_NOTIFICATION: 'Nenhuma notificação',
    YOU_CAN_VIEW_YOUR_NOTIFICATIONS_HERE: 'Quando houver novidades sobre o seu plano, elas aparecem aqui.',
  },
};

// The feature's index imports this module just for this call.
registerTexts(texts);

/**
 * Merges into the existing interface, so other features can add their own entries.
 */
declare module '@/core/translations/keys' {
  interface Dictionary {
    notifications: typeof texts;
  }
}
