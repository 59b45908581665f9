export { useMaps } from './useMaps';
export { usePermission } from './usePermission';
