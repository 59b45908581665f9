import './texts';

import { later } from '@/design-system';

export { DotareBottomDrawer, type DotareBottomDrawerProps } from './DotareBottomDrawer';
export { DotareServiceHttp } from './DotareServiceHttp';
export { useDotare } from './useDotare';
export { useDotareHome } from './useDotareHome';

export const ConnectedDoctorAlert = later(() => import('./ConnectedDoctorAlert'), 'ConnectedDoctorAlert');
