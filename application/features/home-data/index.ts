export { getHomeDetails, type HomeDetailsRecord } from './homeDetails';
export { refreshHomeDetails, useHomeDetails } from './useHomeDetails';
