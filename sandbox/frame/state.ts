import { randomBytes } from 'node:crypto';
import type { IncomingHttpHeaders } from 'node:http';

import { createAccounts } from '../members/table';
import type { Account, Member } from '../members/types';
import { brazilianDay } from './dates';
import type { Claims, TokenKind } from './tokens';

export interface ReceivedRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  headers: IncomingHttpHeaders;
  body: unknown;
  status: number;
  at: string;
}

/** What a test asked for instead of the usual answer. */
export interface ForcedAnswer {
  /** A path, or the beginning of one followed by `*`. */
  path: string;
  method?: string;
  status?: number;
  body?: unknown;
  /** Milliseconds before the answer. */
  delay?: number;
  /** The request is carried out, yet its answer never arrives. */
  lost?: boolean;
  /** The request is carried out, though `status` or `body` say something else. */
  done?: boolean;
  /** For so many requests; for all when left out. */
  times?: number;
}

/** Everything that one browser session sees and has changed. */
export class State {
  toggles: Record<string, boolean> = {};
  forced: ForcedAnswer[] = [];
  requests: ReceivedRequest[] = [];
  readonly usedTokens = new Set<string>();
  readonly expired: Partial<Record<TokenKind, number>> = {};
  readonly day = brazilianDay(new Date());
  private known?: Account[];

  constructor(readonly id: string) {}

  /** All demo accounts, in this session's own copy. */
  get accounts(): Account[] {
    return (this.known ??= createAccounts());
  }

  get members(): Member[] {
    return this.accounts.flatMap((account) => account.plans.flatMap((plan) => plan.members));
  }

  isExpired({ kind, at, jti }: Claims) {
    return at <= (this.expired[kind] ?? 0) || this.usedTokens.has(jti);
  }
}

const mostSessions = 300;

export class Sessions {
  private readonly states = new Map<string, State>();

  /** The session of this name. It starts anew with each day, since its dates were worked out from the day before. */
  get(id: string): State {
    const found = this.states.get(id);
    const state = found?.day === brazilianDay(new Date()) ? found : new State(id);
    this.states.delete(id);
    this.states.set(id, state);
    const [oldest] = this.states.keys();
    if (this.states.size > mostSessions && oldest) this.states.delete(oldest);
    return state;
  }

  create = () => this.get(randomBytes(8).toString('hex'));

  reset(id: string): State {
    this.states.delete(id);
    return this.get(id);
  }
}
