import { useEffect } from 'react';

import { useHomeDetails } from '@/features/home-data';

import { FrameConfig } from '../config';
import { Navigators } from '../names';

/**
 * Loads the home's code and appointments while the member is still waiting for something else, or choosing a person.
 */
export function HomeAhead() {
  useHomeDetails();
  useEffect(() => void FrameConfig[Navigators.START_NAVIGATOR]?.prepare?.().catch(() => undefined), []);
  return null;
}
