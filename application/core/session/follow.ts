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
  // Another plan line has other colours. They stand on the cards, which may be waiting for what was found out here.
  if (isSamePerson() && selectedPlan?.nmPlano !== before?.nmPlano)
    void applyWalletThemeForBeneficiary(selectedBeneficiary, selectedPlan);
}

/**
 * Asks in the background what holds now for the chosen person and the plan: a suspension, an end, a new card. Nobody waits
 * for it, and a failure leaves all as it was. The push service is told whose phone this is, if it doesn't know yet.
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

/** The member is back in the app: what the office changed meanwhile may be why they come. */
export function followOnReturn(): void {
  const isKnown = !session().selectedBeneficiary || haveJustLoaded(MINUTE);
  void followChosen();
  if (!isKnown) void getSideBar();
}
