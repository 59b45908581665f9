import { code, object, type ValueOf } from '@/core/fields';

const created = object({ protocol: code, protocolCode: code, request: code, requestCode: code });

/** The codes by which the back end knows a new request. */
export type CreatedProtocol = ValueOf<typeof created>;

/**
 * Reads the codes from the answer to a request that was saved. Returns undefined if it wasn't. After a change the codes
 * are `known`, whatever the answer leaves out of them.
 */
export function createdIn(body: unknown, known?: CreatedProtocol): CreatedProtocol | undefined {
  const { content } = (body ?? {}) as { content?: unknown };
  try {
    return created.read(content, 'request');
  } catch {
    return content ? known : undefined;
  }
}
