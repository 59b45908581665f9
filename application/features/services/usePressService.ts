import { showUnexpectedError } from '@/core/feedback';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { useTeleHealthUrgency } from '@/features/urgent-care';
import { holdPlace } from '@/navigation/moves';

import type { Pressed } from './actions/openService';

const running = new Set<string>();
// The next person does not wait for what the former one pressed.
person.onNext(() => running.clear());

/** Opens services. One that is being opened is not started again; a failure is told, and the press can be repeated. */
export function usePressService() {
  const urgency = useTeleHealthUrgency();

  return async function press(pressed: Pressed): Promise<void> {
    if (running.has(pressed.id)) return;
    running.add(pressed.id);
    const isSamePerson = person.hold();
    const isHere = holdPlace();
    try {
      const { openService } = await import('./actions/openService');
      await openService(pressed, urgency);
    } catch (error) {
      // Who has signed off or changed the beneficiary meanwhile does not wait for it any longer.
      if (!isSamePerson()) return;
      SendError(error);
      if (isHere()) showUnexpectedError(() => press(pressed));
    } finally {
      running.delete(pressed.id);
    }
  };
}
