import '../texts';

import type { ComponentProps } from 'react';

import { secondFlow } from '../flow';
import { BookingNavigator } from './BookingNavigator';

interface Props {
  route: { params?: ComponentProps<typeof BookingNavigator>['params'] };
}

export const ScheduleNavigatorV2 = ({ route }: Props) => <BookingNavigator flow={secondFlow} params={route.params} />;
