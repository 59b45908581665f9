import { HttpStatusCode } from '@/core/vocabulary';

const { noContent, badRequest, notFound, unprocessableEntity } = HttpStatusCode;
/** The statuses by which the back end says that there is nothing for a month or year. */
export const nothingThen: readonly number[] = [noContent, badRequest, notFound, unprocessableEntity];
