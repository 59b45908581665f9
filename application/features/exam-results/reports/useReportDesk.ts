import { useEffect, useRef, useState } from 'react';

import { useOneAtATime } from '@/core/query';
import { useDocuments, type MemberDocument } from '@/features/documents';

import { reportKey, type ExamReport } from './examReport';
import { copyOf, documentOf, getReportLink, troubleOf, type ReportTrouble } from './reportFile';

type Action = 'open' | 'save' | 'share';

/**
 * Brings reports from their codes to their files, one at a time. `onTrouble` hears why a report could not be opened or
 * saved; one that could not be shared is told of here. What `cancel` stops ends without a word, and so does what a
 * member has left behind.
 */
export function useReportDesk(onTrouble: (trouble: ReportTrouble, report: ExamReport) => void) {
  const documents = useDocuments();
  const control = useRef<AbortController>(undefined);
  const { run: alone, isBusy } = useOneAtATime();
  const [work, setWork] = useState<{ action: Action; key: string }>();
  const cancel = () => control.current?.abort();
  useEffect(() => cancel, []);

  const run = <Result>(action: Action, report: ExamReport, take: (signal: AbortSignal) => Promise<Result>) =>
    alone(() => {
      const { signal } = (control.current = new AbortController());
      setWork({ action, key: reportKey(report) });
      return take(signal).finally(() => setWork(undefined));
    });

  /** Gives the document to show, once its file is there. */
  const open = (report: ExamReport): Promise<MemberDocument | undefined> =>
    run('open', report, async (signal) => {
      try {
        const link = await getReportLink(report, signal);
        return signal.aborted ? undefined : documentOf(report, { link });
      } catch (error) {
        if (!signal.aborted) onTrouble(troubleOf(error), report);
        return undefined;
      }
    });

  const save = (report: ExamReport) =>
    run('save', report, (signal) =>
      documents.save(documentOf(report, { signal }), {
        signal,
        onFailed: (error) => onTrouble(troubleOf(error), report),
      }),
    );

  const share = (report: ExamReport, wishes: { title?: string; onFailed?: () => void } = {}) =>
    run('share', report, (signal) => documents.share(copyOf(report, { signal }), { signal, ...wishes }));

  return {
    open,
    save,
    share,
    cancel,
    isBusy,
    /** Whether this is what is done, and with this report if one is given. */
    isDoing: (action: Action, report?: ExamReport) =>
      work?.action === action && (!report || work.key === reportKey(report)),
  };
}
