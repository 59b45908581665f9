import './texts';

import { later } from '@/design-system';

export type { Procedure } from './procedures';

/** Finds a procedure by its name and hands it over. */
export const MedicalGuideSelectProcedure = later(
  () => import('./MedicalGuideSelectProcedure'),
  'MedicalGuideSelectProcedure',
);
