import { flag, object, optional, text } from '@/core/fields';
import type { HttpResponse } from '@/core/http';
import { done, refused, unexpected, useRequests } from '@/core/query';
import { detailOf, useUnconfirmed } from '@/features/password-operations';

import { treated } from './refusals';
import {
  RegisterService,
  type Beneficiary,
  type NewRegisterRequest,
  type RegisterUserRequest,
  type ValidateRequest,
} from './RegisterService';

const service = new RegisterService();

const checkAnswer = object({ existeCadastro: object({ success: optional(flag), msg: optional(text) }) });

/** Whether a beneficiary may sign up, and what to say when not; nothing when the answer cannot be read. */
function readCheck(detail: unknown) {
  try {
    return checkAnswer.read(JSON.parse(String(detail)), 'check').existeCadastro;
  } catch {
    return undefined;
  }
}

/** Without the person's code there is no next step. */
const registered = ({ body }: HttpResponse<{ cdPessoa?: string } | undefined>) =>
  body?.cdPessoa ? done(body.cdPessoa) : unexpected();

/** The steps of the sign-up. The change of password checks its code here too. */
export function useRegister() {
  const { ask, ...state } = useRequests();
  const { refusal, other } = useUnconfirmed();

  const checkRegister = (beneficiary: Beneficiary) =>
    ask(() => service.checkRegister(beneficiary), {
      200: ({ body }) => {
        const check = readCheck(body?.detail);
        if (!check) return unexpected();
        return check.success ? done(true) : refused(check.msg);
      },
      204: () => done(true),
      422: (answer) => refused(detailOf(answer, 'CREDENTIALS.UNKNOWN_MEMBER')),
      other: () => unexpected(),
    });

  const newRegister = (request: NewRegisterRequest) =>
    ask(() => service.newRegister(request), {
      200: registered,
      204: registered,
      400: (answer) => refused(treated(answer, 'CREDENTIALS.EMAIL_TAKEN')),
      422: (answer) => refused(treated(answer, 'CREDENTIALS.EMAIL_TAKEN')),
      other: () => unexpected(),
    });

  /** Whether the code is the right one; nothing when that is not known. */
  const validateTokenRegister = (request: { cdPessoa: string; cdToken: string }) =>
    ask<unknown, boolean>(() => service.validateTokenRegister(request), {
      200: () => done(true),
      204: () => done(true),
      422: () => done(false),
      other: () => unexpected(),
    });

  const registerUser = (request: RegisterUserRequest) =>
    ask(() => service.registerUser(request), {
      200: () => done(true),
      201: () => done(true),
      400: (answer) => refusal(treated(answer, 'CREDENTIALS.EMAIL_TAKEN')),
      422: (answer) => refusal(treated(answer, 'CREDENTIALS.EMAIL_TAKEN')),
      other,
    });

  return {
    ...state,
    checkRegister,
    validateRegister: (request: ValidateRequest) => service.validateRegister(request),
    newRegister,
    validateTokenRegister,
    resendTokenRegister: (request: { cdPessoa: string }) => service.resendTokenRegister(request),
    registerUser,
  };
}
