export { LogoutCardButton } from './LogoutCardButton';
export { SignOutDialog } from './SignOutDialog';
