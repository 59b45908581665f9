import { isExam } from '@/features/booking-core';

import { useBookingOperations } from '../../../flow';
import { useChoices } from '../useChoices';
import type { Choosing } from '../useChoose';

const CLINICAL_GYNAECOLOGY = 451;

/**
 * Returns a function that books clinical gynaecology instead of the programme's specialty. If the list has no clinical
 * gynaecology, the programme's specialty is booked.
 */
export function useClinicalInstead(choose: Choosing['choose']) {
  const { now } = useBookingOperations();
  const { options } = useChoices();
  return () => {
    const clinical = options.find(({ choice }) => !isExam(choice) && choice.cdEspecialidade === CLINICAL_GYNAECOLOGY);
    const choice = clinical?.choice ?? now().tapped;
    if (choice) choose(choice, { isAfterProgramme: true });
  };
}
