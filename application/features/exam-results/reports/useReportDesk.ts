import { useRef, useState } from 'react';

import { useDocuments, type MemberDocument } from '@/features/documents';

import { reportKey, type ExamReport } from './examReport';
import { documentOf, getReportLink, troubleOf, type ReportTrouble } from './reportFile';

type Action = 'open' | 'save' | 'share';

/**
 * Brings reports from their codes to their files, one at a time. `onTrouble` hears why a report could not be opened or
 * saved; one that could not be shared is told of here. What `cancel` stops ends without a word.
 */
export function useReportDesk(onTrouble: (trouble: ReportTrouble) => void) {
  const documents = useDocuments();
  const control = useRef<AbortController>(undefined);
  const isAtWork = useRef(false);
  const [work, setWork] = useState<{ action: Action; key: string }>();

  async function run<Result>(action: Action, report: ExamReport, take: (signal: AbortSignal) => Promise<Result>) {
    if (isAtWork.current) return undefined;
    isAtWork.current = true;
    const { signal } = (control.current = new AbortController());
    setWork({ action, key: reportKey(report) });
    try {
      return await take(signal);
    } finally {
      isAtWork.current = false;
      setWork(undefined);
    }
  }

  /** Gives the document to show, once its file is there. */
  const open = (report: ExamReport): Promise<MemberDocument | undefined> =>
    run('open', report, async (signal) => {
      try {
        return documentOf(report, { link: await getReportLink(report, signal) });
      } catch (error) {
        if (!signal.aborted) onTrouble(troubleOf(error));
        return undefined;
      }
    });

  const save = (report: ExamReport) =>
    run('save', report, (signal) =>
      documents.save(documentOf(report, { signal }), { signal, onFailed: (error) => onTrouble(troubleOf(error)) }),
    );

  const share = (report: ExamReport, wishes: { title?: string; onFailed?: () => void } = {}) =>
    run('share', report, (signal) => documents.share(documentOf(report, { signal }), { signal, ...wishes }));

  return {
    open,
    save,
    share,
    cancel: () => control.current?.abort(),
    isBusy: work !== undefined,
    /** Whether this is what is done, and with this report if one is given. */
    isDoing: (action: Action, report?: ExamReport) =>
      work?.action === action && (!report || work.key === reportKey(report)),
  };
}
