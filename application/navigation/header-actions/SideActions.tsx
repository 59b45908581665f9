import { UserButton } from '../drawer';

/** What stands on the right of the signed-in headers. */
export function SideActions() {
  return <UserButton />;
}
