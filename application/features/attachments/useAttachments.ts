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
  /** The step's own list, kept where it outlives the screen. */
  files: Attachment[];
  /** Changes that list as it stands then: an upload and a deletion may end in any order. */
  onChange: (change: (files: Attachment[]) => Attachment[]) => void;
  /** Sends the file, which goes into the form as it is, marked `once`. `outcomeOf` reads the answer. */
  send: (file: PickedFile, onProgress: (progress: UploadProgress) => void) => Promise<UploadOutcome>;
  /**
   * The code of a file whose upload nobody answered, by the name it was sent with: null when it has not arrived, nothing while
   * nobody can tell.
   */
  find?: (name: string) => Promise<Attachment['code'] | null | undefined>;
  /** Deletes it at the back end, marked `once`. The answer is read here, and the member told. */
  remove?: (file: Attachment) => Promise<HttpResponse>;
}

/** The one file that was chosen and is not in the list yet. */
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

/** Nobody is held for longer by a deletion: it counts as one that nobody answered, and can be made again. */
const PATIENCE = 10_000;

/**
 * Deletes a file, and gives what is left of it. A deletion that nobody answered is made once more: what the back end
 * doesn't know then is what has gone.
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

/** Why the member can't go on yet: a file is on its way, its upload failed, or it wasn't taken at all. */
export type Hindrance = 'onItsWay' | 'failed' | TextKey;

/** Lets a member attach files one by one: pick, check, send, list and remove. The pieces beside it show what it holds. */
export function useAttachments({ rules, files, onChange, send, find, remove }: AttachmentsOptions) {
  const [pending, setPending] = useState<PendingFile>();
  /** Phones may have closed their picker long before the file is there: it comes from the cloud, or is made smaller. */
  const [isPicking, setIsPicking] = useState(false);
  const [isCameraBlocked, setIsCameraBlocked] = useState(false);
  const [error, setError] = useState<TextKey>();
  const [hindrance, setHindrance] = useState<Hindrance>();
  const [isPointedOut, setIsPointedOut] = useState(false);
  const [isReplaced, setIsReplaced] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
  /** The one file at work, from its choice on. */
  const turn = useRef<object>(undefined);
  const latest = useRef(files);
  useEffect(() => {
    latest.current = files;
  }, [files]);
  // What comes from the picker once the step was left belongs to nothing any more.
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
  /** What became of the file whose upload nobody answered: it is listed if it has arrived. */
  const findLost = async (): Promise<'none' | 'found' | 'unknown'> => {
    if (!find || pending?.state !== 'unknown') return 'none';
    // As long as it is looked for, it counts as on its way: nothing else begins.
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
    // Picked once more, it need not be there twice.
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

  /** One at a time, however often it is pressed. The work learns whether the member still waits for it. */
  const oneAtATime = async (work: (isWanted: () => boolean) => Promise<void>) => {
    if (turn.current) return;
    const own = (turn.current = {});
    const isWanted = () => turn.current === own;
    await work(isWanted).finally(() => {
      if (isWanted()) turn.current = undefined;
    });
  };

  const removeFile = (file: Attachment) => {
    if (!remove) return;
    setIsRemoving(true);
    void within(
      PATIENCE,
      leftAfter(remove, file).then((left) => ({ left })),
    )
      .catch(SendError)
      .then((answer) => {
        const left = answer ? answer.left : { ...file, isUnsure: true };
        setIsRemoving(false);
        onChange((list) => list.flatMap((one) => (String(one.code) === String(file.code) ? (left ?? []) : one)));
        if (left) showUnexpectedError(() => removeFile(left));
        else say(t('REIMBURSEMENT.FILE_UPLOAD.REMOVED', { name: file.name }));
      });
  };

  const isSending = pending?.state === 'sending';
  const isOnItsWay = isPicking || isSending;
  /** Of a file that would be gone if the step were left now. */
  const missing: Hindrance | undefined = isOnItsWay ? 'onItsWay' : pending && 'failed';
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
    missing,
    isReplaced,
    isRemoving,
    isPointedOut,
    canRemove: Boolean(remove),

    /** `onPicked` is told once there is a file, and not when the member changed their mind. */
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
    /** Sends the file that waits, or the one that failed once more. */
    sendPending: () => void (pending && oneAtATime(() => sendFile(pending.file))),
    /** Gives up what was chosen and hasn't been sent. */
    dropPending: () => {
      turn.current = undefined;
      setIsPicking(false);
      setPending(undefined);
    },
    hideReplaced: () => setIsReplaced(false),
    remove: removeFile,
    hinder,
    /** The member has read it: a file that failed comes into sight. */
    goBackToFiles: () => {
      hinder();
      setIsPointedOut(hindrance === 'failed');
    },
    /**
     * Before the way on: whether the back end holds all that was chosen, and nothing that was deleted. Otherwise the member
     * reads what is missing, or what nobody knows is settled first.
     */
    areAllThere: async (): Promise<boolean> => {
      const unsure = files.find(({ isUnsure }) => isUnsure);
      if (isOnItsWay) hinder('onItsWay');
      else if (unsure) removeFile(unsure);
      else if (pending) {
        if ((await findLost()) !== 'found') hinder('failed');
      } else if (error) {
        // Once they have read it, they may go on without.
        setError(undefined);
        hinder(error);
      } else return true;
      return false;
    },
  };
}

export type Attachments = ReturnType<typeof useAttachments>;
