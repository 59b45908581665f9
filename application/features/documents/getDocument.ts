import { CorvaneApiSignedInFactory, fetchFile } from '@/core/http';
import { fromBase64 } from '@/core/utils';
import { HttpStatusCode } from '@/core/vocabulary';

/** Where a PDF document comes from. */
export type DocumentSource =
  /** The own back end, asked with the chosen beneficiary's access. */
  | { path: string; params?: Record<string, unknown> }
  /** An address of its own, asked without any header. One that serves for a while only is asked for at each try. */
  | { link: string | (() => Promise<string>) }
  /** What the app holds already, as a data address or not. */
  | { base64: string }
  | { bytes: Uint8Array<ArrayBuffer> };

const dataAddress = /^data:application\/pdf;base64,/;

const addressOf = async (link: string | (() => Promise<string>)) => (typeof link === 'string' ? link : link());

async function bytesOf(source: DocumentSource): Promise<Uint8Array<ArrayBuffer>> {
  if ('bytes' in source) return source.bytes;
  if ('base64' in source) return fromBase64(source.base64.replace(dataAddress, ''));
  const { statusCode, body } = await ('link' in source
    ? fetchFile(await addressOf(source.link))
    : CorvaneApiSignedInFactory().request<ArrayBuffer>({
        method: 'get',
        url: source.path,
        params: source.params,
        asBytes: true,
      }));
  if (statusCode !== HttpStatusCode.ok || !body) throw new Error(`The document did not come: ${statusCode}`);
  return new Uint8Array(body);
}

/** How it begins. Some programs put a byte-order mark or empty lines before it, which no reader minds. */
const beginning = /^(\xEF\xBB\xBF)?\s*%PDF/;

/** The document's bytes. Fails for everything that is no PDF, a good answer with a page or an error in it included. */
export async function getDocument(source: DocumentSource): Promise<Uint8Array<ArrayBuffer>> {
  const bytes = await bytesOf(source);
  if (!beginning.test(String.fromCharCode(...bytes.subarray(0, 64)))) throw new Error('The file is no PDF document');
  return bytes;
}
