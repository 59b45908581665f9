import { useDetailsDrawer } from '../details/ExamDetailsDrawer';
import { EmptyExams } from './EmptyExams';
import { ExamResultNew, ExamResultNewSkeleton } from './ExamCards';
import { ExamList } from './ExamList';
import { ExamResultStatusEnum } from './examRequest';
import { useExamRequests } from './useExamRequests';
import { useExamTypeFilter } from './useExamTypeFilter';

/** The exams whose results are still to come. */
export function AwaitingResultsScreen() {
  const filter = useExamTypeFilter();
  const requests = useExamRequests({
    statusType: ExamResultStatusEnum.AWAITING_RELEASE,
    ...(filter.examType && { examType: filter.examType }),
  });
  const { openDetails, drawer } = useDetailsDrawer();
  return (
    <ExamList
      {...requests}
      filter={{ ...filter, options: requests.total > 0 ? filter.options : undefined }}
      countTexts={['EXAM_RESULTS.TOTAL_OF', 'EXAM_RESULTS.TOTAL_OF_PLURAL']}
      count={requests.total || undefined}
      renderCard={(request) => <ExamResultNew examData={request} onDetailsPress={openDetails} />}
      skeleton={<ExamResultNewSkeleton />}
      empty={
        filter.examType ? (
          <EmptyExams
            title="EXAM_RESULTS.EMPTY_STATE.EMPTY_STATE_WITH_FILTER_APPLIED.TITLE"
            text="EXAM_RESULTS.EMPTY_STATE.EMPTY_STATE_WITH_FILTER_APPLIED.DESCRIPTION"
            onClearFilters={filter.reset}
          />
        ) : (
          <EmptyExams
            title="EXAM_RESULTS.EMPTY_STATE.WAITING_FOR_RELEASE.NO_RECORDS.TITLE"
            text="EXAM_RESULTS.EMPTY_STATE.WAITING_FOR_RELEASE.NO_RECORDS.DESCRIPTION"
          />
        )
      }
    >
      {drawer}
    </ExamList>
  );
}
