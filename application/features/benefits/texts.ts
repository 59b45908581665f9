import { registerTexts } from '@/core/translations';

const texts = {
  ADDITIONAL_COVERAGES: {
    DESCRIPTION: 'Veja o que mais o seu plano pode oferecer.',
  },
  BENEFITS: {
    CONCIERGE: {
      TITLE: 'Concierge',
      DESCRIPTION: 'Um atendimento dedicado ao seu plano.',
    },
    HIRE_ONLINE: {
      TITLE: 'Contrate online',
      DESCRIPTION: 'Conheça nossos planos e faça uma simulação.',
      SIMULATE_YOUR_PLAN: 'Simular plano',
    },
    KELVARO: {
      TITLE: 'Loja Kelvaro',
      DESCRIPTION: 'Veja as <1>ofertas online</1> para beneficiários.',
      BUTTON: 'Acessar loja',
      OFFERS_TITLE: 'Ofertas Kelvaro',
      FORMER_PRICE: 'Antes: {{value}}',
      INSTALLMENT: 'ou {{installment}}x de {{value}}',
      SEE_OFFER: 'Ver oferta',
      UNABLE_TO_LOAD_OFFERS: 'Não conseguimos carregar as ofertas',
    },
  },
  PERKS_CLUB: {
    PERKS_CLUB: 'Clube de vantagens',
    DISCOUNTS_AND_SPECIAL_ADVANTAGES: 'Descontos e vantagens especiais para você.',
  },
};

registerTexts(texts);

declare module '@/core/translations/keys' {
  interface Dictionary {
    benefits: typeof texts;
  }
}
