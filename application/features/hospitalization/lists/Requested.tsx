import { useEffect, useState } from 'react';

import { object, text, withDefault, word, type ValueOf } from '@/core/fields';
import { t } from '@/core/translations';
import { capitalizeFirstLetters, formatPersonName } from '@/core/utils';
import { Chip } from '@/design-system';
import { FlExamEnum } from '@/features/exam-results';

import { DataListItem, StayCard } from '../components/StayCard';
import { ExamCount } from './ExamCount';
import { noExams } from './noExams';
import { momentText } from './SearchableLists';
import { StayList, StaySearch } from './StayList';
import { useKindFilter } from './useKindFilter';
import { MY_HOSPITALIZATION_DEFAULT_PAGE_SIZE, useStayList, type StaySource } from './useStayList';

const words = withDefault(text, '');
const examRequest = object({
  examType: withDefault(word, ''),
  examDescription: words,
  requestingDoctorName: words,
  requestDate: words,
  requestTime: words,
});
type ExamRequest = ValueOf<typeof examRequest>;

const requests: StaySource<ExamRequest> = {
  name: 'getExamRequested',
  load: (service) => service.getExamRequested,
  item: examRequest,
};
const isImage = ({ examType }: ExamRequest) => examType === FlExamEnum.IMAGEM;

/** The exams that doctors asked for during the stay. */
export function Requested() {
  const { search, setSearch, canSearch, ...pages } = useStayList(requests);
  const { items, total, isError, hasMore, isLoadingMore, loadMore } = pages;
  const filter = useKindFilter();
  const found = items.filter((item) => filter.lets(isImage(item) ? 'image' : 'laboratory'));

  // The back end knows no kinds: pages are fetched until they have given enough of the chosen one.
  const [wanted, setWanted] = useState(MY_HOSPITALIZATION_DEFAULT_PAGE_SIZE);
  const isLookingOn = filter.isOn && found.length < wanted && hasMore && !isError;
  useEffect(() => {
    if (isLookingOn && !isLoadingMore) loadMore();
  }, [isLookingOn, isLoadingMore, loadMore]);

  const clear = () => {
    setSearch('');
    if (filter.isOn) filter.reset();
  };
  return (
    <StayList
      {...pages}
      items={found}
      isLoading={pages.isLoading || filter.isResting || (isLookingOn && found.length === 0)}
      loadMore={
        filter.isOn && !isError ? () => setWanted(found.length + MY_HOSPITALIZATION_DEFAULT_PAGE_SIZE) : loadMore
      }
      tools={
        canSearch ? (
          <StaySearch
            placeholder="MY_HOSPITALIZATION.EXAMS.SEARCH_INPUT_PLACEHOLDER"
            value={search}
            onChange={setSearch}
          >
            <ExamCount count={filter.isOn ? found.length : total} button={filter.button} />
          </StaySearch>
        ) : null
      }
      empty={noExams}
      onClearFilters={search || filter.isOn ? clear : undefined}
      renderCard={(item) => (
        <StayCard
          title={capitalizeFirstLetters(item.examDescription)}
          chip={
            <Chip chipTheme="disabled">
              {t(isImage(item) ? 'MY_HOSPITALIZATION.CARD_EXAMS.IMAGING' : 'MY_HOSPITALIZATION.CARD_EXAMS.LABORATORY')}
            </Chip>
          }
        >
          <DataListItem
            iconName="stethoscope-default"
            title={t('MY_HOSPITALIZATION.CARD_EXAMS.DOCTOR_NAME')}
            subtitle={formatPersonName(item.requestingDoctorName)}
          />
          <DataListItem
            iconName="query-builder-filled"
            title={t('MY_HOSPITALIZATION.CARD_EXAMS.REQUEST_DATE')}
            subtitle={momentText(item.requestDate, item.requestTime)}
          />
        </StayCard>
      )}
    >
      {filter.drawer}
    </StayList>
  );
}
