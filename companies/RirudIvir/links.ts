import { settings } from '@/core/settings';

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

/** Opens a conversation with the number that ends its path. */
const whatsApp = 'https://whatsapp.corvane.example';
const botNumber = '550000000000';
const clinicNumber = '550000000001';

export const WHATSAPP_BOT_LINK = `${whatsApp}/${botNumber}?text=${encodeURIComponent('Olá! Preciso de atendimento.')}`;
export const CLINIC_WHATSAPP_LINK = `${whatsApp}/${clinicNumber}?text=&app_absent=0&phone=${clinicNumber}`;
export const DEBT_NEGOTIATION_LINK = 'https://negociacao.corvane.example/modelo-5?vq=VQ_CHAT_DODIROV_NEGOCIACAO';
export const OMBUDSMAN_LINK = 'https://www.corvane.example/ouvidoria';

export const LINK_PORTAL_QUILLARN = 'https://portal.quillarn.example/entrar';
export const LINK_PORTAL_TAVERNIO = 'https://portal.tavernio.example/entrar';

/** The member web portal: staging first, then production. */
export const UNIVERSAL_LINK = settings.UNIVERSAL_LINKS.split(',');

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
