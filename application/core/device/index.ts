export { forDialler, phoneAddress } from './dialler';
export { latestDate } from './latestDate';
export { useMaps } from './useMaps';
export { usePermission } from './usePermission';
export { useToday } from './useToday';
