import { View } from 'react-native';

import { Images } from '@/design-system';

import { BannerCard, ScheduleEmpty, ScheduleNextAppointment } from './index';

const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000);
const nothing = () => undefined;

export default function Cards() {
  const card = (type: string, date: Date) => (
    <ScheduleNextAppointment
      appointmentData={{
        type,
        date,
        physicalProvider: 'Dra. Natália Freitas Belém',
        specialty: 'DERMATOLOGIA',
        legalProvider: 'Selvan Telessaúde',
        scheduleCode: 1,
        nmTipoExame: 'GLICEMIA',
        dsDescricao: 'Preparo: jejum de 8 horas',
      }}
      handleGoToScheduleDetail={nothing}
      handleOpenOrientationModal={nothing}
    />
  );
  return (
    <View style={{ gap: 16, padding: 16 }}>
      <ScheduleEmpty onClick={nothing} />
      {card('saude', inMinutes(3000))}
      {card('exame', inMinutes(3000))}
      {card('teleconsulta', inMinutes(10))}
      <BannerCard image={Images.benefits.pravellBanner} onPress={nothing} />
    </View>
  );
}
