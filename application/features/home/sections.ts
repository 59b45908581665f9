import type { ComponentType } from 'react';

import { later } from '@/design-system';
import { MyFinancialSection } from '@/features/financial';
import { MyHospitalizationSection } from '@/features/hospitalization';

import { Banners } from './banners/Banners';
import { AccessManual } from './components/AccessManual';
import { Shortcuts } from './components/Shortcuts';
import { NextSchedules } from './next-schedules/NextSchedules';

/**
 * What the home shows, from top to bottom; each decides by itself whether it has something to show. The code of what
 * stands below the first screenful comes after it.
 */
export const sections: ComponentType[] = [
  Shortcuts,
  Banners,
  MyHospitalizationSection,
  NextSchedules,
  AccessManual,
  MyFinancialSection,
  later(() => import('./components/ReferAFriend'), 'ReferAFriend'),
  later(() => import('./contents/ContentsArea'), 'ContentsArea'),
  later(() => import('./rate-app/RateApp'), 'RateApp'),
];
