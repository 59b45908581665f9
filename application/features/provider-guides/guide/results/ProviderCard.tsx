import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useMaps } from '@/core/device';
import { useSuspendedContract } from '@/core/session';
import { t } from '@/core/translations';
import { ConvertAddressHealthGuide, ConvertTitleCase } from '@/core/utils';
import { Button, createStyles, Icon, SelectUnitCard, Text, useTheme } from '@/design-system';

import { Qualifications } from '../components/Qualifications';
import type { GuideUnit, SectionKind } from '../records';
import { useGuide } from '../store';
import { bookingKindOf, useBookingButton } from './useUnitActions';
import { unitTitle } from './visibleUnits';

export interface UnitPresses {
  showDetails: (unit: GuideUnit, section: SectionKind) => void;
  showLegend: () => void;
  call: (unit: GuideUnit) => void;
}

interface Props extends UnitPresses {
  unit: GuideUnit;
  section: SectionKind;
  hasDistance: boolean;
  /** A booking opened the guide: its units are called. */
  isBySchedule?: boolean;
}

const addressOf = (unit: GuideUnit, withComplement: boolean) =>
  ConvertAddressHealthGuide({
    street: unit.logradouro,
    number: unit.numero,
    complement: withComplement ? unit.dsComplEndereco : undefined,
    neighborhood: unit.nmBairro,
    city: unit.nmCidade,
    uf: unit.cdUf,
    cep: unit.cep,
  });

/** One unit of the results: who, where, how far, and the ways to it. */
export const ProviderCard = memo(function ProviderCard({ unit, section, hasDistance, isBySchedule, ...on }: Props) {
  const isDental = useGuide().name === 'dental';
  const { openAddressInMap } = useMaps();
  const { isBusy, book } = useBookingButton();
  const { isSuspended } = useSuspendedContract();

  if (section === 'remote')
    return <TeleconsultationCard isBusy={isBusy} onPress={() => void book('TELECONSULTATION')} />;

  const kind = bookingKindOf(unit, section);
  const name = ConvertTitleCase(unitTitle(unit, isDental)) || '-';
  const address = addressOf(unit, isDental);
  const call = () => (isBySchedule && kind === 'HEALTH' ? void book(kind) : on.call(unit));
  return (
    <SelectUnitCard.Container about={name}>
      <SelectUnitCard.Content>
        {unit.ordemRR && section !== 'own' ? (
          <SelectUnitCard.ReferralNetwork>{t('MEDICAL_GUIDE.REFERENCE_NETWORK')}</SelectUnitCard.ReferralNetwork>
        ) : null}
        <SelectUnitCard.UnitTitle>{name}</SelectUnitCard.UnitTitle>
        <Qualifications data={unit.qualificacoes} onPress={on.showLegend} />
        {address ? (
          <SelectUnitCard.UnitAddress
            mapText={t('COMMON.SEE_DIRECTIONS')}
            onSeeMapPress={() => void openAddressInMap(address)}
          >
            {address}
          </SelectUnitCard.UnitAddress>
        ) : null}
        {hasDistance && unit.distancia ? (
          <SelectUnitCard.DistanceFromMe distance={`${unit.distancia} ${t('SCHEDULE.KILOMETER_TO_ME')}`} />
        ) : null}
      </SelectUnitCard.Content>
      <View style={styles.actions}>
        <Button compact style={styles.action} mode="outlined" onPress={() => on.showDetails(unit, section)}>
          {t('COMMON.SEE_DETAILS')}
        </Button>
        {!isBySchedule && !isSuspended && kind && (
          <Button compact style={styles.action} mode="contained" loading={isBusy} onPress={() => void book(kind)}>
            {t('COMMON.TO_SCHEDULE')}
          </Button>
        )}
        {(section !== 'own' || isBySchedule) && (
          <Button compact style={styles.action} mode="contained" loading={isBusy} onPress={call}>
            {t('COMMON.CALL')}
          </Button>
        )}
      </View>
    </SelectUnitCard.Container>
  );
});

function TeleconsultationCard({ isBusy, onPress }: { isBusy: boolean; onPress: () => void }) {
  const remote = useStyles();
  const { colors } = useTheme();
  return (
    <Pressable role="button" aria-busy={isBusy} disabled={isBusy} onPress={onPress} style={remote.card}>
      <Text wrap size={16} weight={600} color="PRIMARY_CONTRAST">
        {t('SCHEDULE.VIDEO_CALL_SERVICE')}
      </Text>
      <Icon name="arrow-right" size={24} color={colors.PRIMARY_CONTRAST} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', gap: 8, padding: 16 },
  action: { paddingHorizontal: 8 },
});

const useStyles = createStyles((colors) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 56,
    padding: 16,
    borderRadius: 8,
    backgroundColor: colors.PRIMARY,
  },
}));
