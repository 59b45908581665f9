export const HttpStatusCode = {
  ok: 200,
  created: 201,
  accepted: 202,
  noContent: 204,
  badRequest: 400,
  unauthorized: 401,
  forbidden: 403,
  notFound: 404,
  preconditionFailed: 412,
  unprocessableEntity: 422,
  serverError: 500,
  serviceUnavailable: 503,
} as const;

/** The state of a request, as screens and hooks hold it. */
export const loadingStatesEnum = {
  STAND_BY: 'stand-by',
  PENDING: 'pending',
  DONE: 'done',
  ERROR: 'error',
} as const;
export type loadingStatesEnum = (typeof loadingStatesEnum)[keyof typeof loadingStatesEnum];
