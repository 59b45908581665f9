import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { useTeleHealthUrgency } from '@/features/urgent-care';
import { holdPress } from '@/navigation/moves';

import type { Pressed } from './actions/openService';

/** What was pressed last, while it is being opened. */
let opening: { id: Pressed['id']; isWanted: () => boolean } | undefined;

/** Opens services. One that is being opened is not started again; a failure is told, and the press can be repeated. */
export function usePressService() {
  const urgency = useTeleHealthUrgency();

  return async function press(pressed: Pressed): Promise<void> {
    if (opening?.id === pressed.id && opening.isWanted()) return;
    const isSamePerson = person.hold();
    const isHere = holdPress();
    // Who has signed off or changed the beneficiary meanwhile does not wait for it any longer.
    const isWanted = () => isSamePerson() && isHere();
    const own = (opening = { id: pressed.id, isWanted });
    try {
      const { openService } = await import('./actions/openService');
      if (isWanted()) await openService(pressed, urgency, isWanted);
    } catch (error) {
      if (!isSamePerson()) return;
      SendError(error);
      if (isWanted()) showUnexpectedError(() => press(pressed));
    } finally {
      if (opening === own) opening = undefined;
    }
  };
}
