import { done, useRequests } from '@/core/query';
import { useUnconfirmed } from '@/features/password-operations';

import { FirstAccessService, type FirstAccessRequest } from './FirstAccessService';
import { treated } from './refusals';

const service = new FirstAccessService();

/** Members of the former app set a password for this one. */
export function useFirstAccess() {
  const { ask, ...state } = useRequests();
  const { refusal, other } = useUnconfirmed();
  const firstAccessPassword = (request: FirstAccessRequest) =>
    ask(() => service.newPassword(request), {
      200: () => done(true),
      201: () => done(true),
      204: () => done(true),
      400: (answer) => refusal(treated(answer, 'CREDENTIALS.PASSWORD_NOT_CREATED')),
      422: (answer) => refusal(treated(answer, 'CREDENTIALS.PASSWORD_NOT_CREATED')),
      other: (answer) => other(answer, 'CREDENTIALS.PASSWORD_NOT_CREATED'),
    });
  return { ...state, firstAccessPassword };
}
