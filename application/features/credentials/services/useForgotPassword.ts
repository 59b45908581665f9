import { done, refused, unexpected, useRequests } from '@/core/query';
import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { detailOf, useUnconfirmed, type RecoveryIdentity } from '@/features/password-operations';
import { ResetPasswordTaggingEnum } from '@/features/sign-in';

import { ForgotPasswordService, sentTo } from './ForgotPasswordService';
import { treated } from './refusals';

const service = new ForgotPasswordService();

const tellIfSent = (isSent: boolean) =>
  RegisterEvent(ResetPasswordTaggingEnum.SEND_VERIFICATION_TOKEN, { token_gerado_com_sucesso: isSent ? 'sim' : 'nao' });

/** The steps to a new password for members who are signed off. */
export function useForgotPassword() {
  const { ask, ...state } = useRequests();
  const { refusal, other } = useUnconfirmed();

  const checkUser = (identity: RecoveryIdentity) =>
    ask(() => service.checkUser(identity), {
      200: (answer) => (answer.body?.sucesso ? done(true) : refused(t('CREDENTIALS.UNKNOWN_MEMBER'))),
      204: () => refused(t('CREDENTIALS.UNKNOWN_MEMBER')),
      400: (answer) => refused(detailOf(answer, 'CREDENTIALS.UNKNOWN_MEMBER')),
      422: (answer) => refused(detailOf(answer, 'CREDENTIALS.UNKNOWN_MEMBER')),
      other: () => unexpected(),
    });

  /** Where the code went; nothing when none was sent. */
  const send = async (identity: RecoveryIdentity) => {
    const sent = await ask(() => service.sendCode(identity), {
      200: ({ body }) => done({ content: sentTo.read(body?.content, 'sent to') }),
      422: () => unexpected(),
      other: (answer) => unexpected(treated(answer, 'CREDENTIALS.CODE_NOT_SENT')),
    });
    void tellIfSent(Boolean(sent));
    return sent;
  };

  const resend = (identity: RecoveryIdentity) =>
    ask(() => service.resendCode(identity), {
      200: ({ body }) => done(sentTo.read(body?.content, 'sent to')),
      422: (answer) => refused(treated(answer, 'CREDENTIALS.CODE_NOT_RESENT')),
      other: (answer) => unexpected(treated(answer, 'CREDENTIALS.CODE_NOT_RESENT')),
    });

  /** Whether the code is the right one; nothing when that is not known. */
  const tokenValidate = (request: RecoveryIdentity & { token: string }) =>
    ask(() => service.tokenValidate(request), {
      200: ({ body }) => done<boolean>(body?.success === true),
      204: () => done(false),
      422: (answer) => ({ ...refused(treated(answer, 'CREDENTIALS.CODE_NOT_CHECKED')), result: false }),
      other: () => unexpected(),
    });

  const newPassword = (request: RecoveryIdentity & { cdSenha: string; contraSenha: string }) =>
    ask(() => service.newPassword(request), {
      200: () => done(true),
      204: () => done(true),
      400: (answer) => refusal(treated(answer, 'CREDENTIALS.PASSWORD_NOT_CREATED')),
      422: (answer) => refusal(treated(answer, 'CREDENTIALS.PASSWORD_NOT_CREATED')),
      other: (answer) => other(answer, 'CREDENTIALS.PASSWORD_NOT_CREATED'),
    });

  return { ...state, checkUser, send, resend, tokenValidate, newPassword };
}
