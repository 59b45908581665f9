export { DrawerProfileProvider, useDrawer } from './DrawerProfileProvider';
export { UserButton } from './UserButton';
