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
    // Without the tokens, the requests of the screens have failed as well.
    if (haveFailed) void Promise.all([getSideBar(), renewShown()]);
    haveFailed = false;
  } catch (error) {
    SendError(error);
    haveFailed = true;
  }
}

/**
 * Fetches the tokens of the chosen person if they are missing. That happens when the app ended, or nobody answered,
 * between the sign-in and the request for them. The HTTP client calls this before each request that needs them. Returns
 * whether requests may go out; that is also so before anybody is chosen.
 */
export async function bringMissingTokens(): Promise<boolean> {
  if (!session().token || !session().selectedBeneficiary || !(await areMissing())) return true;
  const isSamePerson = person.hold();
  running ??= bring().finally(() => {
    running = undefined;
  });
  await running;
  if (isSamePerson()) return !(await areMissing());
  // Another person has been chosen meanwhile. They must neither send what the former one asked for nor see that it
  // failed.
  hushErrors();
  return false;
}
