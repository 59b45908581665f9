import { send } from './transport';
import type { HttpResponse } from './types';

/** Loads a file from a plain link. The link's host gets neither the member's token nor the gateway key. */
export async function fetchFile(address: string): Promise<HttpResponse<ArrayBuffer>> {
  if (!/^https?:\/\//i.test(address)) return { statusCode: 0 };
  const { statusCode, body } = await send({ url: address, method: 'get', responseType: 'arraybuffer' });
  return { statusCode, body: body as ArrayBuffer | undefined };
}
