/** Under which the details of a request are kept. */
export const detailsKey = (beneficiary?: string, nuControle?: string | number) => [
  'AuthorizationRequestDetails',
  beneficiary,
  nuControle,
];
