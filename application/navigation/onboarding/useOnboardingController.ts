import { useEffect, useState } from 'react';
import { useWindowDimensions, type LayoutChangeEvent } from 'react-native';

import { firstAccessStates, getRealm, onboardingStates } from '@/core/database';
import { analyticsLogEvent, eventNames, SendError } from '@/core/reporting';

import { replaceWith } from '../moves';
import { Navigators, Screens } from '../names';
import { createPager } from './createPager';
import { stepsData } from './stepsData';

/**
 * Remembers that the member has seen these pages, which show once on each phone. The first choice of plan and
 * beneficiary comes next, unless it has been made.
 */
async function registerOnboardingStates(): Promise<void> {
  try {
    const realm = await getRealm();
    await realm.write((writer) => writer.save('Onboarding', { onboarding: onboardingStates.DONE }));
    const isChosen = realm.first('FirstAccess')?.firstAccess === firstAccessStates.DONE;
    replaceWith(isChosen ? Navigators.TAB_NAVIGATOR : Screens.CONTRACT_SELECTION_INITIAL);
  } catch (error) {
    SendError(error);
  }
}

export function useOnboardingController() {
  const [pager] = useState(() => createPager(stepsData.length));
  const [page, setPage] = useState(0);
  const [pageWidth, setPageWidth] = useState(useWindowDimensions().width);

  useEffect(() => {
    const id = pager.position.addListener(({ value }) => setPage(Math.round(value)));
    return () => pager.position.removeListener(id);
  }, [pager]);

  return {
    pager,
    page,
    pageWidth,
    measure: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
      pager.setWidth(layout.width);
      setPageWidth(layout.width);
    },
    goToPreviousStep: () => pager.step(-1),
    goToNextStep: () => pager.step(1),
    finishOnboarding: () => void registerOnboardingStates(),
    handleExitOnboarding: () => {
      void registerOnboardingStates();
      void analyticsLogEvent(eventNames.SKIP_ONBOARDING);
    },
  };
}
