export { forDialler, phoneAddress } from './dialler';
export { useMaps } from './useMaps';
export { usePermission } from './usePermission';
export { useToday } from './useToday';
