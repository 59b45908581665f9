import { useState } from 'react';

import { useAuth } from '@/core/session';

import type { AccordionTypeEnum } from './AccordionData';

export function useAvailableFeatures() {
  const { selectedPlan, selectedBeneficiary } = useAuth();
  const [accordionOpened, setAccordionOpened] = useState<AccordionTypeEnum>();
  return {
    handleAccordionToggle: (type: AccordionTypeEnum) =>
      setAccordionOpened((opened) => (opened === type ? undefined : type)),
    viewState: { accordionOpened, selectedPlan, selectedBeneficiary },
  };
}
