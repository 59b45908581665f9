import { useState } from 'react';

import { useCanceledContract } from '@/core/session';
import { t } from '@/core/translations';
import { twoDigits } from '@/core/utils';
import { Button, ButtonBox, Feedback, MONTHS } from '@/design-system';
import { confirmBooking } from '@/features/start-booking';
import { goTo } from '@/navigation/moves';
import { ExamResultsScreens, Navigators } from '@/navigation/names';

import { useCanBookExam } from './BookExam';
import { ExamResult, ExamResultSkeleton } from './ExamCards';
import { ExamList } from './ExamList';
import type { ExamRequest } from './examRequest';
import { arrange, statusOptions } from './olderResults';
import { useExamFilter } from './useExamFilter';
import { useOlderRequests } from './useOlderRequests';

/** All exams in one list, while the tabs are switched off. */
export function OlderResultsScreen() {
  const filter = useExamFilter();
  const [month, setMonth] = useState<Date>();
  const reference = month && `${twoDigits(month.getMonth() + 1)}/${month.getFullYear()}`;
  const { data = [], isLoading, isError, refetch } = useOlderRequests(reference);
  const openDetails = (request: ExamRequest) =>
    goTo(Navigators.EXAM_RESULTS, ExamResultsScreens.EXAM_RESULTS_DETAILS, undefined, request);
  const clearMonth = () => setMonth(undefined);
  const items = arrange(data, filter.applied);
  return (
    <ExamList
      items={items}
      isLoading={isLoading}
      isError={isError}
      retry={() => void refetch()}
      month={{
        label: month
          ? `${MONTHS[month.getMonth()]?.name}/${month.getFullYear()}`
          : t('EXAM_RESULTS.LAST_TWELVE_MONTHS'),
        chosen: month,
        onApply: (chosen) => {
          filter.reset();
          setMonth(chosen);
        },
        onClear: clearMonth,
      }}
      filter={{
        ...filter,
        title: t('COMMON.FILTER'),
        label: t('EXAM_RESULTS.EXAM_RESULTS_TYPES'),
        options: statusOptions(data, filter.applied),
      }}
      countTexts={['EXAM_RESULTS.TOTAL_OF_V1', 'EXAM_RESULTS.TOTAL_OF_V1_PLURAL']}
      count={items.length}
      renderCard={(request) => <ExamResult examData={request} onDetailsPress={openDetails} />}
      skeleton={<ExamResultSkeleton />}
      empty={
        data.length > 0 ? null : month ? (
          <NoExamsResultsForSelectedMonth onClear={clearMonth} />
        ) : (
          <NoExamsResultsIn12Months />
        )
      }
    />
  );
}

function NoExamsResultsForSelectedMonth({ onClear }: { onClear: () => void }) {
  return (
    <Feedback
      icon="calendar-range"
      iconType="disable"
      title={t('EXAM_RESULTS.NO_RESULTS_FOR_THE_SELECTED_MONTH')}
      subtitle={t('EXAM_RESULTS.SELECT_ANOTHER_MONTH_OR_CLEAR_THE_FILTER')}
    >
      <ButtonBox>
        <Button mode="outlined" onPress={onClear}>
          {t('EXAM_RESULTS.CLEAR_FILTERS')}
        </Button>
      </ButtonBox>
    </Feedback>
  );
}

function NoExamsResultsIn12Months() {
  const { isCancelled } = useCanceledContract();
  const canBookExam = useCanBookExam();
  return (
    <Feedback
      icon="needle"
      iconType="disable"
      title={t(isCancelled ? 'EXAM_RESULTS.SELECT_A_SPECIFIC_MONTH' : 'COMMON.RESULTS_NOT_FOUND')}
      subtitle={t(
        canBookExam
          ? 'EXAM_RESULTS.NO_AVAILABLE_EXAMS'
          : 'EXAM_RESULTS.AFTER_TAKING_THE_TEST_THE_RESULT_WILL_APPEAR_HERE',
      )}
    >
      {canBookExam && (
        <ButtonBox>
          <Button mode="contained" onPress={() => confirmBooking('EXAM')}>
            {t('SCHEDULE.SCHEDULE_EXAM')}
          </Button>
        </ButtonBox>
      )}
    </Feedback>
  );
}
