import { useRef, useState } from 'react';
import { View } from 'react-native';

import { writeDate } from '@/core/utils';
import { Button, type BottomDrawerHandle } from '@/design-system';

import './texts';
import { TelemedicineUrgencyDrawer } from './TelemedicineUrgencyDrawer';

const teleconsultation = (time: string) => ({
  dtConsulta: `${writeDate(new Date())}T${time}-03:00`,
  tipoConsulta: 'teleconsulta',
  dsEspecialidade: 'DERMATOLOGIA',
  nmPrestadorFisico: 'DRA. NATÁLIA FREITAS BELÉM',
  nmPrestadorJuridico: 'SELVAN TELESSAÚDE',
  appointmentIdPublic: time,
});

export default function TelemedicineUrgencyDrawerGallery() {
  const drawer = useRef<BottomDrawerHandle>(null);
  const [count, setCount] = useState(1);
  const open = (next: number) => () => {
    setCount(next);
    drawer.current?.open();
  };
  return (
    <View style={{ padding: 16, gap: 16 }}>
      <Button onPress={open(1)}>Uma</Button>
      <Button onPress={open(2)}>Duas</Button>
      <Button onPress={open(0)}>Carregando</Button>
      <TelemedicineUrgencyDrawer modalizeRef={drawer} data={['10:00', '17:30'].slice(0, count).map(teleconsultation)} />
    </View>
  );
}
