import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { Button, HeaderContainer, Loaded, MessageDialog, PageLoading, Text, useLargeLetters } from '@/design-system';
import { ScheduleTaggingEnum, TypeLocalEnum, type NeighborhoodItem } from '@/features/booking-core';
import { NeighborhoodList, NeighborhoodSearch, useNeighborhoodChoice } from '@/features/location';

import { useRequestPermission } from '../../components/RequestOffer';
import { StepFrame } from '../../components/StepFrame';
import { useBooking, useBookingOperations, useSteps } from '../../flow';
import { NoNeighborhoods, type Reason } from './NoNeighborhoods';
import { NotFoundDialog } from './NotFoundDialog';
import { useNeighborhoods } from './useNeighborhoods';

const none: NeighborhoodItem[] = [];

/** Lets the member choose the neighbourhoods in which to search units. */
export function NeighborhoodsStep() {
  const { next } = useSteps();
  const { setNeighborhoods } = useBookingOperations();
  const { schedulingType: kind, scheduleData, flow } = useBooking((booking) => booking);
  const { district, specialty } = scheduleData;
  const query = useNeighborhoods();
  const { list = none, isClosedSpecialty = false } = query.data ?? {};
  const isEmpty = query.isSuccess && list.length === 0;
  const choice = useNeighborhoodChoice(list);
  const permission = useRequestPermission(isEmpty);
  const [isAskingForOne, setIsAskingForOne] = useState(false);
  const [isMissed, setIsMissed] = useState(false);
  // With large letters this text is left out, because the title says the same.
  const hasLargeLetters = useLargeLetters();

  // If no neighbourhood offers the specialty, there may still be teleconsultations, so the units open. When the member
  // comes back from there, this step says why it is empty.
  const isRemoteOnly = isEmpty && !isClosedSpecialty && kind === 'HEALTH' && specialty?.telemedicina === 'S';
  useEffect(() => {
    if (isRemoteOnly) next('units');
  }, [isRemoteOnly, next]);

  const log = (event: keyof typeof ScheduleTaggingEnum, params?: Record<string, string>) => {
    if (flow.rules.isCountedInFull('neighborhoods')) void RegisterEvent(ScheduleTaggingEnum[event], params);
  };
  const goOn = () => {
    log('CLICK_ADVANCE_NEIGHBORHOOD_SELECTION');
    if (choice.selected.length === 0) return setIsAskingForOne(true);
    setNeighborhoods(choice.selected);
    next('units');
  };
  const reasons: [Reason, boolean][] = [
    ['request', permission?.isAllowed === true],
    ['closed', isClosedSpecialty],
    ['remote', isRemoteOnly],
    ['search', choice.hasSearch],
  ];
  return (
    <StepFrame
      title={t('SCHEDULE.SELECT_NEIGHBORHOOD')}
      // Whoever moves an appointment has only the way out.
      hasNoBack={scheduleData.codeSchedule !== undefined}
      hasSummary
      band={
        <>
          {!hasLargeLetters && (
            <HeaderContainer>
              <View style={styles.band}>
                <Text size={18} color="WHITE">
                  {t('SCHEDULE.CHOOSE_NEIGHBORHOOD')}
                </Text>
              </View>
            </HeaderContainer>
          )}
          {list.length > 0 && <NeighborhoodSearch choice={choice} />}
        </>
      }
      footer={
        list.length > 0 && (
          <Button mode="contained" onPress={goOn}>
            {t('COMMON.GO_ADVANCE')}
          </Button>
        )
      }
    >
      <Loaded query={query}>
        {() => {
          if (choice.shown.length > 0) {
            return (
              <NeighborhoodList
                choice={choice}
                isZone={district?.nmTipoLocal === TypeLocalEnum.ZONE}
                onTick={({ district: name }) => log('CLICK_SELECT_NEIGHBORHOOD', { bairro_selecionado: name })}
                onNotFound={() => {
                  setIsMissed(true);
                  log('DIDNT_FIND_DESIRED_NEIGHBORHOOD');
                  log('SHOW_NEIGHBORHOOD_WARNING_MODAL');
                }}
              />
            );
          }
          if (!permission) return <PageLoading />;
          return (
            <View style={styles.empty}>
              <NoNeighborhoods
                reason={reasons.find(([, applies]) => applies)?.[0] ?? 'none'}
                hasRequest={permission.hasRequest}
              />
            </View>
          );
        }}
      </Loaded>
      <NotFoundDialog
        visible={isMissed}
        onClose={() => {
          setIsMissed(false);
          log('CLICK_CLOSE_NEIGHBORHOOD_WARNING_MODAL');
        }}
      />
      <MessageDialog
        visible={isAskingForOne}
        title={t('COMMON.WARNING')}
        iconType="info-filled"
        heading={t('SCHEDULE.SELECT_ONE_NEIGHBORHOOD')}
        headingWeight={600}
        onDismiss={() => setIsAskingForOne(false)}
      />
    </StepFrame>
  );
}

const styles = StyleSheet.create({
  band: { paddingHorizontal: 16, paddingBottom: 12 },
  empty: { padding: 16 },
});
