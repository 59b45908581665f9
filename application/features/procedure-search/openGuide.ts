import { SERVICE_TYPE_ENUM } from '@/core/vocabulary/medicalServiceTypes';
import { goTo } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

import type { Procedure } from './procedures';

/** With what a guide may begin besides its first step. */
export interface GuideOpening {
  place: { city: string; state: string; uf: string; isByManual: boolean; lat?: number; long?: number };
  service: string;
  procedure: Procedure;
}

let last = Date.now();

/** Opens a provider guide with a search of its own, also where another one is open below. */
export function openGuide(navigator: string, opening?: GuideOpening): void {
  goTo(navigator, undefined, { guide: String((last += 1)) }, opening);
}

/**
 * For members who can't book a procedure in the app. Shows the units that offer it, around the place of the booking.
 */
export const showUnitsFor = (procedure: Procedure, place: GuideOpening['place']): void =>
  openGuide(Navigators.MEDICAL_GUIDE_NAVIGATOR, { place, procedure, service: SERVICE_TYPE_ENUM.SERVICOS_AUXILIARES });
