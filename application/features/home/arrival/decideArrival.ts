export interface ArrivalState {
  /** The status of the request for mandatory notices. Undefined if the member needn't read any. */
  noticesStatus?: number;
  /** There are some, and the member has not left them behind. */
  hasNotices: boolean;
  isWelcomeDue: boolean;
  hasReviews: boolean;
}

export type Arrival = 'notices' | 'welcome' | 'reviews' | 'stay';

/** What a member who comes home sees first. */
export function decideArrival(state: ArrivalState): Arrival {
  if (state.hasNotices) return 'notices';
  // If the request for notices failed there may be some, and they come before the welcome.
  if (state.isWelcomeDue) return state.noticesStatus === 0 ? 'stay' : 'welcome';
  return state.hasReviews ? 'reviews' : 'stay';
}
