import { create } from 'zustand';

import { person } from './turns';

/**
 * Makes a store for what the app itself remembers about the member while it runs, such as what they have seen or begun.
 * It is emptied when another person is chosen and at sign-off. The query cache is no place for this: it forgets after
 * hours.
 */
export function createMemberStore<State extends object>(initial: () => State) {
  const store = create(initial);
  person.onNext(() => store.setState(initial(), true));
  return store;
}
