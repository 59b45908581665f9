export interface Update {
  isMandatory: boolean;
}

declare global {
  /** What a journey in the browser pretends to be waiting. */
  var __updates: { store?: boolean; overTheAir?: Update; fails?: boolean; takes?: number } | undefined;
}
