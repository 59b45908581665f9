import { View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { PlanTypes } from '@/core/vocabulary';
import { Alert, createStyles, CustomHeader, Layout, Loading, Text } from '@/design-system';
import { goBack } from '@/navigation/moves';

import { CalculateRemainingTime } from './CalculateRemainingTime';
import { PeriodCard, Section } from './PeriodCard';
import { useAwaitPeriod, type SpecialtiesQuery } from './useAwaitPeriod';

/** The days ("dd/MM/yyyy") on which the member no longer has to wait, and that on which they joined the plan. */
export type AwaitPeriodParams = { health?: string; dental?: string; accession?: string };

/** What the member's plan does not cover yet, and from when on it does. */
export function AwaitPeriodScreen({ route: { params = {} } }: { route: { params?: AwaitPeriodParams } }) {
  const styles = useStyles();
  const { planType } = useAuth();
  const { health, dental, isLoading } = useAwaitPeriod();
  return (
    <Layout header={<CustomHeader title={t('AWAIT_PERIOD.AWAIT_PERIOD')} leftButtonAction={goBack} />}>
      {isLoading ? (
        <Loading text={t('COMMON.LOADING')} />
      ) : (
        <>
          <View style={styles.band}>
            <Text role="heading" size={24} lineHeight={32} bold color="WHITE">
              {t('AWAIT_PERIOD.ATTENTION_AWAIT_PERIOD')}
            </Text>
          </View>
          <View style={styles.content}>
            <Alert removeMarginTop text={t('AWAIT_PERIOD.YOU_CAN_BOOK_APPOINTMENTS_NOW')} />
            {planType !== PlanTypes.ODONTO && (
              <Segment title={t('AWAIT_PERIOD.PERIODS_HEALTH')} date={params.health} specialties={health} />
            )}
            {planType !== PlanTypes.HEALTH && (
              <Segment title={t('AWAIT_PERIOD.PERIODS_ODONTO')} date={params.dental} specialties={dental} />
            )}
          </View>
        </>
      )}
    </Layout>
  );
}

/** Nothing once the waiting is over. */
function Segment({ title, date = '', specialties }: { title: string; date?: string; specialties: SpecialtiesQuery }) {
  const { isPastDate, ...time } = CalculateRemainingTime(date);
  if (!isPastDate) return null;
  return (
    <Section title={title}>
      <PeriodCard {...time} specialties={specialties} />
    </Section>
  );
}

const useStyles = createStyles((colors) => ({
  band: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24, backgroundColor: colors.COMPANY_COLOR },
  content: { padding: 16, gap: 24 },
}));
