// On its own, so that services can send the plan codes without loading texts and links.

/** The brand's company plan codes; requests that take a single one send the first. */
export const COMPANY_ID: [number, ...number[]] = [14];
