/** One entry of a list of states, cities or localities. */
export interface LocationOption {
  name: string;
  /** A state's code; for a city or locality its name as the back end wrote it. */
  value: string;
  /** `TypeLocalEnum`, in lists of localities. */
  type?: string;
  neighborhood?: string;
}

/** The kinds of locality. */
export const TypeLocalEnum = { CITY: 'CIDADE', ZONE: 'ZONA' } as const;
