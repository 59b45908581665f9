import { StyleSheet, View } from 'react-native';

import { useAuth } from '@/core/session';
import { ConvertTitleCase, Mask } from '@/core/utils';
import { InfoCard } from '@/design-system';

import { useBooking } from '../flow';

/** What the booking holds so far, one fact a line. */
export function BookingFacts() {
  const { selectedBeneficiary } = useAuth();
  const { phone, schedulingType, scheduleData } = useBooking((booking) => booking);
  const { specialty, exam, district, email, selectedProvider, professional } = scheduleData;
  const choice = exam?.dsTipoExame ?? specialty?.dsEspecialidade;
  return (
    <View style={styles.facts}>
      {professional && (
        <InfoCard
          icon="medical-services-filled"
          text={`${professional.date} ${/\d{2}:\d{2}/.exec(professional.hour)?.[0] ?? ''}`}
          secondText={ConvertTitleCase(professional.nmPrestadorFisico)}
        />
      )}
      {choice && <InfoCard icon="stethoscope" text={ConvertTitleCase(choice)} />}
      {selectedProvider && <InfoCard icon="location-on-filled" text={ConvertTitleCase(selectedProvider.name)} />}
      {district?.nmCidade && schedulingType !== 'TELECONSULTATION' && (
        <InfoCard
          icon="my-location-filled"
          text={ConvertTitleCase(district.nmCidade)}
          secondText={ConvertTitleCase(district.nmUf)}
        />
      )}
      <InfoCard
        icon="account-circle-filled"
        text={ConvertTitleCase(selectedBeneficiary?.nmSocialUsuarioC || selectedBeneficiary?.nmUsuarioC)}
        secondText={selectedBeneficiary?.nmPlano}
      />
      {phone && <InfoCard icon="smartphone-filled" text={Mask.phone(phone)} />}
      {email && <InfoCard icon="mail-filled" text={email} />}
    </View>
  );
}

const styles = StyleSheet.create({ facts: { padding: 16, gap: 12 } });
