import '../texts';

import type { ComponentProps } from 'react';

import { examFlow, firstFlow, secondFlow } from '../flow';
import { BookingNavigator } from './BookingNavigator';

interface Props {
  route: { params?: ComponentProps<typeof BookingNavigator>['params'] };
}

export const ScheduleNavigator = ({ route }: Props) => <BookingNavigator flow={firstFlow} params={route.params} />;
export const ScheduleNavigatorV2 = ({ route }: Props) => <BookingNavigator flow={secondFlow} params={route.params} />;
export const ScheduleExamNavigator = ({ route }: Props) => <BookingNavigator flow={examFlow} params={route.params} />;
