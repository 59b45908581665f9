import type { HttpResponse } from '@/core/http';
import { t, type TextKey } from '@/core/translations';
import type { Refusal } from '@/features/password-operations';
import { errorApiTreatment } from '@/features/sign-in';

/** What the back end says, if it is meant for members. */
export const treated = (response: HttpResponse<Refusal | undefined>, otherwise: TextKey) =>
  errorApiTreatment({ response, genericMessage: t(otherwise) });
