import { useEffect, useRef, useState } from 'react';

import { useOneAtATime } from '@/core/query';
import { t } from '@/core/translations';
import { useToast } from '@/design-system';
import { useDocuments, type MemberDocument } from '@/features/documents';
import { holdPlace } from '@/navigation/place';

import { reportKey, type ExamReport } from './examReport';
import { copyOf, documentOf, getReportLink, troubleOf, type ReportTrouble } from './reportFile';

type Action = 'open' | 'save' | 'share';

/**
 * Opens, saves and shares the reports of exams, one at a time. `onTrouble` is told why a report could not be opened or
 * saved. After `cancel` a report whose address has not come can't be saved or shared any more; one that is already being
 * loaded still is, but nobody reads that it was saved. Whoever has left the screen hears of no failure.
 */
export function useReportDesk(onTrouble: (trouble: ReportTrouble, report: ExamReport) => void) {
  const documents = useDocuments();
  const { createToast } = useToast();
  const control = useRef<AbortController>(undefined);
  const { run: alone, isBusy } = useOneAtATime();
  const [work, setWork] = useState<{ action: Action; key: string }>();
  const cancel = () => control.current?.abort();
  useEffect(() => cancel, []);

  const run = <Result>(
    action: Action,
    report: ExamReport,
    take: (signal: AbortSignal, isHere: () => boolean) => Promise<Result>,
  ) =>
    alone(() => {
      const { signal } = (control.current = new AbortController());
      setWork({ action, key: reportKey(report) });
      return take(signal, holdPlace()).finally(() => setWork(undefined));
    });

  /** Returns the document to show. Undefined if there is none, which `onTrouble` has been told then. */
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
    run('save', report, (signal, isHere) =>
      documents.save(documentOf(report, { signal }), {
        onSaved: () => signal.aborted || createToast({ title: t('COMMON.SAVED_REPORT') }),
        onFailed: (error) => isHere() && onTrouble(troubleOf(error), report),
      }),
    );

  const share = (report: ExamReport, title: string, failure: string) =>
    run('share', report, (signal, isHere) =>
      documents.share(copyOf(report, { signal }), {
        title,
        onFailed: () => isHere() && createToast({ title: failure }),
      }),
    );

  return {
    open,
    save,
    share,
    cancel,
    isBusy,
    /** Whether this action is going on now: with this report, or with any if none is given. */
    isDoing: (action: Action, report?: ExamReport) =>
      work?.action === action && (!report || work.key === reportKey(report)),
  };
}
