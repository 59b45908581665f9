import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { formatPersonName } from '@/core/utils';
import { Layout, Skeleton } from '@/design-system';

import { DataListItem, StayCard } from '../components/StayCard';
import { StayHeader } from '../components/StayHeader';
import { FailedToFetchFeedback } from '../components/StayStates';
import { usePatientData } from '../stay/usePatientData';

/** Who is in hospital, and where. */
export function PatientData() {
  const planName = useAuth().selectedBeneficiary?.nmPlano ?? '';
  const { patientData: stay, isLoading, isError, refetch } = usePatientData();

  const content = () => {
    if (isLoading) return <Skeleton rounded infinite radius={8} width="100%" height={600} />;
    if (isError) return <FailedToFetchFeedback onRetry={() => void refetch()} />;
    return (
      <StayCard title={formatPersonName(stay?.patientName)}>
        {stay && (
          <>
            <DataListItem iconName="cake-outlined" title={t('COMMON.BIRTH')} subtitle={stay.birthDate} />
            <DataListItem iconName="crv-logo" title={t('USER_CARD.USER_CARD')} subtitle={stay.memberCode} />
            <DataListItem
              iconName="assignment-outline"
              title={t('COMMON.SERVICE')}
              subtitle={String(stay.serviceCode ?? '')}
            />
            <DataListItem
              iconName="hospital-corvane-outlined"
              title={t('COMMON.HOSPITAL')}
              subtitle={stay.legalProviderName}
            />
            <DataListItem iconName="shield-health-outlined" title={t('COMMON.POST')} subtitle={stay.stationName} />
            <DataListItem iconName="hotel-bed-line" title={t('COMMON.BED')} subtitle={stay.bedName} />
            <DataListItem iconName="credit-card-checked" title={t('COMPONENTS.USER_CHIP.PLAN')} subtitle={planName} />
          </>
        )}
      </StayCard>
    );
  };
  return (
    <Layout backgroundColor="GRAY_20" header={<StayHeader title="MY_HOSPITALIZATION.SHORTCUTS.PATIENT_DATA" />}>
      <View style={styles.content}>{content()}</View>
    </Layout>
  );
}

const styles = StyleSheet.create({ content: { padding: 16 } });
