import { send } from './transport';
import type { HttpResponse } from './types';

/** The file of a plain link, which is shown neither the member's token nor the gateway key. */
export async function fetchFile(address: string): Promise<HttpResponse<ArrayBuffer>> {
  if (!/^https?:\/\//i.test(address)) return { statusCode: 0 };
  const { statusCode, body } = await send({ url: address, method: 'get', responseType: 'arraybuffer' });
  return { statusCode, body: body as ArrayBuffer | undefined };
}
