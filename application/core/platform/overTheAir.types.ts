export interface Update {
  isMandatory: boolean;
}

declare global {
  /** The update of which a journey in the browser pretends that it is waiting. */
  var __updates: { store?: boolean; overTheAir?: Update; fails?: boolean; takes?: number } | undefined;
}
