import type { RemoteDocument } from './documents.types';
import { shareFile } from './share';

export async function fetchDocument({ address, headers }: RemoteDocument): Promise<string> {
  const answer = await fetch(address, { headers });
  if (answer.status !== 200) throw new Error(`The document could not be fetched: ${answer.status}.`);
  return URL.createObjectURL(await answer.blob());
}

export async function writeDocument(base64: string, _title: string): Promise<string> {
  const bytes = Uint8Array.from(atob(base64), (sign) => sign.charCodeAt(0));
  return URL.createObjectURL(new Blob([bytes], { type: 'application/pdf' }));
}

export async function saveDocument(document: RemoteDocument): Promise<void> {
  const uri = await fetchDocument(document);
  await shareFile({ uri, name: `${document.title}.pdf`, type: 'application/pdf' }, document.title);
}
