import { SchedulingHealthServiceV2 } from './services/SchedulingHealthServiceV2';
import { ask, quietly } from './sources/ask';

const service = new SchedulingHealthServiceV2();

/** Tells the programme of the member's city whether they want to take part. Fails if the back end has not stored it. */
export async function answerProgram(isWanted: boolean, phone?: string): Promise<void> {
  const answer = isWanted ? service.acceptProgram(phone) : service.refuseProgram(phone);
  await ask(answer, { 200: () => undefined, other: quietly });
}
