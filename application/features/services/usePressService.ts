import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { useTeleHealthUrgency } from '@/features/urgent-care';
import { holdPress } from '@/navigation/place';

import type { Pressed } from './actions/openService';

/** What was pressed last, while it is being opened. */
let opening: { id: Pressed['id']; isHere: () => boolean } | undefined;

/** Opens services. One that is being opened is not started again; a failure is told, and the press can be repeated. */
export function usePressService() {
  const urgency = useTeleHealthUrgency();

  return async function press(pressed: Pressed): Promise<void> {
    if (opening?.id === pressed.id && opening.isHere()) return;
    const isSamePerson = person.hold();
    const isHere = holdPress();
    const own = (opening = { id: pressed.id, isHere });
    try {
      const { openService } = await import('./actions/openService');
      if (isHere()) await openService(pressed, urgency, isHere);
    } catch (error) {
      if (!isSamePerson()) return;
      SendError(error);
      if (isHere()) showUnexpectedError();
    } finally {
      if (opening === own) opening = undefined;
    }
  };
}
