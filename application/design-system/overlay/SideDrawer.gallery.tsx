import { useRef, useState } from 'react';
import { View } from 'react-native';

import { Button } from '../foundation/Button';
import { Text } from '../foundation/Text';
import { Modal } from './Modal';
import { SideDrawer, type SideDrawerHandle } from './SideDrawer';

export default function Page() {
  const drawer = useRef<SideDrawerHandle>(null);
  const [dialog, setDialog] = useState(false);
  return (
    <View style={{ padding: 16 }}>
      <Button mode="outlined" onPress={() => drawer.current?.open()}>
        open
      </Button>
      <SideDrawer ref={drawer} label="Meu perfil">
        <View style={{ padding: 16, gap: 16 }}>
          <Text size={16}>Ana Lima</Text>
          <Button mode="outlined" variation="red" onPress={() => setDialog(true)}>
            Sair da conta
          </Button>
        </View>
        <Modal visible={dialog} title="Sair da conta" onDismiss={() => setDialog(false)}>
          <Text style={{ padding: 24 }}>Deseja sair?</Text>
        </Modal>
      </SideDrawer>
    </View>
  );
}
