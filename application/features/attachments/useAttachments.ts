import { useEffect, useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import { badStatusOf, type HttpResponse, type UploadProgress } from '@/core/http';
import { pickDocument, pickPhoto, renamed, takePhoto, type PickedFile } from '@/core/platform/pickers';
import { CameraBlocked } from '@/core/platform/pickers.types';
import { withinTenSeconds } from '@/core/query';
import { SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { t, type TextKey } from '@/core/translations';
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
  /** The member wants to go on while a file is on its way. */
  const [isWaiting, setIsWaiting] = useState(false);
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
  };
  const look = async (name: string) => {
    try {
      return find && (await withinTenSeconds(find(plainName(name))));
    } catch (fault) {
      SendError(fault);
      return undefined;
    }
  };
  /**
   * Finds out what became of a file whose upload got no answer. If it has arrived, it is added to the list. Returns
   * whether it was.
   */
  const findLost = async (): Promise<boolean> => {
    if (!find || pending?.state !== 'unknown') return false;
    // While the app looks for the file, it counts as being sent, so that nothing else begins.
    setPending({ ...pending, state: 'sending', progress: 0 });
    const code = await look(pending.file.name);
    if (code === undefined || code === null) setPending(pending);
    else attach(pending.file, code);
    return code !== undefined && code !== null;
  };

  const sendFile = async (file: PickedFile, isWanted: () => boolean) => {
    const lost = pending?.file;
    // If the member has chosen the same file again and it has already arrived, it isn't sent twice.
    if ((await findLost()) && lost?.name === file.name && lost.size === file.size) return;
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
    else {
      setPending({ file, state: outcome, progress: 0 });
      if (rules.tellsFailure && isWanted()) showUnexpectedError();
    }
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

  const removeFile = async (file: Attachment) => {
    if (!remove) return;
    setIsRemoving(true);
    const { statusCode } = await remove(file).catch((fault): HttpResponse => {
      SendError(fault);
      return { statusCode: 0 };
    });
    setIsRemoving(false);
    // After a deletion without an answer, a file that the back end doesn't know has been deleted.
    const isGone =
      statusCode === ok || (file.isUnsure && [notFound, unprocessableEntity].some((status) => status === statusCode));
    const left = { ...file, isUnsure: file.isUnsure || badStatusOf({ statusCode }) === 'noAnswer' };
    onChange((list) => list.flatMap((one) => (String(one.code) !== String(file.code) ? one : isGone ? [] : left)));
    if (isGone) say(t('REIMBURSEMENT.FILE_UPLOAD.REMOVED', { name: file.name }));
    else showUnexpectedError();
  };

  const isSending = pending?.state === 'sending';
  const isOnItsWay = isPicking || isSending;
  const mustWait = () => {
    setIsWaiting(isOnItsWay);
    return isOnItsWay;
  };
  return {
    rules,
    files,
    pending,
    error,
    isWaiting: isWaiting && isOnItsWay,
    isPicking,
    isCameraBlocked,
    isSending,
    isReplaced,
    isRemoving,
    canRemove: Boolean(remove),

    /** Lets the member choose a file. `onPicked` is called once there is one, and not if they change their mind. */
    pick: (source: Source, onPicked: () => void) =>
      oneAtATime(async (isWanted) => {
        setError(undefined);
        setIsCameraBlocked(false);
        setIsWaiting(false);
        setIsPicking(true);
        try {
          const file = await pickers[source](rules);
          if (!file || !isWanted()) return;
          onPicked();
          const refusal = refusalOf(file, source, rules);
          if (refusal) setError(refusal);
          else if (rules.sendsAtOnce) await sendFile(file, isWanted);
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
    sendPending: () => void (pending && oneAtATime((isWanted) => sendFile(pending.file, isWanted))),
    /** Gives up a file that has been chosen but not sent. */
    dropPending: () => setPending(undefined),
    hideReplaced: () => setIsReplaced(false),
    remove: (file: Attachment) => void removeFile(file),
    /** Whether a file is on its way. The member reads that they have to wait for it. */
    mustWait,
    stopWaiting: () => setIsWaiting(false),
    /**
     * Call this before the member goes on. Returns whether nothing is on its way any more. A file whose answer got lost
     * is looked for; if it is the first one, the member sees it before they go on.
     */
    areAllThere: async (): Promise<boolean> => !mustWait() && (!(await findLost()) || files.length > 0),
  };
}

export type Attachments = ReturnType<typeof useAttachments>;
