import { badStatusOf } from '@/core/http';
import type { PickedFile } from '@/core/platform/pickers';
import type { TextKey } from '@/core/translations';
import { sanitizeName } from '@/core/utils';

import type { UploadRules } from './uploads';

/** A file that the back end has. */
export interface Attachment {
  name: string;
  size?: number;
  /** The back end's own number of it. */
  code: string | number;
  /** Nobody answered its deletion, so it may be gone. */
  isUnsure?: boolean;
}

/** Whether there are files, and all of them for sure: then a step that has been passed need not be seen again. */
export const areStored = (files: Attachment[]): boolean => files.length > 0 && files.every(({ isUnsure }) => !isUnsure);

/** What became of an upload. `unknown`: nobody answered, so it may have arrived. */
export type UploadOutcome = Pick<Attachment, 'code'> | 'failed' | 'unknown';

export type Source = 'document' | 'photo' | 'camera';

/** Only a 200 that names the stored file counts; without the name it is as good as no answer. */
export function outcomeOf(statusCode: number, code?: string | number | null): UploadOutcome {
  if (statusCode === 200) return code === undefined || code === null ? 'unknown' : { code };
  return badStatusOf({ statusCode }) === 'noAnswer' ? 'unknown' : 'failed';
}

const MEGABYTE = 1024 * 1024;
const photos = ['image/png', 'image/jpeg', 'image/jpg'];

/** Why a file is not taken, if it isn't. */
export function refusalOf(file: PickedFile, source: Source, rules: UploadRules): TextKey | undefined {
  if (rules.checksKind && ![...photos, ...rules.documents].includes(file.type)) {
    return 'REIMBURSEMENT.FILE_UPLOAD.WRONG_KIND';
  }
  if (file.size === 0) return 'REIMBURSEMENT.FILE_UPLOAD.EMPTY';
  const isLimited = rules.limitsCamera || source !== 'camera';
  return isLimited && (file.size ?? 0) > 10 * MEGABYTE ? 'COMMON.FILE_TO_LARGE' : undefined;
}

/** A name without accents, signs and blanks, which would arrive as "%20" from phones; its ending in small letters. */
export function plainName(name: string): string {
  const [, stem = '', ending = ''] = /^(.*?)(\.\w+)?$/s.exec(sanitizeName(name)) ?? [];
  return (stem.trim().replace(/\s+/g, '_') || 'arquivo') + ending.toLowerCase();
}

/** As "2kb". */
export function formatBytes(size = 0): string {
  if (size <= 0) return '0 Bytes';
  const unit = size < 1024 ? 0 : size < MEGABYTE ? 1 : 2;
  return `${Math.round(size / 1024 ** unit)}${['Bytes', 'kb', 'mb'][unit]}`;
}

/** The list with one more file: in the place of its namesake, or at the end. */
export function withFile(files: Attachment[], file: Attachment, { replacesSameName }: UploadRules): Attachment[] {
  const isReplaced = replacesSameName && files.some(({ name }) => name === file.name);
  return isReplaced ? files.map((one) => (one.name === file.name ? file : one)) : [...files, file];
}
