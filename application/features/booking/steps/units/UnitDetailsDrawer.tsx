import type { RefObject } from 'react';
import { StyleSheet, View } from 'react-native';

import { useMaps } from '@/core/device';
import { t } from '@/core/translations';
import { ConvertTitleCase, Mask } from '@/core/utils';
import { BottomDrawer, Button, CopyPaste, CrvDivider, InfoCard, Text, type BottomDrawerHandle } from '@/design-system';
import type { BookingProviderUnit } from '@/features/booking-core';

import { useBooking } from '../../flow';
import { streetAddressOf } from '../../components/facts';

interface Props {
  modalRef: RefObject<BottomDrawerHandle | null>;
  unit?: BookingProviderUnit;
}

/** Shows the phones and the address of a unit that the member has to call. */
export function UnitDetailsDrawer({ modalRef, unit }: Props) {
  const specialty = useBooking(({ scheduleData }) => scheduleData.specialty?.dsEspecialidade);
  return (
    <BottomDrawer
      modalRef={modalRef}
      HeaderComponent={
        <BottomDrawer.Header onClose={() => modalRef.current?.close()}>{t('COMMON.UNIT_DETAILS')}</BottomDrawer.Header>
      }
    >
      {unit && <Details unit={unit} specialty={specialty} />}
    </BottomDrawer>
  );
}

function Details({ unit, specialty }: { unit: BookingProviderUnit; specialty?: string }) {
  const { openAddressInMap } = useMaps();
  const name = ConvertTitleCase(unit.name);
  const address = streetAddressOf(unit);
  return (
    <View style={styles.body}>
      <View>
        <Text role="heading" size={20} weight={600} color="PRIMARY">
          {name}
        </Text>
        {specialty && (
          <Text size={14} color="GRAY_PLACEHOLDER">
            {ConvertTitleCase(specialty)}
          </Text>
        )}
      </View>
      <CrvDivider />
      {unit.phone && unit.phone.length > 0 && <Text weight={600}>{t('COMMON.PHONES')}</Text>}
      {unit.phone?.map((phone, at) => (
        <CopyPaste
          key={at}
          content={Mask.phone(phone)}
          message={t('COMMON.PHONE_COPIED_SUCCESSFULLY')}
          showPhoneButton
        />
      ))}
      <Text weight={600}>{t('COMMON.CARE_UNIT')}</Text>
      <InfoCard icon="location-on-filled" text={name} secondText={address} />
      {address !== '' && (
        <Button mode="outlined" onPress={() => void openAddressInMap(address)}>
          {t('COMMON.SEE_DIRECTIONS')}
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ body: { gap: 16, padding: 16 } });
