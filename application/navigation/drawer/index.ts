export { DrawerProfileProvider } from './DrawerProfileProvider';
export { useDrawer } from './useDrawer';
export { UserButton } from './UserButton';
export { useProfileProgress } from './useProfileProgress';
