import { useRef } from 'react';
import { Platform } from 'react-native';

import { usePermission } from '@/core/device';
import { writeCopy } from '@/core/platform/copies';
import { runningTime } from '@/core/platform/foreground';
import { openFile, saveFile, shareFile } from '@/core/platform/share';
import type { SharedFile } from '@/core/platform/share.types';
import { useOneAtATime } from '@/core/query';
import { analyticsLogEvent, SendError } from '@/core/reporting';
import { person } from '@/core/session';
import { t } from '@/core/translations';
import { useToast } from '@/design-system';
import { holdPlace, holdPress } from '@/navigation/place';

import { getDocument, type DocumentSource } from './getDocument';
import { fileNameOf, kindOf, type DocumentKind } from './kinds';

export interface MemberDocument {
  source: DocumentSource;
  /** "document" without it. */
  kind?: DocumentKind;
  /** Tells it from others of its kind in the file's name; a function is asked once the document is there. */
  name?: string | (() => string);
}

/** `cancelled`: the member closed the sheet, or is another one by now; `refused`: the phone lets the app save nothing. */
export type DocumentOutcome = 'done' | 'cancelled' | 'refused' | 'failed';

interface Wishes {
  /** Says nothing before the outcome. */
  isQuiet?: boolean;
  /** Called in place of the words about a saved document. */
  onSaved?: () => void;
  /** Once it is aborted, nothing more is said. */
  signal?: AbortSignal;
  /** Called in place of the words about a failure, and of its report. */
  onFailed?: (error: unknown) => void;
}

interface ShareWishes {
  title?: string;
  /** Not called on Android, which doesn't tell whether the member has sent it. */
  onShared?: () => void;
}

/** Saves and shares PDF documents, one of each at a time, and tells the member what became of it. */
export function useDocuments() {
  const { createToast } = useToast();
  const { checkPermissions, requestPermission } = usePermission('storage');
  const [isSaving, runSaving] = useOncePerDocument();
  const [isSharing, runSharing] = useOncePerDocument();

  const tellRefusal = (): DocumentOutcome => {
    createToast({ title: t('COMMON.NOT_PERMISSION_DOWNLOAD'), duration: 2000 });
    return 'refused';
  };

  const userGrantedStoragePermission = async (): Promise<boolean> => {
    const before = await checkPermissions();
    const answer = await requestPermission();
    if (!before || !answer) return false;
    // On Android a "no" doesn't end it: the phone asks once more when the file is written, unless it may not ask any
    // more.
    if (Platform.OS === 'android' && !before.granted) return !answer.blocked;
    return Platform.OS === 'ios' || answer.granted;
  };

  /**
   * Loads and checks the document, writes a copy of it, and passes that to `work`. Ends without a word if another
   * person has been chosen meanwhile.
   */
  async function handOn(
    { source, kind, name }: MemberDocument,
    isSaved: boolean,
    { signal, onFailed }: Wishes,
    work: (file: SharedFile) => Promise<DocumentOutcome>,
  ): Promise<DocumentOutcome> {
    const isSamePerson = person.hold();
    try {
      const bytes = await getDocument(source);
      if (!isSamePerson()) return 'cancelled';
      const fileName = fileNameOf(kind, typeof name === 'function' ? name() : name, isSaved);
      return await work({ uri: await writeCopy(bytes, fileName), name: fileName, type: 'application/pdf' });
    } catch (error) {
      if (!isSamePerson() || signal?.aborted) return 'cancelled';
      if (onFailed) {
        onFailed(error);
      } else {
        SendError(error);
        const { notSaved, notShared, duration } = kindOf(kind);
        createToast({ title: t(isSaved ? notSaved : notShared), duration });
      }
      return 'failed';
    }
  }

  const save = (document: MemberDocument, wishes: Wishes = {}) =>
    runSaving(document, async () => {
      const { saving, saved, event, duration } = kindOf(document.kind);
      const isHere = holdPlace();
      if (!(await userGrantedStoragePermission())) return tellRefusal();
      const endNotice = saving && !wishes.isQuiet ? createToast({ title: t(saving) }) : undefined;
      const outcome = await handOn(document, true, wishes, async (file) => {
        const outcome = await saveFile(file, file.name);
        if (outcome === 'cancelled') return outcome;
        if (outcome !== 'saved') return tellRefusal();
        if (event) void analyticsLogEvent(event);
        if (wishes.onSaved) wishes.onSaved();
        else if (saved && !wishes.signal?.aborted) createToast({ title: t(saved), duration });
        else if (!saved && isHere()) await openFile(file);
        return 'done';
      });
      // Takes away the message that the document is being saved. If another one has replaced it, that one stays.
      endNotice?.();
      return outcome;
    });

  const share = (document: MemberDocument, wishes: Wishes & ShareWishes = {}) =>
    runSharing(document, () => {
      const isHere = holdPress();
      return handOn(document, false, wishes, async (file) => {
        if (!isHere()) return 'cancelled';
        const { isShared } = await shareFile(
          file,
          wishes.title ?? `${t('COMMON.SHARE')} ${kindOf(document.kind).sharedAs ?? file.name}`,
        );
        if (isShared) wishes.onShared?.();
        return 'done';
      });
    });

  return { save, share, isSaving, isSharing, userGrantedStoragePermission };
}

/** Within this time a second press for the same document belongs to the first, in milliseconds. */
const HURRY = 600;

/**
 * Handles one document at a time. The second half of a double press does nothing, even if the first was already done by
 * then.
 */
function useOncePerDocument() {
  const { run, isBusy } = useOneAtATime();
  const last = useRef<{ document: string; pressed: number }>(undefined);
  const runOnce = async (
    { kind, name }: MemberDocument,
    work: () => Promise<DocumentOutcome>,
  ): Promise<DocumentOutcome> => {
    const press = { document: `${kind} ${name}`, pressed: runningTime() };
    const isSecond = last.current?.document === press.document && press.pressed - last.current.pressed < HURRY;
    const outcome = isSecond ? undefined : await run(work);
    if (outcome === 'done') last.current = press;
    return outcome ?? 'cancelled';
  };
  return [isBusy, runOnce] as const;
}
