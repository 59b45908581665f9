import { code, object, type ValueOf } from '@/core/fields';

const created = object({ protocol: code, protocolCode: code, request: code, requestCode: code });

/** The codes that the back end knows a request by. */
export type CreatedProtocol = ValueOf<typeof created>;

const answer = object({ content: created });

/** Nothing when the answer does not tell them all. */
export function createdIn(body: unknown): CreatedProtocol | undefined {
  try {
    return answer.read(body, 'request').content;
  } catch {
    return undefined;
  }
}
