import '../texts';

import { getFocusedRouteNameFromRoute, type RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { openFlow } from '@/features/start-booking';

import { examFlow, firstFlow, secondFlow, type BookingFlow } from '../flow';
import { BookingNavigator, kindOf, type Params } from './BookingNavigator';

interface Props {
  route: RouteProp<Record<string, Params | undefined>>;
}

/**
 * In a browser the member may come back to an address in the middle of a booking that has ended. Then a new booking
 * begins.
 */
function Opened({ flow, route }: Props & { flow: BookingFlow }) {
  const [isOver] = useState(() => getFocusedRouteNameFromRoute(route) !== undefined);
  const kind = kindOf(route.params);
  useEffect(() => {
    if (isOver) openFlow(flow.navigator, kind, {}, true);
  }, [isOver, flow, kind]);
  return isOver ? null : <BookingNavigator flow={flow} params={route.params} />;
}

export const ScheduleNavigator = (props: Props) => <Opened flow={firstFlow} {...props} />;
export const ScheduleNavigatorV2 = (props: Props) => <Opened flow={secondFlow} {...props} />;
export const ScheduleExamNavigator = (props: Props) => <Opened flow={examFlow} {...props} />;
