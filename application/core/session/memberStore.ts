import { create } from 'zustand';

import { person } from './turns';

/**
 * What the app itself remembers about the member while it runs, such as what they have seen or begun. It is gone once the
 * session is somebody else's or nobody's. The query cache forgets sooner: it is for answers of the back end.
 */
export function createMemberStore<State extends object>(initial: () => State) {
  const store = create(initial);
  person.onNext(() => store.setState(initial(), true));
  return store;
}
