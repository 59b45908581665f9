import { aside } from '@/core/utils';
import { useWebView, CHAT_FLOW, ChatRoomFlow, logOpenChatEvent } from '@/features/online-chat';
import { BookingRequestError, type BookedAppointment, type Booking } from '@/features/booking-core';
import { goHome } from '@/navigation/moves';

import { useBookingOperations, useSource, useSteps, type Step } from '../../flow';
import type { End } from './script';

export interface Arrival {
  /** Changes the booking and opens the next step. For the online chat this may fail. */
  go: () => void | Promise<void>;
  /** An appointment that the member already has for this specialty. */
  booked?: BookedAppointment;
}

/** Returns a function that prepares what follows a conversation. */
export function useEnds() {
  const source = useSource();
  const { next, back } = useSteps();
  const { now, followTriage } = useBookingOperations();
  const { handleChangeRouteWebView } = useWebView();

  /**
   * Returns the next step for a visit. If no neighbourhood offers the specialty but there may be teleconsultations, the
   * units open at once.
   */
  async function stepInPerson(booking: Booking, { specialty }: End & { type: 'book' }): Promise<Step> {
    if (!booking.scheduleData.district?.byManual) return 'units';
    if (specialty.telemedicina !== 'S') return 'neighborhoods';
    const wanted = { ...booking, scheduleData: { ...booking.scheduleData, specialty } };
    const found = await aside(source.getNeighborhoods(wanted));
    return found?.list.length ? 'neighborhoods' : 'units';
  }

  async function openSupport() {
    if (!(await handleChangeRouteWebView(ChatRoomFlow.SAC))) throw new BookingRequestError(0);
    await logOpenChatEvent({ chatRoom: ChatRoomFlow.SAC, chatFlow: CHAT_FLOW.GUIDE_HEALTH });
    goHome();
  }

  return async (end: End): Promise<Arrival> => {
    if (end.type === 'leave') return { go: back };
    if (end.type === 'support') return { go: openSupport };
    const looking = aside(source.findBooked(end.specialty));
    const step = end.isRemote ? 'hours' : await stepInPerson(now(), end);
    const booked = await looking;
    const go = () => {
      followTriage(end.specialty, end.isRemote, booked);
      next(step, { cameByScript: true });
    };
    return { go, booked };
  };
}
