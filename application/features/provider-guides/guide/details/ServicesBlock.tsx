import { FeatureNameEnum, useFeatureFlagQuery } from '@/core/toggles';
import { t } from '@/core/translations';
import { convertFirstLetterToUpperCase } from '@/core/utils';
import { SERVICE_TYPE_ENUM } from '@/core/vocabulary/medicalServiceTypes';
import { FeedbackRequestError, Loading, Text, TextBox, valueFirst, type IconName } from '@/design-system';

import type { GuideUnit } from '../records';
import { useGuide } from '../store';
import { useGuideQuery } from '../useGuideQuery';
import { ChangeAlertCard } from './ChangeAlertCard';

/** What else the back end knows of a unit; nothing of one without a code. */
const useDetails = (unit: GuideUnit) =>
  useGuideQuery('details', [unit.codigo, unit.cdUf, unit.nmCidade, unit.tipo], async (guide) =>
    unit.codigo ? guide.getDetails(unit) : { especialidades: [], informativo: undefined },
  );

/** Some units have something to tell first. */
export function UnitNotice({ unit }: { unit: GuideUnit }) {
  const notice = useDetails(unit).data?.informativo;
  return notice ? <ChangeAlertCard notice={notice} /> : null;
}

/** What a unit offers. Its specialties come by a request of their own. */
export function ServicesBlock({ unit }: { unit: GuideUnit }) {
  const guide = useGuide();
  const isDental = guide.name === 'dental';
  const { data, isFetching, isError, refetch } = useDetails(unit);
  const { data: hasProcedures } = useFeatureFlagQuery(
    FeatureNameEnum.MEDICAL_GUIDE_SEMANTIC_PROCEDURE_SEARCH,
    !isDental,
  );
  const { data: isHidden } = useFeatureFlagQuery(FeatureNameEnum.HIDE_SPECIALTIES_PROCEDURES_HEALTH_GUIDE, !isDental);

  const { tipo = '', tipoConsulta, modalidade = {} } = unit;
  const isExams = !isDental && hasProcedures === true && tipo === SERVICE_TYPE_ENUM.SERVICOS_AUXILIARES;
  const specialties = isHidden && !isDental ? [] : (data?.especialidades ?? []);
  const type = isExams ? t('MEDICAL_GUIDE.EXAMS_PROCEDURES_AND_TERAPHY') : guide.serviceTile(tipo).label;
  const isKnown = Boolean(tipo || specialties.length || Object.values(modalidade).some(Boolean));

  const rows: [title: string, icon: IconName, content?: string][] = [
    [
      t('COMPONENTS.GUIDE_FLOW.TYPES_ATTENDANCE'),
      'clipboard-plus-outline',
      convertFirstLetterToUpperCase(tipoConsulta),
    ],
    [t('COMPONENTS.GUIDE_FLOW.TYPES_SERVICES'), 'clipboard-plus-outline', type],
    [
      t(isExams ? 'COMMON.PROCEDURE' : 'COMPONENTS.GUIDE_FLOW.SPECIALTIES'),
      isExams ? 'medical-services-default' : isDental ? 'tooth-outline' : 'stethoscope',
      specialties.map((name) => convertFirstLetterToUpperCase(name)).join(', '),
    ],
    [t('COMMON.APPOINTMENT'), 'calendar-clock', modalidade.consulta],
    [t('COMPONENTS.GUIDE_FLOW.HOSPITALIZATION'), 'hotel-bed-line', modalidade.internacao],
    [t('COMPONENTS.GUIDE_FLOW.MATERNITY'), 'child-care', modalidade.maternidade],
  ];
  return (
    <>
      {isKnown &&
        rows.map(
          ([title, icon, content]) =>
            content && <TextBox key={title} {...valueFirst} icon={icon} title={title} content={content} />,
        )}
      {isFetching && !data && <Loading text={t('COMMON.LOADING')} />}
      {isError && !isFetching && <FeedbackRequestError noMarginTop onRetry={() => void refetch()} />}
      {!isKnown && !isFetching && !isError && (
        <Text color="GRAY_TEXT">{t('COMPONENTS.GUIDE_FLOW.ANY_INFORMATION_AVAIABLE')}</Text>
      )}
    </>
  );
}
