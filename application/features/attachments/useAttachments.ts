import { useEffect, useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { badStatusOf, type HttpResponse, type UploadProgress } from '@/core/http';
import { pickDocument, pickPhoto, renamed, takePhoto, type PickedFile } from '@/core/platform/pickers';
import { CameraBlocked } from '@/core/platform/pickers.types';
import { withinTenSeconds } from '@/core/query';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { t, type TextKey } from '@/core/translations';
import { within } from '@/core/utils';
import { HttpStatusCode } from '@/core/vocabulary';
import { say } from '@/design-system';

import { plainName, refusalOf, withFile, type Attachment, type Source, type UploadOutcome } from './rules/files';
import type { UploadRules } from './rules/uploads';

export interface AttachmentsOptions {
  rules: UploadRules;
  /** The files of the step. Keep the list where it outlives the screen. */
  files: Attachment[];
  /**
   * Changes the list. It gets a function, because an upload and a deletion may end in any order and each must work on
   * the latest list.
   */
  onChange: (change: (files: Attachment[]) => Attachment[]) => void;
  /** Sends a file. Put it into the form as it is, and mark the request as `once`. `outcomeOf` reads the answer. */
  send: (file: PickedFile, onProgress: (progress: UploadProgress) => void) => Promise<UploadOutcome>;
  /**
   * Looks for a file whose upload got no answer, by the name with which it was sent. Returns its code, null if it has
   * not arrived, or undefined if nobody can tell.
   */
  find?: (name: string) => Promise<Attachment['code'] | null | undefined>;
  /** Deletes a file at the back end. Mark the request as `once`. The hook reads the answer and tells the member. */
  remove?: (file: Attachment) => Promise<HttpResponse>;
}

/** The file that the member has chosen, as long as it is not in the list yet. */
export interface PendingFile {
  file: PickedFile;
  state: 'waiting' | 'sending' | 'failed' | 'unknown';
  /** In per cent. */
  progress: number;
}

const pickers: Record<Source, (rules: UploadRules) => Promise<PickedFile | undefined>> = {
  document: ({ documents }) => pickDocument(documents),
  photo: pickPhoto,
  camera: takePhoto,
};

const { ok, notFound, unprocessableEntity } = HttpStatusCode;

/** Milliseconds. After that, a deletion counts as one without an answer, and the member can make it again. */
const PATIENCE = 10_000;

/**
 * Deletes a file and returns what is left of it: nothing, or the file. If no answer comes, it tries once more. If the
 * back end doesn't know the file then, it has been deleted.
 */
async function leftAfter(
  remove: NonNullable<AttachmentsOptions['remove']>,
  file: Attachment,
): Promise<Attachment | undefined> {
  const isSamePerson = person.hold();
  const { statusCode } = await remove(file);
  if (statusCode === ok) return undefined;
  if (file.isUnsure && [notFound, unprocessableEntity].some((status) => status === statusCode)) return undefined;
  if (file.isUnsure || badStatusOf({ statusCode }) !== 'noAnswer') return file;
  const unsure = { ...file, isUnsure: true };
  return isSamePerson() ? leftAfter(remove, unsure) : unsure;
}

/** Why the member can't go on yet: a file is being sent, its upload has failed, or it could not be taken. */
export type Hindrance = 'onItsWay' | 'failed' | TextKey;

/**
 * Lets a member attach files, one after the other: choose, check, send, list and delete them. `AttachmentList` and
 * `AddAttachment` show what it holds.
 */
export function useAttachments({ rules, files, onChange, send, find, remove }: AttachmentsOptions) {
  const [pending, setPending] = useState<PendingFile>();
  /**
   * True from the press until the file is there. Phones may close their picker long before that, because the file comes
   * from the cloud or is being made smaller.
   */
  const [isPicking, setIsPicking] = useState(false);
  const [isCameraBlocked, setIsCameraBlocked] = useState(false);
  const [error, setError] = useState<TextKey>();
  const [hindrance, setHindrance] = useState<Hindrance>();
  const [isPointedOut, setIsPointedOut] = useState(false);
  const [isReplaced, setIsReplaced] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
  /** Marks the file that is being chosen or sent. There is only one at a time. */
  const turn = useRef<object>(undefined);
  const latest = useRef(files);
  useEffect(() => {
    latest.current = files;
  }, [files]);
  // If the member has left the step, a file that the picker hands over later is ignored.
  useEffect(() => () => void (turn.current = undefined), []);

  const attach = (file: PickedFile, code: Attachment['code']) => {
    const name = rules.showsPickedName ? file.name : plainName(file.name);
    setIsReplaced(rules.replacesSameName && latest.current.some((one) => one.name === name));
    onChange((list) => withFile(list, { name, size: file.size, code }, rules));
    setPending(undefined);
    hinder();
  };
  const hinder = (why?: Hindrance) => {
    setHindrance(why);
    setIsPointedOut(false);
  };
  const look = async (name: string) => {
    try {
      return find && (await withinTenSeconds(find(plainName(name))));
    } catch (fault) {
      SendError(fault);
      return undefined;
    }
  };
  /** Finds out what became of a file whose upload got no answer. If it has arrived, it is added to the list. */
  const findLost = async (): Promise<'none' | 'found' | 'unknown'> => {
    if (!find || pending?.state !== 'unknown') return 'none';
    // While the app looks for the file, it counts as being sent, so that nothing else begins.
    setPending({ ...pending, state: 'sending', progress: 0 });
    const code = await look(pending.file.name);
    if (code !== undefined && code !== null) {
      attach(pending.file, code);
      return 'found';
    }
    setPending(pending);
    return code === null ? 'none' : 'unknown';
  };

  const sendFile = async (file: PickedFile) => {
    const lost = pending?.file;
    // If the member has chosen the same file again and it has already arrived, it isn't sent twice.
    if ((await findLost()) === 'found' && lost?.name === file.name && lost.size === file.size) return;
    setIsPicking(false);
    setPending({ file, state: 'sending', progress: 0 });
    const isSamePerson = person.hold();
    const outcome = await send(renamed(file, plainName(file.name)), ({ loaded, total }) => {
      if (total) setPending((now) => now && { ...now, progress: Math.round((loaded * 100) / total) });
    }).catch((fault): UploadOutcome => {
      SendError(fault);
      return 'failed';
    });
    const found = outcome === 'unknown' && isSamePerson() ? await look(file.name) : undefined;
    if (typeof outcome !== 'string') attach(file, outcome.code);
    else if (found !== undefined && found !== null) attach(file, found);
    else setPending({ file, state: outcome, progress: 0 });
  };

  /**
   * Runs one piece of work at a time, however often the member presses. `isWanted` tells the work whether the member
   * still waits for it.
   */
  const oneAtATime = async (work: (isWanted: () => boolean) => Promise<void>) => {
    if (turn.current) return;
    const own = (turn.current = {});
    const isWanted = () => turn.current === own;
    await work(isWanted).finally(() => {
      if (isWanted()) turn.current = undefined;
    });
  };

  /** Deletes a file, also in the list, and returns what is left of it. */
  const takeOut = async (file: Attachment): Promise<Attachment | undefined> => {
    if (!remove) return file;
    setIsRemoving(true);
    const answer = await within(
      PATIENCE,
      leftAfter(remove, file).then((left) => ({ left })),
    ).catch(SendError);
    const left = answer ? answer.left : { ...file, isUnsure: true };
    setIsRemoving(false);
    onChange((list) => list.flatMap((one) => (String(one.code) === String(file.code) ? (left ?? []) : one)));
    if (!left) say(t('REIMBURSEMENT.FILE_UPLOAD.REMOVED', { name: file.name }));
    return left;
  };
  const removeFile = async (file: Attachment) => {
    if (await takeOut(file)) showUnexpectedError();
  };

  const isSending = pending?.state === 'sending';
  const isOnItsWay = isPicking || isSending;
  return {
    rules,
    files,
    pending,
    error,
    hindrance,
    isPicking,
    isCameraBlocked,
    isSending,
    isOnItsWay,
    isReplaced,
    isRemoving,
    isPointedOut,
    canRemove: Boolean(remove),

    /** Lets the member choose a file. `onPicked` is called once there is one, and not if they change their mind. */
    pick: (source: Source, onPicked: () => void) =>
      oneAtATime(async (isWanted) => {
        setError(undefined);
        hinder();
        setIsCameraBlocked(false);
        setIsPicking(true);
        try {
          const file = await pickers[source](rules);
          if (!file || !isWanted()) return;
          onPicked();
          const refusal = refusalOf(file, source, rules);
          if (refusal) setError(refusal);
          else if (rules.sendsAtOnce) await sendFile(file);
          else setPending({ file, state: 'waiting', progress: 0 });
        } catch (fault) {
          if (fault instanceof CameraBlocked) return setIsCameraBlocked(true);
          SendError(fault);
          if (!isWanted()) return;
          onPicked();
          setError('REIMBURSEMENT.FILE_UPLOAD.NOT_READ');
        } finally {
          if (isWanted()) setIsPicking(false);
        }
      }),
    /** Sends the file that is waiting, or sends the one again that has failed. */
    sendPending: () => void (pending && oneAtATime(() => sendFile(pending.file))),
    /** Gives up a file that has been chosen but not sent. */
    dropPending: () => {
      turn.current = undefined;
      setIsPicking(false);
      setPending(undefined);
    },
    hideReplaced: () => setIsReplaced(false),
    remove: (file: Attachment) => void removeFile(file),
    hinder,
    /** Called when the member has read what is missing. A file that has failed comes into view. */
    goBackToFiles: () => {
      hinder();
      setIsPointedOut(hindrance === 'failed');
    },
    /**
     * Call this before the member goes on. Returns whether the back end has all files that were chosen. If not, the
     * member reads what is missing. What may have been deleted is deleted once more: only without any other file does
     * the member stay.
     */
    areAllThere: async (): Promise<boolean> => {
      if (isOnItsWay) {
        hinder('onItsWay');
        return false;
      }
      const left = await Promise.all(files.map((file) => (file.isUnsure ? takeOut(file) : file)));
      if (files.length > 0 && !left.some(Boolean)) return false;
      if (pending) {
        if ((await findLost()) !== 'found') hinder('failed');
      } else if (error) {
        // The member has read that this file could not be taken. Now they may go on without it.
        setError(undefined);
        hinder(error);
      } else return true;
      return false;
    },
  };
}

export type Attachments = ReturnType<typeof useAttachments>;
