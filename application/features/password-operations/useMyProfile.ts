import { badStatusOf } from '@/core/http';
import { done, refused, unexpected, useRequests } from '@/core/query';
import { t } from '@/core/translations';

import { ChangePasswordService, type CodeRequest, type NewPasswordRequest } from './ChangePasswordService';
import { detailOf, useUnconfirmed, type Refusal } from './refusals';

const service = new ChangePasswordService();

/** The steps to another password for members who are signed in. */
export function useMyProfile() {
  const { ask, ...state } = useRequests();
  const { refusal, other } = useUnconfirmed();

  /** Sends a code to the member's contacts; only a 200 says that it went out. */
  const changePasswordUser = (request: CodeRequest) =>
    ask(() => service.recoveryPassword(request), {
      200: done,
      204: (answer) => ({ ...refused(t('CREDENTIALS.UNKNOWN_MEMBER')), result: answer }),
      400: (answer) => refused(detailOf(answer, 'CREDENTIALS.UNKNOWN_MEMBER')),
      422: (answer) => refused(detailOf(answer, 'CREDENTIALS.UNKNOWN_MEMBER')),
      other: () => unexpected(),
    });

  /** False when it failed, nothing when no answer tells what became of the request. */
  const newPassword = (request: NewPasswordRequest) =>
    ask<Refusal | undefined, boolean>(() => service.newPassword(request), {
      200: () => done(true),
      204: () => done(true),
      400: (answer) => refusal(detailOf(answer, 'CREDENTIALS.PASSWORD_NOT_CREATED'), false),
      422: (answer) => refusal(detailOf(answer, 'CREDENTIALS.PASSWORD_NOT_CREATED'), false),
      other: (answer) => ({ ...other(answer), result: badStatusOf(answer) === 'noAnswer' ? undefined : false }),
    });

  /** Whether another code went out: an error has a body too. */
  const resend = async (request: { cdPessoa: string }) => !badStatusOf(await service.resendCode(request));

  return { ...state, changePasswordUser, newPassword, resend };
}
