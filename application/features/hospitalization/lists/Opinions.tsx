import { useQuery } from '@tanstack/react-query';

import { list, object, text, withDefault } from '@/core/fields';
import { readAnswer } from '@/core/http';
import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { capitalizeOnlyFirstLetter } from '@/core/utils';
import { CrvDivider, Images, Text } from '@/design-system';

import { DataListItem, StayCard } from '../components/StayCard';
import { StayHeader } from '../components/StayHeader';
import { stayService } from '../stay/MyHospitalizationServiceHttp';
import { momentText } from './SearchableLists';
import { StayList } from './StayList';

const words = withDefault(text, '');
const opinionsAnswer = object({
  content: list(object({ specialtyName: words, opinionDate: words, opinionTime: words })),
});

async function loadOpinions() {
  return readAnswer(await stayService().getOpinions(), opinionsAnswer, 'opinions')?.content ?? [];
}

/** What doctors of other specialties think. */
export function Opinions() {
  const person = useAuth().selectedBeneficiary?.cdUsuarioC;
  const {
    data = [],
    isFetching,
    isError,
    refetch,
  } = useQuery({
    queryKey: [stayService().routes.getOpinions, person],
    queryFn: loadOpinions,
  });
  return (
    <StayList
      header={<StayHeader title="MY_HOSPITALIZATION.SHORTCUTS.OPINION" />}
      items={data}
      isLoading={isFetching}
      isError={isError}
      failure="MY_HOSPITALIZATION.OPINION.FEEDBACK_REQUEST_ERROR_TITLE"
      retry={() => void refetch()}
      empty={{
        title: 'MY_HOSPITALIZATION.OPINION.EMPTY_STATE_TITLE',
        description: 'MY_HOSPITALIZATION.OPINION.EMPTY_STATE_DESCRIPTION',
        picture: Images.emptyStateMyHospitalization.noOpinios,
      }}
      renderCard={({ specialtyName, opinionDate, opinionTime }) => (
        <StayCard>
          <DataListItem
            iconName="stethoscope"
            title={t('COMMON.SPECIALTY')}
            subtitle={capitalizeOnlyFirstLetter(specialtyName)}
          />
          <DataListItem
            iconName="query-builder-filled"
            title={t('MY_HOSPITALIZATION.OPINION.OPINION_DATA')}
            subtitle={momentText(opinionDate, opinionTime)}
          />
          <CrvDivider />
          <Text size={14} color="GRAY_SECONDARY">
            {t('MY_HOSPITALIZATION.OPINION.TALK_WITH_DOCTOR')}
          </Text>
        </StayCard>
      )}
    />
  );
}
