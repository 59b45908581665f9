export { useMaps } from './useMaps';
export { usePermission, type PermissionState } from './usePermission';
