import { useState } from 'react';

import { COMPANY_LINKS } from '@/core/brand';
import { t, Trans } from '@/core/translations';
import { twoDigits } from '@/core/utils';
import { Text } from '@/design-system';

import { useDetailsDrawer } from '../details/ExamDetailsDrawer';
import { EmptyExams } from './EmptyExams';
import { ExamResultNew, ExamResultNewSkeleton } from './ExamCards';
import { ExamList } from './ExamList';
import { ExamResultStatusEnum } from './examRequest';
import { ExpandPortalAlert } from './PortalAlert';
import { useExamRequests } from './useExamRequests';
import { useExamTypeFilter } from './useExamTypeFilter';

const { RELEASED, PARTIALLY_RELEASED } = ExamResultStatusEnum;
const monthOf = (date: Date) => `${twoDigits(date.getMonth() + 1)}/${date.getFullYear()}`;

/** The exams whose results are there, all or in part. */
export function ReleasedResultsScreen() {
  const [month, setMonth] = useState<Date>();
  const filter = useExamTypeFilter();
  const requests = useExamRequests({
    statusType: `${RELEASED},${PARTIALLY_RELEASED}`,
    ...(month && { referenceDate: monthOf(month) }),
    ...(filter.examType && { examType: filter.examType }),
  });
  const { openDetails, drawer } = useDetailsDrawer();
  const clearMonth = () => setMonth(undefined);

  const empty = filter.examType ? (
    <EmptyExams
      title="EXAM_RESULTS.EMPTY_STATE.EMPTY_STATE_WITH_FILTER_APPLIED.TITLE"
      text="EXAM_RESULTS.EMPTY_STATE.EMPTY_STATE_WITH_FILTER_APPLIED.DESCRIPTION"
      onClearFilters={filter.reset}
    />
  ) : month ? (
    <EmptyExams
      title="EXAM_RESULTS.EMPTY_STATE.RESULTS_RELEASED.FILTER_APPLIED.TITLE"
      text="EXAM_RESULTS.EMPTY_STATE.RESULTS_RELEASED.FILTER_APPLIED.DESCRIPTION"
      onClearFilters={clearMonth}
    />
  ) : (
    <EmptyExams
      title="EXAM_RESULTS.EMPTY_STATE.RESULTS_RELEASED.NO_RECORDS.TITLE"
      text="EXAM_RESULTS.EMPTY_STATE.RESULTS_RELEASED.NO_RECORDS.DESCRIPTION"
    />
  );

  return (
    <ExamList
      {...requests}
      notice={
        <ExpandPortalAlert
          description={
            <Trans
              i18nKey="EXAM_RESULTS.CHECK_PREVIOUS_EXAMS"
              components={{ 1: <Text bold customColor="inherit" /> }}
            />
          }
          linksArr={[
            { text: t('EXAM_RESULTS.PORTAL_ACCESS_SP'), link: COMPANY_LINKS.EXAM_RESULTS_SP },
            { text: t('EXAM_RESULTS.PORTAL_ACCESS_RJ'), link: COMPANY_LINKS.EXAM_RESULTS_RJ },
          ]}
        />
      }
      month={{
        label: month ? monthOf(month) : t('EXAM_RESULTS.LAST_TWELVE_MONTHS'),
        chosen: month,
        onApply: (chosen) => {
          filter.reset();
          setMonth(chosen);
        },
        onClear: clearMonth,
      }}
      filter={{ ...filter, options: requests.total > 0 ? filter.options : undefined }}
      countTexts={['EXAM_RESULTS.TOTAL_OF', 'EXAM_RESULTS.TOTAL_OF_PLURAL']}
      count={requests.total || undefined}
      renderCard={(request) => <ExamResultNew examData={request} onDetailsPress={openDetails} />}
      skeleton={<ExamResultNewSkeleton />}
      empty={empty}
    >
      {drawer}
    </ExamList>
  );
}
