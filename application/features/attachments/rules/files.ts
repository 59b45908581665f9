import { badStatusOf } from '@/core/http';
import type { PickedFile } from '@/core/platform/pickers';
import type { TextKey } from '@/core/translations';
import { sanitizeName } from '@/core/utils';

import type { UploadRules } from './uploads';

/** A file that the back end has stored. */
export interface Attachment {
  name: string;
  size?: number;
  /** The back end's code for the file. */
  code: string | number;
  /** The member has deleted it, but no answer came. So the back end may not have it any more. */
  isUnsure?: boolean;
}

/**
 * What became of an upload: the code of the stored file, or why there is none. `unknown` means that no answer came, so
 * the file may have arrived.
 */
export type UploadOutcome = Pick<Attachment, 'code'> | 'failed' | 'unknown';

export type Source = 'document' | 'photo' | 'camera';

/**
 * Reads the answer to an upload. Only a 200 with the code of the stored file is a success. A 200 without it counts as
 * no answer.
 */
export function outcomeOf(statusCode: number, code?: string | number | null): UploadOutcome {
  if (statusCode === 200) return code === undefined || code === null ? 'unknown' : { code };
  return badStatusOf({ statusCode }) === 'noAnswer' ? 'unknown' : 'failed';
}

const MEGABYTE = 1024 * 1024;
const photos = ['image/png', 'image/jpeg', 'image/jpg'];

/** The reason why a file can't be taken, if there is one. */
export function refusalOf(file: PickedFile, source: Source, rules: UploadRules): TextKey | undefined {
  if (rules.checksKind && ![...photos, ...rules.documents].includes(file.type)) {
    return 'REIMBURSEMENT.FILE_UPLOAD.WRONG_KIND';
  }
  if (file.size === 0) return 'REIMBURSEMENT.FILE_UPLOAD.EMPTY';
  const isLimited = rules.limitsCamera || source !== 'camera';
  return isLimited && (file.size ?? 0) > 10 * MEGABYTE ? 'COMMON.FILE_TO_LARGE' : undefined;
}

/**
 * Removes accents, signs and blanks from a file's name, because phones would send a blank as "%20". The ending is
 * written in small letters.
 */
export function plainName(name: string): string {
  const [, stem = '', ending = ''] = /^(.*?)(\.\w+)?$/s.exec(sanitizeName(name)) ?? [];
  return (stem.trim().replace(/\s+/g, '_') || 'arquivo') + ending.toLowerCase();
}

/** Writes a size as "2kb". */
export function formatBytes(size = 0): string {
  if (size <= 0) return '0 Bytes';
  const unit = size < 1024 ? 0 : size < MEGABYTE ? 1 : 2;
  return `${Math.round(size / 1024 ** unit)}${['Bytes', 'kb', 'mb'][unit]}`;
}

/** Adds a file to the list. It replaces one with the same name if the rules say so. */
export function withFile(files: Attachment[], file: Attachment, { replacesSameName }: UploadRules): Attachment[] {
  const isReplaced = replacesSameName && files.some(({ name }) => name === file.name);
  return isReplaced ? files.map((one) => (one.name === file.name ? file : one)) : [...files, file];
}
