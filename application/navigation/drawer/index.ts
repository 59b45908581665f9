export { DrawerProfileProvider } from './DrawerProfileProvider';
export { UserButton } from './UserButton';
export { useProfileProgress } from './useProfileProgress';
