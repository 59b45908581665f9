import { SendError } from '@/core/reporting';

import { haveJustLoaded, loadPlans } from './plans';
import { initSalesforcePush } from './pushContact';
import { getSideBar } from './sideBar';
import { session } from './store';
import { applyWalletThemeForBeneficiary } from './theme';
import { person } from './turns';

const MINUTE = 60_000;

let running: Promise<void> | undefined;

async function follow(): Promise<void> {
  const isSamePerson = person.hold();
  const before = session().selectedPlan;
  await loadPlans({ isAside: true });
  const { selectedBeneficiary, selectedPlan } = session();
  // Each plan line has its own colours, which stand on the member cards. Cards that could not be read before can be
  // read now that the plans are up to date.
  if (isSamePerson() && selectedPlan?.nmPlano !== before?.nmPlano)
    void applyWalletThemeForBeneficiary(selectedBeneficiary, selectedPlan);
}

/**
 * Asks in the background whether something has changed for the chosen person or their plan, such as a suspension, an
 * end or a new card. Nobody waits for this, and a failure changes nothing. Also tells the push service who uses this
 * phone, if it doesn't know yet.
 */
export async function followChosen(): Promise<void> {
  if (!session().token || !session().selectedBeneficiary) return;
  if (!haveJustLoaded(MINUTE)) {
    running ??= follow()
      .catch(SendError)
      .finally(() => {
        running = undefined;
      });
  }
  await running;
  void initSalesforcePush();
}

/**
 * When the member comes back to the app: the operator may have changed something meanwhile, and that may be why they
 * come.
 */
export function followOnReturn(): void {
  const isKnown = !session().selectedBeneficiary || haveJustLoaded(MINUTE);
  void followChosen();
  if (!isKnown) void getSideBar();
}
