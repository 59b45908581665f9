import { plan, type PlannedAppointment } from '../members/book';
import { changeMember, type OfficeChange } from '../members/office';
import { identify } from './identify';
import { answer, text, type Answer } from './route';
import type { ForcedAnswer, State } from './state';
import { now, type TokenKind } from './tokens';

interface Command {
  method: string;
  path: string;
  body: Record<string, unknown>;
  state: State;
  reset: () => State;
}

export interface Wishes {
  /** Forget everything that this session has changed, before the other wishes count. */
  reset?: boolean;
  toggles?: Record<string, boolean>;
  /** Answers to give instead of the usual ones; the newest counts. */
  answers?: ForcedAnswer[];
  /** All that a member has booked, by e-mail address, CPF or card number. */
  appointments?: Record<string, PlannedAppointment[]>;
  /** What the operator changes about a member meanwhile, named in the same way. */
  office?: Record<string, OfficeChange>;
  /** Kinds of tokens that are refused from now on, unless given later. */
  expire?: TokenKind[];
}

/** What tests ask of their own session. README.md lists it. */
export function control({ method, path, body, state, reset }: Command): Answer {
  if (method === 'GET' && path === '/sandbox/control/requests') return answer(200, state.requests);
  if (method === 'DELETE' && path === '/sandbox/control/requests') {
    state.requests = [];
    return answer(204);
  }
  if (path !== '/sandbox/control') return answer(404, { detail: 'There is no such control path.' });
  if (method === 'GET') return answer(200, { session: state.id, toggles: state.toggles, answers: state.forced });
  if (method !== 'POST') return answer(405);

  const wishes = body as Wishes;
  const wrong = Object.keys(wishes).find(
    (name) => !['reset', 'toggles', 'answers', 'appointments', 'office', 'expire'].includes(name),
  );
  if (wrong) return answer(400, { detail: `There is no control named "${wrong}".` });
  if (wishes.answers?.some((entry) => !text(entry.path).startsWith('/')))
    return answer(400, { detail: 'An answer needs a path.' });
  const current = wishes.reset ? reset() : state;
  for (const [who, planned] of Object.entries(wishes.appointments ?? {})) {
    const member = identify(current, who);
    if (!member) return answer(400, { detail: `There is no member "${who}".` });
    plan(member, planned);
  }
  for (const [who, change] of Object.entries(wishes.office ?? {})) {
    const member = identify(current, who);
    if (!member) return answer(400, { detail: `There is no member "${who}".` });
    changeMember(member, change);
  }
  Object.assign(current.toggles, wishes.toggles);
  current.forced.unshift(...(wishes.answers ?? []));
  for (const kind of wishes.expire ?? []) current.expired[kind] = now();
  return answer(200, { session: current.id, toggles: current.toggles, answers: current.forced });
}
