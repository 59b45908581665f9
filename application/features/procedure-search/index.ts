import './texts';

import { later } from '@/design-system';

export { openGuide, showUnitsFor, type GuideOpening } from './openGuide';
export type { Procedure } from './procedures';

/** Finds a procedure by its name and hands it over. */
export const MedicalGuideSelectProcedure = later(
  () => import('./MedicalGuideSelectProcedure'),
  'MedicalGuideSelectProcedure',
);
