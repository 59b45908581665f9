import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { t } from '@/core/translations';
import { Button, CustomCard, CustomHeader, HeaderContainer, Layout, Text } from '@/design-system';
import { CardLocation, requestLocation } from '@/features/location';
import { ChosenPersonCard } from '@/features/plans';

import { useGuideOperations, useGuideState } from '../store';
import { useGuideSteps } from '../useGuideSteps';

/** For whom and in which city the guide looks, to confirm or to change. */
export function EntryStep() {
  const { guide, place } = useGuideState((state) => state);
  const { setPlace } = useGuideOperations();
  const { next, back } = useGuideSteps();
  const choosePlace = () =>
    next(
      'cities',
      requestLocation({
        ...guide.location,
        guideFlow: true,
        routeBack: guide.routes.entry,
        onUpdateLocation: ({ name: city }, { name: state, value: uf }) =>
          setPlace({ city, state, uf, isByManual: true, neighborhoods: [] }),
      }),
    );
  return (
    <Layout
      backgroundColor="GRAY_20"
      header={<CustomHeader title={t(guide.texts.title)} leftButtonAction={back} rightButtonAction={back} />}
      band={
        <HeaderContainer style={styles.subtitle}>
          <Text role="heading" aria-level={2} size={20} weight={600} color="WHITE">
            {t('COMMON.CONFIRM_CONTRACT_CITY')}
          </Text>
        </HeaderContainer>
      }
      footer={
        <Button
          mode="contained"
          icon="arrow-right-filled"
          disabled={!place?.city || !place.state}
          onPress={() => next('service')}
        >
          {t('COMMON.CONFIRM_SELECTION')}
        </Button>
      }
    >
      <View style={styles.cards}>
        <PersonCard onPress={() => next('person')} />
        <CardLocation
          locationData={{ cityParam: place?.city, stateParam: place?.state }}
          handleLocationAction={choosePlace}
        />
      </View>
    </Layout>
  );
}

function PersonCard({ onPress }: { onPress: () => void }) {
  const { selectedPlan, selectedBeneficiary: member } = useAuth();
  if (!selectedPlan?.nuContrato || !member?.nmPlano) {
    return (
      <CustomCard role="button" onPress={onPress}>
        <Text color="GRAY_DARK">{t('SCHEDULE.SELECT_PLAN_BENEFICIARY')}</Text>
        <Text bold style={styles.select}>
          {t('COMMON.SELECT')}
        </Text>
      </CustomCard>
    );
  }
  return <ChosenPersonCard changeLabel={t('COMMON.ALTER')} onChange={onPress} />;
}

const styles = StyleSheet.create({
  subtitle: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  cards: { padding: 16, gap: 24 },
  select: { alignSelf: 'flex-end' },
});
