/*
 * Shows the home's section of upcoming appointments, or in its place a skeleton, a request error
 * or an invitation to book. Everything is derived from the shared home details and from the
 * member's contract; retrying goes back to those same details. Members whose plan covers hospitals
 * only, whose contract is cancelled or who are without rights don't get the section.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAuth, useCanceledContract, useIsWithoutRights } from '@/core/session';
import { t } from '@/core/translations';
import { FeedbackRequestError, PartlyFailed, Section, useHeldHeight } from '@/design-system';
import { useHomeDetails } from '@/features/home-data';
import { ScheduleCarousel } from '@/features/schedules';
import { startBooking } from '@/features/start-booking';
import { goTo } from '@/navigation/moves';
import { Navigators } from '@/navigation/names';

import { ScheduleEmpty } from '../cards/ScheduleEmpty';
import { SkeletonStyled } from '../components/SkeletonStyled';

const MOST = 8;

/** The member's next appointments, or the way to make one. */
export function NextSchedules() {
  const { infosBeneficiary } = useAuth();
  const { isCancelled } = useCanceledContract();
  const { isWithoutRight } = useIsWithoutRights();
  const { homeData, isHomeDataLoading, retryHomeData } = useHomeDetails();
  // The cards stay while they are asked for anew: the member goes on where they were.
  const isLoading = isHomeDataLoading && !homeData;
  // An absent flag counts as nothing missing.
  const areSomeMissing = homeData?.areSchedulesMissing === true;
  const { height, onLayout } = useHeldHeight('appointments', 72);
  // Keeps the same array as long as the home data is the same, so the carousel doesn't get a new
  // list on each render. Of ten appointments the first eight are kept, in the order given.
  const schedules = useMemo(() => homeData?.schedules.slice(0, MOST) ?? [], [homeData]);
  if (infosBeneficiary?.sideBar.flPlanoSomenteHospitalar || isCancelled || isWithoutRight) return null;

  const hasSchedules = !isLoading && schedules.length > 0;
  const seeAll = hasSchedules && {
    title: t('START.SEE_ALL'),
    onAction: () => goTo(Navigators.MY_SCHEDULES_NAVIGATOR),
  };
  const retry = () => void retryHomeData();

  const content = () => {
    if (isLoading) return <SkeletonStyled height={height} />;
    // Missing schedules with none at hand count as a failure: offering to book would wrongly
    // suggest that the member has no appointments. With at least one at hand, the cards are shown
    // below a notice.
    if (!homeData || (areSomeMissing && schedules.length === 0))
      return <FeedbackRequestError noMarginTop onRetry={retry} />;
    return (
      <>
        {areSomeMissing && (
          <View style={styles.notice}>
            <PartlyFailed onRetry={retry} />
          </View>
        )}
        {hasSchedules ? (
          <ScheduleCarousel nextScheduleData={schedules} />
        ) : (
          <ScheduleEmpty onClick={() => void startBooking()} />
        )}
      </>
    );
  };

  return (
    <Section title={t('START.NEXT_SCHEDULE')} action={seeAll || undefined}>
      <View onLayout={onLayout}>{content()}</View>
    </Section>
  );
}

const styles = StyleSheet.create({ notice: { paddingHorizontal: 16, paddingBottom: 16 } });
