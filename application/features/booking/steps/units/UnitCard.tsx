import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMaps } from '@/core/device';
import { RegisterEvent } from '@/core/reporting';
import { t } from '@/core/translations';
import { ConvertTitleCase } from '@/core/utils';
import { Button, CardType, CustomCard, Icon, SelectUnitCard, Text, useTheme } from '@/design-system';
import { ScheduleTaggingEnum, type BookingProviderUnit } from '@/features/booking-core';

import { streetAddressOf } from '../../components/facts';
import { useBooking } from '../../flow';
import { isOwn } from './search';
import { distanceText } from './whereabouts';

export interface UnitPresses {
  choose: (unit: BookingProviderUnit) => void;
  showDetails: (unit: BookingProviderUnit) => void;
  call: (unit: BookingProviderUnit) => void;
}

/** Shows a unit and how far away it is. The member can book units of the group, and has to call those of partners. */
export const UnitCard = memo(function UnitCard({ unit, ...on }: UnitPresses & { unit: BookingProviderUnit }) {
  const { openAddressInMap } = useMaps();
  const district = useBooking(({ scheduleData }) => scheduleData.district);
  const isCounted = useBooking(({ flow }) => flow.rules.isCountedInFull('units'));
  const address = streetAddressOf(unit);
  const distance = distanceText(unit, district);
  const openMap = () => {
    if (isCounted) void RegisterEvent(ScheduleTaggingEnum.CLICK_SEE_IN_MAP);
    void openAddressInMap(address);
  };
  return (
    <SelectUnitCard.Container about={ConvertTitleCase(unit.name)}>
      <SelectUnitCard.Content>
        <SelectUnitCard.UnitTitle>{ConvertTitleCase(unit.name)}</SelectUnitCard.UnitTitle>
        {address ? <SelectUnitCard.UnitAddress onSeeMapPress={openMap}>{address}</SelectUnitCard.UnitAddress> : null}
        {distance ? <SelectUnitCard.DistanceFromMe distance={distance} /> : null}
      </SelectUnitCard.Content>
      <View style={styles.actions}>
        {isOwn(unit) ? (
          <Button compact mode="contained" style={styles.action} onPress={() => on.choose(unit)}>
            {t('COMMON.TO_SCHEDULE')}
          </Button>
        ) : (
          <>
            <Button compact mode="outlined" style={styles.action} onPress={() => on.showDetails(unit)}>
              {t('COMMON.SEE_DETAILS')}
            </Button>
            <Button compact mode="contained" style={styles.action} onPress={() => on.call(unit)}>
              {t('COMMON.CALL')}
            </Button>
          </>
        )}
      </View>
    </SelectUnitCard.Container>
  );
});

/**
 * In the first flow the whole card of a unit is a button. For units of the group it leads on, and for partners it opens
 * the details.
 */
export const PressableUnitCard = memo(function PressableUnitCard({
  unit,
  choose,
  showDetails,
}: Omit<UnitPresses, 'call'> & { unit: BookingProviderUnit }) {
  const { colors } = useTheme();
  const distance = distanceText(
    unit,
    useBooking(({ scheduleData }) => scheduleData.district),
  );
  if (unit.telemedicine) return <RemoteCard onPress={() => choose(unit)} />;
  return (
    <CustomCard onPress={() => (isOwn(unit) ? choose : showDetails)(unit)}>
      <View style={styles.row}>
        <View style={[styles.wide, styles.lines]}>
          <Text size={20} weight={600}>
            {ConvertTitleCase(unit.name)}
          </Text>
          <Text color="GRAY_TEXT" numberOfLines={2}>
            {streetAddressOf(unit)}
          </Text>
          {distance ? <SelectUnitCard.DistanceFromMe distance={distance} /> : null}
        </View>
        <Icon name="arrow-right-filled" size={24} color={colors.PRIMARY} />
      </View>
    </CustomCard>
  );
});

/** Leads to the hours of teleconsultations. */
export function RemoteCard({ onPress }: { onPress: () => void }) {
  const { colors } = useTheme();
  return (
    <CustomCard type={CardType.tertiary} onPress={onPress}>
      <View style={styles.row}>
        <Icon name="remember-me-filled" size={24} color={colors.WHITE} />
        <Text size={16} weight={600} color="WHITE" style={styles.wide}>
          {t('SCHEDULE.VIDEO_CALL_SERVICE_SEPARETED')}
        </Text>
        <Icon name="arrow-right-filled" size={24} color={colors.WHITE} />
      </View>
    </CustomCard>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, padding: 16 },
  action: { paddingHorizontal: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  wide: { flex: 1 },
  lines: { gap: 8 },
});
