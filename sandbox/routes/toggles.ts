import { area } from '../frame/route';

const maintenance = 'ADD__APP_UNDER_MAINTENANCE';

/** Everything that the app can do is on. These hide something, or lead to a service that is not here. */
const off = new Set([
  maintenance,
  'ADD__APP_FEATURE_QA_MODE',
  'ADD__APP_FEATURE_CONCIERGE',
  'ADD__APP_FEATURE_NOVA_SALAS_CHAT',
  'ADD__APP_FEATURE_DEBT_NEGOTIATION_HELP',
  'ADD__APP_FEATURE_SCHEDULE_SCRIPT_UF_SP',
  'ADD__APP_FEATURE_REFUND_VIEW_SUPPLEMENTARY_DOCUMENTS',
  'ADD__APP_EXAMS_SPECIALTY_PROCEDURE',
  'ADD__APP_HIDE_SPECIALTIES_PROCEDURES_HEALTH_GUIDE',
  'ADD__APP_DISABLE_SPECIALTY_INPUT_FOR_EMERGENCY',
  'ADD__APP_DISABLE_SPECIALTY_INPUT_FOR_ELECTIVE_HOSPITAL',
]);

export default area({
  none: {
    'GET /v2/feature-flag/togglz': ({ query, state }) => {
      const name = query.name ?? '';
      const enabled = state.toggles[name] ?? !off.has(name);
      return name === maintenance ? [{ enabled }] : { enabled };
    },
  },
});
