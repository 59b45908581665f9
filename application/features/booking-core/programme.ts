import { SchedulingHealthServiceV2 } from './services/SchedulingHealthServiceV2';
import { BookingRequestError } from './sources/ask';

const service = new SchedulingHealthServiceV2();

/** Tells the programme of the member's city whether they want to take part. Fails if the back end has not stored it. */
export async function answerProgram(isWanted: boolean, phone?: string): Promise<void> {
  const { statusCode } = await (isWanted ? service.acceptProgram(phone) : service.refuseProgram(phone));
  if (statusCode !== 200) throw new BookingRequestError(statusCode);
}
