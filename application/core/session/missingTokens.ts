import { getRealm } from '@/core/database';
import { hushErrors } from '@/core/feedback';
import { renewShown } from '@/core/query';
import { SendError } from '@/core/reporting';

import { getSideBar } from './sideBar';
import { session } from './store';
import { takeOver } from './takeOver';
import { choice, person } from './turns';

async function areMissing(): Promise<boolean> {
  const realm = await getRealm();
  return Boolean(realm.first('Token') && !realm.first('AccessToken'));
}

let running: Promise<void> | undefined;
let haveFailed = false;

async function bring(): Promise<void> {
  const { selectedBeneficiary, selectedPlan } = session();
  const realm = await getRealm();
  const isLatest = choice.hold();
  try {
    await takeOver(selectedBeneficiary!, selectedPlan, () => isLatest() && !realm.first('AccessToken'));
    // What was asked for without them has failed as well, and stands on the screen.
    if (haveFailed) void Promise.all([getSideBar(), renewShown()]);
    haveFailed = false;
  } catch (error) {
    SendError(error);
    haveFailed = true;
  }
}

/**
 * The app ended, or nobody answered, between a sign-in and the tokens of the person whom the phone still knows: they are
 * fetched before the first request that needs them. Tells whether requests may go out; before anybody is chosen they may.
 */
export async function bringMissingTokens(): Promise<boolean> {
  if (!session().token || !session().selectedBeneficiary || !(await areMissing())) return true;
  const isSamePerson = person.hold();
  running ??= bring().finally(() => {
    running = undefined;
  });
  await running;
  if (isSamePerson()) return !(await areMissing());
  // Whoever is chosen by now neither sends what somebody else asked for nor hears of it.
  hushErrors();
  return false;
}
