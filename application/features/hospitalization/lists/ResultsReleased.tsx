import { useQuery } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { list } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { capitalizeFirstLetters, formatPersonName } from '@/core/utils';
import { Button, SearchFilter, type BottomDrawerHandle } from '@/design-system';
import { isReleased, kindOf, releaseText } from '@/features/exam-results';

import { DataListItem, StayCard } from '../components/StayCard';
import { stayService } from '../stay/MyHospitalizationServiceHttp';
import { usePatientData } from '../stay/usePatientData';
import { DrawerExamDetail } from './DrawerExamDetail';
import { ExamCount } from './ExamCount';
import { examResult, titleOf, type ExamResult } from './examResult';
import { noExams } from './noExams';
import { StayList } from './StayList';
import { useKindFilter } from './useKindFilter';

async function loadResults(serviceCode: string | number): Promise<ExamResult[]> {
  return readAnswer(await stayService().getExamResults(serviceCode), list(examResult), 'results') ?? [];
}

const releasedOn = ({ laudos }: ExamResult) => releaseText(laudos.find(isReleased)?.dtLaudo);

/** The exams of the stay whose results are there, or on their way. */
export function ResultsReleased() {
  const person = useAuth().selectedBeneficiary?.cdUsuarioC;
  const { patientData: stay, ...stayQuery } = usePatientData();
  const serviceCode = stay?.serviceCode;
  const results = useQuery({
    queryKey: [stayService().routes.getExamResults, person, serviceCode],
    queryFn: () => loadResults(serviceCode ?? ''),
    enabled: Boolean(serviceCode) && !stayQuery.isFetching,
  });
  const filter = useKindFilter();
  const drawer = useRef<BottomDrawerHandle>(null);
  const [selected, setSelected] = useState<ExamResult>();

  const items = (results.data ?? []).filter(({ dsTipoExame }) => filter.lets(kindOf(dsTipoExame)));
  // A stay without its code cannot be asked about.
  const isStayMissing = stayQuery.isError || (stay && !serviceCode);
  return (
    <StayList
      items={items}
      isLoading={stayQuery.isFetching || results.isFetching || filter.isResting}
      isError={isStayMissing || results.isError}
      retry={() => void (isStayMissing ? stayQuery.refetch() : results.refetch())}
      empty={noExams}
      onClearFilters={filter.isOn ? filter.reset : undefined}
      tools={
        items.length > 0 ? (
          <SearchFilter.Container>
            <ExamCount count={items.length} button={filter.button} />
          </SearchFilter.Container>
        ) : null
      }
      areToolsScrolling
      renderCard={(item) => (
        <StayCard title={titleOf(item)} about={[titleOf(item), releasedOn(item)].filter(Boolean).join(', ')}>
          <DataListItem
            iconName="stethoscope-default"
            title={t('MY_HOSPITALIZATION.CARD_EXAMS.DOCTOR_NAME')}
            subtitle={formatPersonName(item.nmSolicitante)}
          />
          <DataListItem
            iconName="location-default"
            title={t('MY_HOSPITALIZATION.CARD_EXAMS.HOSPITAL')}
            subtitle={capitalizeFirstLetters(stay?.legalProviderName)}
          />
          <DataListItem
            iconName="query-builder-filled"
            title={t('MY_HOSPITALIZATION.CARD_EXAMS.RELEASE_DATE')}
            subtitle={releasedOn(item)}
          />
          <Button
            mode="contained"
            onPress={() => {
              setSelected(item);
              drawer.current?.open();
            }}
          >
            {t('MY_HOSPITALIZATION.CARD_EXAMS.DETAILS')}
          </Button>
        </StayCard>
      )}
    >
      {filter.drawer}
      <DrawerExamDetail data={selected} visibleRef={drawer} />
    </StayList>
  );
}
