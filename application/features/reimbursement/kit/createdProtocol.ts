import { code, object, type ValueOf } from '@/core/fields';

const created = object({ protocol: code, protocolCode: code, request: code, requestCode: code });

/** The codes by which the back end knows a new request. */
export type CreatedProtocol = ValueOf<typeof created>;

const answer = object({ content: created });

/** Reads the codes from an answer. Returns undefined if one of them is missing. */
export function createdIn(body: unknown): CreatedProtocol | undefined {
  try {
    return answer.read(body, 'request').content;
  } catch {
    return undefined;
  }
}
