import type { QALogEntry } from './types';

const quoted = (text: string) => `'${text.replaceAll("'", "'\\''")}'`;
const isHarmless = (text: string) => /^[\w./:@%+,=~-]+$/.test(text);

function address({ baseURL, url }: QALogEntry): string {
  if (url.startsWith('http') || !baseURL) return url;
  return `${baseURL.replace(/\/$/, '')}/${url.replace(/^\//, '')}`;
}

/** Inside double quotes a shell still reads these signs. */
const header = (text: string) => (/["$`\\!]/.test(text) ? quoted(text) : `"${text}"`);

/** The request as a command that a shell runs as one command, whatever was sent. */
export function curlOf(entry: QALogEntry): string {
  const { method, requestHeaders = {}, request } = entry;
  const headers = Object.entries(requestHeaders)
    .filter(([name, value]) => name.toLowerCase() !== 'content-type' && value !== undefined && value !== null)
    .flatMap(([name, value]) => [value].flat().map((one) => `-H ${header(`${name.toLowerCase()}:${String(one)}`)}`));
  const target = address(entry);
  const body = typeof request === 'string' ? request : JSON.stringify(request ?? '').replace(/^""$/, '');
  return [
    'curl',
    method.toUpperCase() !== 'GET' && `-X ${isHarmless(method) ? method : quoted(method)}`,
    ...headers,
    isHarmless(target) ? target : quoted(target),
    // After -d a text that begins with "@" would name a file to be sent.
    body && `${body.startsWith('@') ? '--data-raw' : '-d'} ${quoted(body)}`,
  ]
    .filter(Boolean)
    .join(' ');
}
