import '../texts';

import { useState } from 'react';

import { digitalDistrict, type BookingKind } from '@/features/booking-core';
import type { Opening } from '@/features/start-booking';
import { carried } from '@/navigation/moves';

import { bookingFlow, type BookingFlow, type BookingState, type Step } from '../flow';
import { MemberOfBooking } from './MemberOfBooking';
import { above, screens } from './screens';

interface Params {
  schedulingType?: string;
  carried?: string;
}

const { Flow } = bookingFlow;
const kinds: readonly string[] = ['HEALTH', 'TELECONSULTATION', 'ODONTO', 'EXAM'] satisfies BookingKind[];

function begin(flow: BookingFlow, params: Params = {}) {
  const { schedulingType = '' } = params;
  const kind = kinds.includes(schedulingType) ? (schedulingType as BookingKind) : 'HEALTH';
  const opening = carried<Opening>(params) ?? {};
  const isRemoteAndNew = kind === 'TELECONSULTATION' && !opening.scheduleData?.codeSchedule;
  const booking: BookingState = {
    flow,
    schedulingType: kind,
    scheduleData: { ...opening.scheduleData, ...(isRemoteAndNew && { district: digitalDistrict }) },
    neighborhoods: opening.neighborhoods,
    isClosedSpecialty: false,
  };
  const first = opening.step ?? flow.start(kind, opening);
  return { booking, first: screens[first] ? first : 'place' };
}

/** One booking, from its first step to the appointment. */
export function BookingNavigator({ flow, params }: { flow: BookingFlow; params?: Params }) {
  const [{ booking, first }] = useState(() => begin(flow, params));
  const [steps] = useState(() =>
    Object.fromEntries(
      (Object.keys(flow.routes) as Step[]).flatMap((step) => {
        const Screen = screens[step];
        if (!Screen) return [];
        const options = { animation: above.includes(step) ? 'slide_from_bottom' : 'ios_from_right' } as const;
        return [[flow.routes[step], { Screen, options }]];
      }),
    ),
  );
  return (
    <Flow steps={steps} first={flow.routes[first]} known={() => booking}>
      <MemberOfBooking />
    </Flow>
  );
}
