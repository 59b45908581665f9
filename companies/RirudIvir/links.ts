// Addresses of the brand's web pages. The ones ending in ".example" stand in until the operator supplies its own.

export const COMPANY_LINKS = {
  PLANS_WEBSITE: 'https://www.corvane.example/planos',
  EXAM_RESULTS_SP: 'https://resultados.ostrevo.example/sp',
  EXAM_RESULTS_RJ: 'https://resultados.corvane.example/rj',
  IR: 'https://www.corvane.example/area-do-beneficiario',
  PRIVACY_POLICY: 'https://www.corvane.example/politica-de-privacidade',
  PRIVACY_EMAIL: 'mailto:privacidade@corvane.example',
  PRIVACY_PORTAL: 'https://privacidade.corvane.example',
} as const;

export const WHATSAPP_BOT_LINK = `https://wa.me/550000000000?text=${encodeURIComponent('Olá! Preciso de atendimento.')}`;

/** Free to call, day and night; stands in until the operator supplies its own. */
export const CUSTOMER_SERVICE_PHONE = '0800-000-0000';

export const LINK_PORTAL_QUILLARN = 'https://portal.quillarn.example/entrar';
export const LINK_PORTAL_TAVERNIO = 'https://portal.tavernio.example/entrar';

/** The member web portal: staging first, then production. */
export const UNIVERSAL_LINK = (
  process.env.EXPO_PUBLIC_UNIVERSAL_LINKS || 'https://portal-hml.corvane.example,https://portal.corvane.example'
).split(',');

const callCentre = '(00) 0000-0000';

/** Where the concierge desks are reached; stands in until the operator supplies its own. */
export const CONCIERGE_DESKS = {
  ZMT: {
    email: 'zmt@concierge.example',
    phone: '(00) 0000-0001',
    central: callCentre,
    whatsapp: '(00) 0000-0001',
  },
  VELMIRIA: {
    email: 'velmiria@concierge.example',
    phone: '(00) 0000-0002',
    central: callCentre,
    whatsapp: '(00) 00000-0003',
  },
} as const;
