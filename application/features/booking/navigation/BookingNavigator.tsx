import '../texts';

import { useEffect, useState } from 'react';

import { SendError } from '@/core/reporting';
import { CustomHeader, FeedbackRequestError, Layout } from '@/design-system';
import { digitalDistrict, type BookingKind } from '@/features/booking-core';
import { bookingTitle, checkBooking } from '@/features/booking-gates';
import type { Opening } from '@/features/start-booking';
import { carried } from '@/navigation/carried';
import { goBack } from '@/navigation/moves';

import { bookingFlow, parts, type BookingFlow, type BookingState, type Step } from '../flow';
import { EndOfBooking, MemberOfBooking } from './closing';
import { above, initialParams, screens } from './screens';

export interface Params {
  schedulingType?: string;
  carried?: string;
}

const { Flow } = bookingFlow;
const kinds: readonly string[] = ['HEALTH', 'TELECONSULTATION', 'ODONTO', 'EXAM'] satisfies BookingKind[];

export const kindOf = ({ schedulingType = '' }: Params = {}): BookingKind =>
  kinds.includes(schedulingType) ? (schedulingType as BookingKind) : 'HEALTH';

interface Props {
  flow: BookingFlow;
  params?: Params;
  /** What has already happened in the booking. The gallery uses it to open a single step. */
  known?: Partial<BookingState>;
}

function begin({ flow, params = {}, known }: Props) {
  const kind = kindOf(params);
  const opening = carried<Opening>(params) ?? {};
  const isRemoteAndNew = kind === 'TELECONSULTATION' && !opening.scheduleData?.codeSchedule;
  const booking: BookingState = {
    flow,
    schedulingType: kind,
    scheduleData: { ...opening.scheduleData, ...(isRemoteAndNew && { district: digitalDistrict }) },
    neighborhoods: opening.neighborhoods,
    ...known,
  };
  const first = opening.step ?? flow.start(kind, opening);
  // Who moves an appointment is never stopped. Behind a banner that ends the flow another one looks at this.
  const isGated =
    !opening.isBehindPassword &&
    !opening.scheduleData?.codeSchedule &&
    parts[first] !== 'aside' &&
    !(first === 'banner' && flow.rules.isEndedByBanner);
  return { booking, first, isGated };
}

/** One booking, from its first step to the appointment. */
export function BookingNavigator(props: Props) {
  const [{ booking, first, isGated }] = useState(() => begin(props));
  const [gate, setGate] = useState<Step>();
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (!isGated) return;
    checkBooking(booking.schedulingType).then(
      (answer) => setGate(answer === 'open' ? first : answer),
      (error: unknown) => {
        SendError(error);
        setHasFailed(true);
      },
    );
  }, [isGated, booking, first, attempt]);

  if (hasFailed) {
    const retry = () => {
      setHasFailed(false);
      setAttempt(attempt + 1);
    };
    return (
      <Layout header={<CustomHeader title={bookingTitle(booking.schedulingType)} leftButtonAction={goBack} />}>
        <FeedbackRequestError onRetry={retry} />
      </Layout>
    );
  }
  if (isGated && !gate) return null;
  return <Steps flow={props.flow} first={gate ?? first} booking={booking} />;
}

interface StepsProps {
  flow: BookingFlow;
  first: Step;
  booking: BookingState;
}

function Steps({ flow, first, booking }: StepsProps) {
  const [steps] = useState(() =>
    Object.fromEntries(
      (Object.keys(flow.routes) as Step[]).map((step) => {
        const options = { animation: above.includes(step) ? 'slide_from_bottom' : 'ios_from_right' } as const;
        return [flow.routes[step], { Screen: screens[step], options, initialParams: initialParams[step] }];
      }),
    ),
  );
  return (
    <Flow steps={steps} first={flow.routes[first]} known={() => booking}>
      <MemberOfBooking />
      <EndOfBooking />
    </Flow>
  );
}
