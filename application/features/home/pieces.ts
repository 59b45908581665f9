import type { ComponentType } from 'react';

import { later } from '@/design-system';
import { MyFinancialSection } from '@/features/financial';
import { Reminders } from '@/features/reminders';

import { Banners } from './banners/Banners';
import { AccessManual } from './components/AccessManual';
import { DigitalInvoice } from './components/DigitalInvoice';
import { Shortcuts } from './components/Shortcuts';
import { NextSchedules } from './next-schedules/NextSchedules';

export interface Piece {
  name: string;
  /** Takes nothing and decides by itself whether it has something to show. Missing until its feature is built. */
  Component?: ComponentType;
}

/** What the home shows, from top to bottom. What stands below the first screenful comes after it. */
export const sections: Piece[] = [
  { name: 'shortcuts', Component: Shortcuts },
  { name: 'banners', Component: Banners },
  { name: 'hospital stay' },
  { name: 'next appointments', Component: NextSchedules },
  { name: 'member manual', Component: AccessManual },
  { name: 'finances', Component: MyFinancialSection },
  { name: 'refer a friend', Component: later(() => import('./components/ReferAFriend'), 'ReferAFriend') },
  { name: 'contents', Component: later(() => import('./contents/ContentsArea'), 'ContentsArea') },
  { name: 'app rating', Component: later(() => import('./rate-app/RateApp'), 'RateApp') },
];

/** The cards about the member's contract, under the search field. */
export const reminders: Piece = { name: 'reminders', Component: Reminders };

/** Drawers and dialogs over the home that several of its pieces open. */
export const overlays: Piece[] = [{ name: 'digital invoice subscription', Component: DigitalInvoice }];
