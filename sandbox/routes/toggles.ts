import { area } from '../frame/route';

const maintenance = 'ADD__APP_UNDER_MAINTENANCE';

/** Everything that stands is on; these are off unless a test switches them on. */
const off = new Set([maintenance, 'ADD__APP_FEATURE_NOVA_SALAS_CHAT', 'ADD__APP_FEATURE_CONCIERGE']);

export default area({
  none: {
    'GET /v2/feature-flag/togglz': ({ query, state }) => {
      const name = query.name ?? '';
      const enabled = state.toggles[name] ?? !off.has(name);
      return name === maintenance ? [{ enabled }] : { enabled };
    },
  },
});
