import { useUserCardController } from './useUserCardController';
import { UserCardLayout } from './UserCardLayout';

/** The member card of the selected beneficiary, with network and without. */
export function UserCardScreen() {
  return <UserCardLayout {...useUserCardController()} />;
}
