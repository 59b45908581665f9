import { useMemo } from 'react';
import type { StoreApi } from 'zustand/vanilla';

import { createFlow } from '@/design-system';
import type { Procedure } from '@/features/procedure-search';

import type { GuideDefinition, Search } from './definition';
import type { GuidePlace, Specialty, UnitType } from './records';

/** A search in a guide, from its first step to its last. */
export interface GuideState extends Partial<Search> {
  readonly guide: GuideDefinition;
  /** The neighbourhood that the member has chosen by name. No search contains it. */
  neighborhood?: string;
}

export const guideFlow = createFlow<GuideState>();
export const useGuideState = guideFlow.useKnown;
export const useGuide = () => useGuideState(({ guide }) => guide);

const nothingChosen = {
  service: undefined,
  specialty: undefined,
  procedure: undefined,
  unitType: undefined,
  neighborhood: undefined,
};

export function operationsOn({ getState, setState }: StoreApi<GuideState>) {
  return {
    setPlace: (place: GuidePlace) => setState({ place }),
    chooseService: (service: string) => {
      if (getState().service !== service)
        setState({ service, specialty: undefined, procedure: undefined, neighborhood: undefined });
    },
    setSpecialty: (specialty?: Specialty) => setState({ specialty }),
    setNeighborhood: (neighborhood: string) => setState({ neighborhood }),
    setProcedure: (procedure?: Procedure) => setState({ procedure }),
    setUnitType: (unitType?: UnitType) => setState({ unitType }),
    /** Gives up everything but the place. */
    resetStates: () => setState(nothingChosen),
    /** The search as it is now. Undefined if something is still missing for it. */
    search: (): Search | undefined => {
      const { guide: _, neighborhood: __, place, ...choices } = getState();
      return place && { place, ...choices };
    },
  };
}

export function useGuideOperations() {
  const store = guideFlow.useFlowStore();
  return useMemo(() => operationsOn(store), [store]);
}
