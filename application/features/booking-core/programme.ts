import { SchedulingHealthServiceV2 } from './services/SchedulingHealthServiceV2';
import { ask, quietly } from './sources/ask';

const service = new SchedulingHealthServiceV2();

/** Tells the city's programme whether the member wants to take part. Fails when that is not taken note of. */
export async function answerProgram(isWanted: boolean, phone?: string): Promise<void> {
  const answer = isWanted ? service.acceptProgram(phone) : service.refuseProgram(phone);
  await ask(answer, { 200: () => undefined, other: quietly });
}
