import type { IncomingHttpHeaders } from 'node:http';

import type { Account, Member } from '../members/types';
import type { State } from './state';

/** What a handler is given. Each kind of route adds the person whom the token names. */
export interface Call {
  query: Record<string, string>;
  /** The parts of the path written as `:name`. */
  params: Record<string, string>;
  /** The JSON body or the fields of a form (files come as `File`); an empty record when there is none. */
  body: Record<string, unknown>;
  headers: IncomingHttpHeaders;
  /** What this browser session has changed: toggles and members. */
  state: State;
}

export interface LoginCall extends Call {
  account: Account;
  /** Who signed in: the account's own person, or a dependant with the card of his own. */
  signedIn: Member;
}

export interface MemberCall extends LoginCall {
  /** The beneficiary whom the access token was given for. */
  member: Member;
}

/**
 * Gives the body of a 200: a record or list as JSON, a text as it is, bytes as a PDF file.
 * Nothing is a 204; `answer` and `refuse` give any other status.
 */
type Handler<Given> = (call: Given) => unknown;
type Routes<Given> = Record<`${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} /${string}`, Handler<Given>>;

/** The handlers of one area, by what a request must carry. */
export interface Area {
  /** Nothing at all: pages, pictures, beacons. */
  open?: Routes<Call>;
  /** The gateway key alone. */
  none?: Routes<Call>;
  /** The gateway key and the token given at sign-in. */
  login?: Routes<LoginCall>;
  /** The gateway key and the chosen beneficiary's access token. */
  access?: Routes<MemberCall>;
  /** The gateway key and the token of a migrated member's first access. */
  firstAccess?: Routes<LoginCall>;
}

export type Kind = keyof Area;

export const area = (routes: Area): Area => routes;

export class Answer {
  constructor(
    readonly status: number,
    readonly body?: unknown,
    readonly headers: Record<string, string> = {},
  ) {}
}

export const answer = (status: number, body?: unknown, headers?: Record<string, string>) =>
  new Answer(status, body, headers);

/** A refusal in the back end's usual form: `detail` is a JSON text that holds the reason to show. */
export const refuse = (status: number, reason: string) =>
  new Answer(status, { detail: JSON.stringify({ error: { invalidParams: { reason } } }) });

/** A handler that refuses a request without these fields, in the query or in the body. */
export const needs =
  <Given extends Call>(names: string, handle: Handler<Given>): Handler<Given> =>
  (call) => {
    const given = { ...call.query, ...call.body };
    const missing = names.split(' ').filter((name) => given[name] === undefined || given[name] === null);
    return missing.length > 0 ? answer(400, { detail: `Falta: ${missing.join(', ')}.` }) : handle(call);
  };

/** A list as the answer wraps it, or a 204 where there is nothing. */
export const listed = <Item, Wrapped = Item[]>(
  items: Item[],
  wrapped: (items: Item[]) => Wrapped = (all) => all as Wrapped,
): Wrapped | undefined => (items.length > 0 ? wrapped(items) : undefined);

/** A field of a body as text; anything but a text or a number counts as missing. */
export const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value).trim() : '';

export const digits = (value: unknown) => text(value).replace(/\D/g, '');

/**
 * Something that a route keeps for one member, account or session, made when first asked for.
 * It lives in the session that asked, so that two journeys never meet.
 */
export function kept<Owner extends object, Thing>(make: (owner: Owner) => Thing) {
  const things = new WeakMap<Owner, Thing>();
  return (owner: Owner): Thing => {
    if (!things.has(owner)) things.set(owner, make(owner));
    return things.get(owner) as Thing;
  };
}
