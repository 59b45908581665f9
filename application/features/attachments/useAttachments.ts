import { useEffect, useRef, useState } from 'react';

import { showUnexpectedError } from '@/core/feedback';
import type { UploadProgress } from '@/core/http';
import { pickDocument, pickPhoto, renamed, takePhoto, type PickedFile } from '@/core/platform/pickers';
import { SendError } from '@/core/reporting';
import type { TextKey } from '@/core/translations';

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
  /** Deletes it at the back end, and says whether it is gone. When it isn't, the member is told here. */
  remove?: (file: Attachment) => Promise<boolean>;
}

/** The one file that is not in the list yet. */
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

/** Lets a member attach files one by one: pick, check, send, list and remove. The pieces beside it show what it holds. */
export function useAttachments({ rules, files, onChange, send, remove }: AttachmentsOptions) {
  const [pending, setPending] = useState<PendingFile>();
  const [error, setError] = useState<TextKey>();
  const [isReplaced, setIsReplaced] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
  const isBusy = useRef(false);
  const latest = useRef(files);
  useEffect(() => {
    latest.current = files;
  }, [files]);

  const sendFile = async (file: PickedFile) => {
    setPending({ file, state: 'sending', progress: 0 });
    const plain = renamed(file, plainName(file.name));
    const outcome = await send(plain, ({ loaded, total }) => {
      if (total) setPending((now) => now && { ...now, progress: Math.round((loaded * 100) / total) });
    }).catch((fault): UploadOutcome => {
      SendError(fault);
      return 'failed';
    });
    if (typeof outcome === 'string') return setPending({ file, state: outcome, progress: 0 });
    const attached = { name: (rules.showsPickedName ? file : plain).name, size: file.size, code: outcome.code };
    setIsReplaced(rules.replacesSameName && latest.current.some(({ name }) => name === attached.name));
    onChange((list) => withFile(list, attached, rules));
    setPending(undefined);
  };

  /** One at a time, however often it is pressed. */
  const upload = async (file: PickedFile) => {
    if (isBusy.current) return;
    isBusy.current = true;
    await sendFile(file).finally(() => {
      isBusy.current = false;
    });
  };

  const removeFile = (file: Attachment) => {
    if (!remove) return;
    setIsRemoving(true);
    void remove(file)
      .catch((fault) => {
        SendError(fault);
        return false;
      })
      .then((isGone) => {
        setIsRemoving(false);
        if (isGone) onChange((list) => list.filter(({ code }) => String(code) !== String(file.code)));
        else showUnexpectedError(() => removeFile(file));
      });
  };

  return {
    rules,
    files,
    pending,
    error,
    isSending: pending?.state === 'sending',
    isReplaced,
    isRemoving,
    canRemove: Boolean(remove),

    /** `onPicked` is told once there is a file, and not when the member changed their mind. */
    pick: async (source: Source, onPicked: () => void) => {
      setError(undefined);
      try {
        const file = await pickers[source](rules);
        if (!file) return;
        onPicked();
        const refusal = refusalOf(file, source, rules);
        if (refusal) setError(refusal);
        else if (rules.sendsAtOnce) await upload(file);
        else setPending({ file, state: 'waiting', progress: 0 });
      } catch (fault) {
        SendError(fault);
        onPicked();
        setError('REIMBURSEMENT.FILE_UPLOAD.NOT_READ');
      }
    },
    /** Sends the file that waits, or the one that failed once more. */
    sendPending: () => void (pending && upload(pending.file)),
    dropPending: () => setPending(undefined),
    hideReplaced: () => setIsReplaced(false),
    remove: removeFile,
  };
}

export type Attachments = ReturnType<typeof useAttachments>;
