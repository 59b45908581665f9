import './texts';

import { later } from '@/design-system';

export { checkBooking, checkCompany, isDefaultUser, type Gate } from './gate';
export { getOperationalCosts, TypeOperationalCosts, type OperationalCostsResult } from './getOperationalCosts';
export { bookingTitle } from './titles';

export const CompanyBlocked = later(() => import('./screens/CompanyBlocked'), 'CompanyBlocked');
export const CompanyPassword = later(() => import('./screens/CompanyPassword'), 'CompanyPassword');
export const Defaulting = later(() => import('./screens/Defaulting'), 'Defaulting');
export const PasswordForm = later(() => import('./screens/PasswordForm'), 'PasswordForm');
