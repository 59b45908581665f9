import { readFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

const pictures = resolve(__dirname, '../pictures');

const addressOf = (host = '127.0.0.1:4100') => `http://${host}/sandbox`;

/** The address of a page of this back end, as the one who asks reaches it. */
export const pageAddress = (host: string | undefined, page: string) => `${addressOf(host)}/pages/${page}`;

/** The address of a PDF file with this title and these lines. It opens by itself only: with a token or a key it is refused. */
export const documentAddress = (host: string | undefined, title: string, ...lines: string[]) =>
  `${addressOf(host)}/files/${encodeURIComponent(title)}?${new URLSearchParams({ texto: lines.join('\n') })}`;

/** Where a banner reports that it was seen or pressed. */
export const beaconAddress = (host: string | undefined, kind: string, place: number) =>
  `${addressOf(host)}/beacons/${kind}/${place}`;

export const pictureAddress = (host: string | undefined, name: string) => `${addressOf(host)}/pictures/${name}`;

/** A picture of the folder `pictures`, or nothing. */
export function readPicture(name: string): Buffer | undefined {
  if (!/^[\w-]+\.png$/.test(name)) return undefined;
  try {
    return readFileSync(join(pictures, name));
  } catch {
    return undefined;
  }
}

/**
 * A picture within its own address. The app turns http:// into https:// before it shows a banner or an article, and
 * this back end has no certificate.
 */
export const pictureInline = (name: string) => `data:image/png;base64,${readPicture(name)?.toString('base64') ?? ''}`;
