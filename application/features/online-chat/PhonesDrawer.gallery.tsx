import { useRef } from 'react';
import { View } from 'react-native';

import { Alert, Button, type BottomDrawerHandle } from '@/design-system';

import { PhonesBottomDrawer, PhonesDrawer } from '.';

export default function PhonesDrawerGallery() {
  const unit = useRef<BottomDrawerHandle>(null);
  const callCentre = useRef<BottomDrawerHandle>(null);
  return (
    <View style={{ gap: 16, padding: 16 }}>
      <Button mode="outlined" onPress={() => unit.current?.open()}>
        Unidade
      </Button>
      <Button mode="outlined" onPress={() => callCentre.current?.open()}>
        Central
      </Button>
      <PhonesDrawer modalizeRef={unit} phones={['8532345678', '085987654321']} titles={['Recepção']}>
        <Alert removeMarginTop text="Atendimento de segunda a sexta, das 8h às 18h." />
      </PhonesDrawer>
      <PhonesBottomDrawer modalizeRef={callCentre} />
    </View>
  );
}
