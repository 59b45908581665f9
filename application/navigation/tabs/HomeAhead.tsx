import { useEffect } from 'react';

import { useHomeDetails } from '@/features/home-data';

import { FrameConfig } from '../config';
import { Navigators } from '../names';

/** The home's code and record come while the member still waits for the rest, or chooses. */
export function HomeAhead() {
  useHomeDetails();
  useEffect(() => void FrameConfig[Navigators.START_NAVIGATOR]?.prepare?.().catch(() => undefined), []);
  return null;
}
